import { StyleSheet, View } from 'react-native';

import { CommonBottomSheet } from '#/ui/sheets/CommonBottomSheet';
import { useBottomSheetVisibility } from '#/ui/sheets/useBottomSheetVisibility';
import { Body2, Title1 } from '#/ui/text';

/** The whole description, of which the header shows two lines. */
export function RecipePreviewDescription({
  name,
  description,
}: {
  name: string;
  description: string;
}) {
  const { isVisible, setVisible } = useBottomSheetVisibility('RECIPE_PREVIEW_DESCRIPTION');
  const close = () => setVisible(false);
  return (
    <CommonBottomSheet
      isVisible={isVisible}
      onDismiss={close}
      onPressBackdrop={close}
      shouldShowIndicator
    >
      <View style={styles.text}>
        <Title1 accessibilityRole="header">{name}</Title1>
        <Body2>{description}</Body2>
      </View>
    </CommonBottomSheet>
  );
}

const styles = StyleSheet.create({
  text: { gap: 24, paddingTop: 24, paddingHorizontal: 24 },
});
