import { Image } from 'expo-image';
import { useEffect } from 'react';
import {
  type ImageStyle,
  Pressable,
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
} from 'react-native';
import Animated, {
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withTiming,
} from 'react-native-reanimated';

import type { SnackBarAlert } from '#/app/events';
import { Icon } from '#/ui/icon/Icon';
import { rHeight, rWidth, StyledPadding } from '#/ui/layout';
import { BaseImage } from '#/ui/media/BaseImage';
import { StyledText, Subtitle3, Title5 } from '#/ui/text';
import { colors } from '#/ui/theme';

type Props = Omit<SnackBarAlert, 'duration'> & {
  /** Replaces the picture's size and corners. */
  itemImageStyle?: StyleProp<ImageStyle>;
  /** Milliseconds until the card fades; 0 keeps it. */
  timeOut?: number;
};

/** A picture of the app is a number on a phone, and in a browser a record with its address. */
const isBundled = (image: unknown): image is number =>
  typeof image === 'number' || 'uri' in Object(image);

/** The card of a short notice. To show one from anywhere, publish "SHOW_ALERT" instead. */
export function SnackBar({
  type = 'folder',
  iconName = 'Folder',
  message = '',
  itemTitle,
  itemImage,
  itemImageStyle,
  actionText,
  onActionPress,
  timeOut = 1000,
}: Props) {
  const { width } = useWindowDimensions();
  const opacity = useSharedValue(1);
  const faded = useAnimatedStyle(() => ({ opacity: opacity.get() }));
  const alert = [message, itemTitle, itemImage, iconName, actionText].join();

  // biome-ignore lint/correctness/useExhaustiveDependencies: a new alert starts anew
  useEffect(() => {
    opacity.set(1);
    if (timeOut > 0) opacity.set(withDelay(timeOut, withTiming(0, { duration: 300 })));
  }, [alert, timeOut]);

  const beforeTitle = `${message} `;
  const pictureStyle = itemImageStyle ?? [styles.picture, type === 'creator' && styles.round];

  return (
    <Animated.View style={[styles.card, { width: width - 2 * rWidth(24) }, faded]}>
      {!itemImage && (
        <View style={styles.iconBox}>
          <Icon name={iconName} size={24} stroke={colors.shade_2} fill={colors.neutral_2} />
        </View>
      )}
      {isBundled(itemImage) && <Image source={itemImage} style={pictureStyle} />}
      {!!itemImage && !isBundled(itemImage) && (
        <BaseImage
          mediaItem={itemImage}
          size={50}
          style={pictureStyle}
          imageBackdropColor="transparent"
        />
      )}
      <StyledPadding width={16} />
      {/* A name may be cut short; sentences that say what went wrong may not. */}
      <Subtitle3
        numberOfLines={itemTitle ? 1 : 4 * message.split('\n').length}
        style={styles.message}
      >
        {beforeTitle}
        {!!itemTitle && <Title5>{itemTitle}</Title5>}
      </Subtitle3>
      <StyledPadding width={12} />
      {!!actionText && (
        <Pressable accessibilityRole="button" hitSlop={8} onPress={onActionPress}>
          <StyledText.Underline_2>{actionText}</StyledText.Underline_2>
        </Pressable>
      )}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    minHeight: rHeight(74),
    paddingVertical: rHeight(12),
    paddingRight: rWidth(20),
    paddingLeft: rWidth(16),
    borderRadius: rWidth(16),
    borderWidth: 1,
    borderColor: colors.neutral_3,
    backgroundColor: colors.shade_1,
    boxShadow: '0px 20px 16px rgba(221, 221, 221, 0.5)',
    zIndex: 10,
  },
  picture: { width: rWidth(50), height: rWidth(50), borderRadius: 6 },
  round: { borderRadius: 50 },
  iconBox: {
    width: rWidth(50),
    height: rWidth(50),
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: colors.neutral_3,
    backgroundColor: colors.shade_1,
  },
  message: { flex: 1 },
});
