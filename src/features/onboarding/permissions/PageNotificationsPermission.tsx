/*
 * Draws a scrolling column of words around a sample notification, with the main action fixed over
 * its lower end. The window's size sets the gaps and the height of the preview, and a flag picks
 * the wording. The page asks for no permission itself: a press goes to `onNextPress`, and the
 * parent reports back through `isLoading`.
 */
import { Image } from 'expo-image';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';

import { onboardingNotificationsBackground } from '#/assets/images';
import { useTranslation } from '#/i18n';
import { Icon } from '#/ui/icon/Icon';
import { StyledPadding } from '#/ui/layout';
import { Subtitle3, Title1 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';

import { BasePage } from '../kit/BasePage';
import { BottomButton } from '../kit/BottomButton';
import { ONBOARDING_PAGES } from '../pages';
import { getNotificationPreviewImageHeight, isCompactWindow } from './notificationPreview';
import { SampleNotification } from './SampleNotification';

type Props = {
  pageIndex: number;
  previousPageIndex: number;
  /**
   * Falls back to all 19 pages, so a shorter road has to pass its own count. On the 8 pages of
   * variant B, index 3 fills 4 / 8, half the bar; with the default it would fill only 4 / 19.
   */
  pagesCount?: number;
  /**
   * Changes the texts and nothing else; the page's place and count come from the other props.
   */
  useVariantBCopy?: boolean;
  /** The phone's own question is open. */
  isLoading?: boolean;
  onBackPress: () => void;
  onNextPress: () => void;
};

/** Says what notifications are for, before the phone asks whether they may come. */
export function PageNotificationsPermission({
  pageIndex,
  previousPageIndex,
  pagesCount = ONBOARDING_PAGES.length,
  useVariantBCopy = false,
  isLoading = false,
  onBackPress,
  onNextPress,
}: Props) {
  const { t } = useTranslation();
  const window = useWindowDimensions();
  // A compact window shrinks the four gaps from 16, 24, 30 and 30 to 8, 16, 16 and 16, which saves
  // 44 points of height.
  const isCompact = isCompactWindow(window);
  // Builds the key from its parts: 'Title' becomes `TitleVariantB` for variant B. Each of the four
  // names therefore needs both keys in the translations.
  const text = (name: 'Title' | 'Subtitle1' | 'Subtitle2' | 'ButtonNext') =>
    t(`AppOnboarding.Pages.NotificationsPermission.${name}${useVariantBCopy ? 'VariantB' : ''}`);

  // The picture fills a box of computed height, and the sample comes after it, so it is drawn on
  // top. In a window of 360 by 800, the width allows 312 / (19 / 15), about 246, and the height
  // 800 * 0.32 = 256, so the box is about 246 high.
  return (
    <BasePage
      currentPageIndex={pageIndex}
      previousPageIndex={previousPageIndex}
      pagesCount={pagesCount}
      onBackPress={onBackPress}
    >
      <ScrollView
        bounces={false}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={[styles.content, { paddingTop: isCompact ? 8 : 16 }]}
      >
        <Icon name="Bell" size={36} style={styles.bell} />
        <StyledPadding height={isCompact ? 16 : 24} />
        <View style={styles.words}>
          <Title1 accessibilityRole="header" style={styles.centred}>
            {text('Title')}
          </Title1>
          <StyledPadding height={12} />
          <Subtitle3 style={styles.centred}>{text('Subtitle1')}</Subtitle3>
        </View>
        <View style={[styles.preview, { paddingTop: isCompact ? 16 : 30 }]}>
          <View style={[styles.sample, { height: getNotificationPreviewImageHeight(window) }]}>
            <Image
              source={onboardingNotificationsBackground}
              contentFit="contain"
              style={StyleSheet.absoluteFill}
            />
            <SampleNotification />
          </View>
        </View>
        <StyledPadding height={isCompact ? 16 : 30} />
        <Subtitle3 style={[styles.centred, styles.words]}>{text('Subtitle2')}</Subtitle3>
      </ScrollView>
      <View style={styles.footer}>
        <BottomButton
          text={text('ButtonNext')}
          backgroundColor={mainTheme.colors.primary}
          isLoading={isLoading}
          onPress={onNextPress}
        />
      </View>
    </BasePage>
  );
}

/**
 * The footer is placed against the body of `BasePage`, which ends above the lower inset, so
 * `bottom: 0` does not put the button at the very edge of the screen.
 */
const styles = StyleSheet.create({
  // The main action lies above the end of the page.
  content: { paddingBottom: 104 },
  bell: { alignSelf: 'center' },
  words: { paddingHorizontal: 18 },
  centred: { textAlign: 'center' },
  preview: { paddingHorizontal: 24 },
  sample: { justifyContent: 'center' },
  footer: { position: 'absolute', left: 0, right: 0, bottom: 0 },
});
