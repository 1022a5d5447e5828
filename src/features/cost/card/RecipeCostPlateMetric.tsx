/*
 * Shows an amount in a small box over a plate picture, with a label beneath. The amount is
 * formatted once and then drawn either plainly or, when blurred, with its digits masked inside a
 * frosted view. The label lies outside the box and stays readable in both cases.
 */
import { Image, type ImageProps } from 'expo-image';
import { StyleSheet, View } from 'react-native';
import { formatRecipeCostAmount } from '#/core/money/money';
import { outOfReach } from '#/platform/screen/outOfReach';
import { FrostedView } from '#/ui/blur/FrostedView';
import { Subtitle4, Title5 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';

const { colors, shadows } = mainTheme;

type Props = {
  plateSource: ImageProps['source'];
  amountLocal: number;
  currency: string;
  label: string;
  amountColor?: string;
  /** Nobody has worked it out yet: the figure can't be read. */
  isBlurred?: boolean;
};

/** An amount on a plate. */
export function RecipeCostPlateMetric({
  plateSource,
  amountLocal,
  currency,
  label,
  amountColor = colors.shade_2,
  isBlurred = false,
}: Props) {
  // Formatting comes before masking, so the currency sign and separators survive and the masked
  // text keeps its shape: 12.50 turns into ••.••.
  const text = formatRecipeCostAmount(amountLocal, currency);
  return (
    <View style={styles.metric}>
      <View style={styles.plate}>
        <Image source={plateSource} style={StyleSheet.absoluteFill} />
        <View {...outOfReach(isBlurred)} style={styles.box}>
          {isBlurred ? (
            <FrostedView>
              {/* The blur is thin, and some phones draw none. */}
              <Amount text={text.replace(/\d/g, '•')} color={amountColor} />
            </FrostedView>
          ) : (
            <Amount text={text} color={amountColor} />
          )}
        </View>
      </View>
      <Subtitle4 style={styles.label}>{label}</Subtitle4>
    </View>
  );
}

/**
 * Both branches draw through this, so the masked and the plain figure have the same padding and
 * type. One that is too long is cut to a single line and doesn't wrap beyond the plate.
 */
const Amount = ({ text, color }: { text: string; color: string }) => (
  <Title5 numberOfLines={1} style={[styles.amount, { color }]}>
    {text}
  </Title5>
);

/**
 * The picture fills the plate absolutely and takes no room in the layout, which lets the box sit
 * centred on top of it.
 */
const styles = StyleSheet.create({
  metric: { flex: 1, alignItems: 'center', gap: 8 },
  plate: { width: 96, height: 96, alignItems: 'center', justifyContent: 'center' },
  box: {
    overflow: 'hidden',
    borderRadius: 10,
    backgroundColor: colors.shade_1,
    ...shadows.containerLight,
  },
  amount: { paddingVertical: 3, paddingHorizontal: 8 },
  label: { textAlign: 'center', paddingHorizontal: 8 },
});
