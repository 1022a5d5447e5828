import { useState } from 'react';
import { Keyboard, StyleSheet, useWindowDimensions, View } from 'react-native';

import { setActiveSheet } from '#/core/store/bottomSheetSlice';
import { useAppDispatch } from '#/core/store/store';
import { useTranslation } from '#/i18n';
import { Icon } from '#/ui/icon/Icon';
import { StyledVerticalLine } from '#/ui/layout';
import { useTextScale } from '#/ui/text';

import { ExpandableCard } from '../cards/ExpandableCard';
import { useRecipeField } from '../form/useRecipeField';
import { Counter } from './Counter';
import { Dial } from './Dial';
import { sanitizeRecipeTimeMinutes, TIME_FIELDS, type TimeTarget } from './recipeTimes';

/** Where the times don't fit beside the servings, they stand below. */
const ROOM_FOR_ALL = 340;

export function RecipeDetailsCard() {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const servings = useRecipeField('servings');
  const times = useRecipeField('times').value;
  // Each opening draws counter and dials anew, and so plays them from the start.
  const [openings, setOpenings] = useState(0);

  const isNarrow = useWindowDimensions().width / useTextScale() < ROOM_FOR_ALL;

  function editTime(target: TimeTarget) {
    Keyboard.dismiss();
    const initialTime = sanitizeRecipeTimeMinutes(times[TIME_FIELDS[target]]);
    dispatch(setActiveSheet({ sheet: 'TIMES', props: { target, initialTime } }));
  }

  return (
    <ExpandableCard
      titleCollapsed={t('RecipeDetailsCard.title')}
      titleExpanded={t('RecipeDetailsCard.title')}
      titleInsightCollapsed={servings.value > 0 ? `Serves ${servings.value}` : ''}
      icon={<Icon name="Servings" size={24} />}
      bottomPadding={24}
      titleMarginBottomExpanded={12}
      onExpand={() => setOpenings(openings + 1)}
    >
      <View key={openings} style={[styles.row, isNarrow && styles.narrow]}>
        <View style={isNarrow && styles.ownLine}>
          <Counter
            title={t('RecipeDetailsCard.Servings')}
            value={servings.value}
            minCount={1}
            countsUp={openings > 0}
            onDataChange={servings.set}
          />
        </View>
        {!isNarrow && <StyledVerticalLine height={70} />}
        <Dial
          title={t('RecipeDetailsCard.Prep')}
          time={times.prep_time}
          onPress={() => editTime('PREP')}
        />
        <Dial
          title={t('RecipeDetailsCard.Cook')}
          time={times.cook_time}
          onPress={() => editTime('COOK')}
        />
      </View>
    </ExpandableCard>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'flex-end',
    justifyContent: 'space-between',
    paddingHorizontal: 24,
  },
  narrow: { flexWrap: 'wrap', justifyContent: 'space-evenly', rowGap: 20 },
  ownLine: { width: '100%' },
});
