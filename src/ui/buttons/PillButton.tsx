import { Image, type ImageSource } from 'expo-image';
import { Pressable, StyleSheet, View } from 'react-native';
import { Icon, type IconName } from '#/ui/icon/Icon';
import { Title5 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';

type Props = {
  iconName?: IconName;
  imageSource?: ImageSource | number;
  text?: string;
  /** Of the icon or the picture. */
  contentSize?: number;
  /** Without it the pill is a badge: a touch goes to what lies below. */
  onPress?: () => void;
  accessibilityLabel?: string;
  backgroundColor?: string;
  textColor?: string;
  paddingHorizontal?: number;
  paddingVertical?: number;
};

export function PillButton({
  onPress,
  accessibilityLabel,
  backgroundColor = mainTheme.colors.shade_1,
  paddingHorizontal = 16,
  paddingVertical = 8,
  ...content
}: Props) {
  const look = [styles.pill, { backgroundColor, paddingHorizontal, paddingVertical }];
  if (!onPress) {
    return (
      <View style={[look, styles.inert]}>
        <PillContent {...content} />
      </View>
    );
  }
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={accessibilityLabel}
      hitSlop={8}
      onPress={onPress}
      style={look}
    >
      <PillContent {...content} />
    </Pressable>
  );
}

type ContentProps = Pick<Props, 'iconName' | 'imageSource' | 'text' | 'contentSize' | 'textColor'>;

function PillContent({ iconName, imageSource, text, contentSize = 24, textColor }: ContentProps) {
  const label = text && (
    <Title5 style={textColor ? { color: textColor } : undefined}>{text}</Title5>
  );
  if (iconName) {
    return (
      <>
        <Icon name={iconName} size={contentSize} />
        {label}
      </>
    );
  }
  if (imageSource) {
    return <Image source={imageSource} style={{ width: contentSize, height: contentSize }} />;
  }
  return label || null;
}

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    borderRadius: 20,
  },
  inert: { pointerEvents: 'none' },
});
