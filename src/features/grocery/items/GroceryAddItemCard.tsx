/*
 * Draws a complete card in a single slice and makes all of it one button, so a press on the title,
 * the icons or the hint has the same effect.
 */
import { Pressable, StyleSheet, View } from 'react-native';

import { useTranslation } from '#/i18n';
import { Icon } from '#/ui/icon/Icon';
import { Subtitle3, Title3 } from '#/ui/text';

import { CardSlice } from './CardSlice';
import { cardStyles } from './cardStyles';

export function GroceryAddItemCard({ onPress }: { onPress: () => void }) {
  const { t } = useTranslation();
  // Also the button's label for screen readers, which is why the subtitle is hidden from them.
  const title = t('GroceryListScreen.GroceryAddItemCard.title');
  return (
    <Pressable accessibilityRole="button" accessibilityLabel={title} onPress={onPress}>
      <CardSlice isTop isBottom>
        <View style={cardStyles.titleRow}>
          <Title3 style={cardStyles.title}>{title}</Title3>
          <Icon name="ChevronDown" size={24} />
        </View>
        <View style={[cardStyles.row, styles.hint]}>
          <Icon name="PlusCircleNeutral" size={24} fill="transparent" />
          <Subtitle3 aria-hidden style={[cardStyles.text, cardStyles.count]}>
            {t('GroceryListScreen.GroceryAddItemCard.subtitle')}
          </Subtitle3>
        </View>
      </CardSlice>
    </Pressable>
  );
}

/**
 * Equals the padding between icon and text in an open item's row, so the texts line up.
 */
const styles = StyleSheet.create({ hint: { gap: 20 } });
