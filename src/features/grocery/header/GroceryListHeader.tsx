import type { ComponentProps } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import Animated, { FadeIn } from 'react-native-reanimated';

import type { GroceryList } from '#/core/grocery/records';
import type { PlainSheetName } from '#/core/store/bottomSheetSlice';
import { HeaderRoundIconWithUserProfilePhoto, useCollaboratorDetails } from '#/features/sharing';
import { useTranslation } from '#/i18n';
import { triggerHaptic } from '#/platform/device/haptics';
import { TextButton } from '#/ui/buttons/TextButton';
import { HeaderRoundIconButton } from '#/ui/headers/HeaderRoundIconButton';
import { UnseenTitle } from '#/ui/headers/UnseenTitle';
import { Icon } from '#/ui/icon/Icon';
import { FITTING_LINE, Title1 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';

import { EditControls } from '../editing/EditControls';
import type { GroupBy } from '../items/grouping';
import { openSheet } from '../openSheet';

const { colors } = mainTheme;

type Props = {
  selectedGroceryList: GroceryList | null;
  sortOption: GroupBy;
} & ComponentProps<typeof EditControls>;

export function GroceryListHeader({ selectedGroceryList: list, sortOption, ...editing }: Props) {
  const { t } = useTranslation();
  const members = useCollaboratorDetails(list?.collaborators ?? [], list?.permissions ?? {});
  const openForList = (sheet: PlainSheetName) => openSheet(list ? sheet : 'ADD_NEW_SHAREABLE_ITEM');

  return (
    <View style={styles.header}>
      <UnseenTitle>{t('GroceryHeader.title')}</UnseenTitle>
      <View style={styles.row}>
        <Pressable
          accessibilityRole="button"
          accessibilityHint={t('GroceryListScreen.SwitchList.title')}
          onPress={() => {
            triggerHaptic();
            openSheet('SWITCH_LIST');
          }}
          style={styles.title}
        >
          <Title1 {...FITTING_LINE} minimumFontScale={0.5} style={styles.name}>
            {list?.listName || t('GroceryHeader.title')}
          </Title1>
          <Icon name="ChevronDown" size={24} />
        </Pressable>
        <Animated.View entering={list ? undefined : FadeIn} style={styles.row}>
          <HeaderRoundIconWithUserProfilePhoto
            collaborators={members.collaboratorDetails}
            onPress={() => openForList('ADD_COLLABORATORS')}
          />
          <HeaderRoundIconButton
            name="MoreMiddle"
            onPress={() => {
              triggerHaptic();
              openForList('SHARE_LIST_BOTTOM_SHEET');
            }}
          />
        </Animated.View>
      </View>
      <View style={[styles.row, styles.controls]}>
        <TextButton
          fontName="Title_5"
          height={44}
          title={t(sortOption)}
          iconName="FilterArrowUpDown"
          iconSize={20}
          color={colors.text}
          onPress={() => openSheet('GENERALSORT')}
        />
        <EditControls key={list?.uid} {...editing} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  header: {
    gap: 4,
    paddingTop: 8,
    paddingHorizontal: 18,
    borderBottomWidth: 1,
    borderColor: colors.neutral_2,
  },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 8 },
  title: { flexShrink: 1, minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 6 },
  name: { flexShrink: 1, lineHeight: 36 },
  // Long words take a second line rather than the way out of the edit mode.
  controls: { flexWrap: 'wrap', rowGap: 0 },
});
