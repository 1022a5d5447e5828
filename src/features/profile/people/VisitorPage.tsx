/*
 * Lays out one vertical scroll view with a card and the caller's children in it, and keeps no
 * state of its own. The banner strip is part of the scrolled content and moves away with it, while
 * the back and search buttons sit outside the scroll view and stay in place. The scroll ref and
 * the scroll handler come from the caller, which can so follow and steer the position.
 */
import { useNavigation } from '@react-navigation/native';
import type { ReactNode, Ref } from 'react';
import { type ScrollViewProps, StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { GoBackHeader } from '#/ui/headers/GoBackHeader';
import { HeaderRoundIconButton } from '#/ui/headers/HeaderRoundIconButton';
import { SafeAreaContainerView, StyledPadding } from '#/ui/layout';

import { getProfileBannerHeight, PROFILE_BANNER_CARD_OVERLAP } from '../banner/bannerLook';
import { ProfileBannerStrip } from '../banner/ProfileBannerStrip';
import { ProfileBannerVisitorOverlayActions } from './ProfileBannerVisitorOverlayActions';

type Props = {
  bannerUrl: string | null;
  /**
   * Leaving this out removes the search button, both over the banner and in the plain header.
   */
  onSearchPress?: () => void;
  card: ReactNode;
  scrollViewRef?: Ref<Animated.ScrollView>;
  /**
   * Called many times during one scroll, so the work done in it should stay light.
   */
  onScroll?: ScrollViewProps['onScroll'];
  children?: ReactNode;
};

/** A profile for visitors: below the banner up to the top edge, or else below a header. */
export function VisitorPage({
  bannerUrl,
  onSearchPress,
  card,
  scrollViewRef,
  onScroll,
  children,
}: Props) {
  const { goBack } = useNavigation();
  const { top, bottom } = useSafeAreaInsets();
  // Top padding, header and first scrolled item all hang on this one flag and have to switch
  // together: the overlay gets the top inset itself, so padding the container as well would push
  // the banner down.
  const hasBanner = bannerUrl !== null;

  return (
    <SafeAreaContainerView omitTopPadding={hasBanner}>
      {hasBanner ? (
        <ProfileBannerVisitorOverlayActions
          insetTop={top}
          onBackPress={goBack}
          onSearchPress={onSearchPress}
          isSearchVisible={onSearchPress !== undefined}
        />
      ) : (
        <GoBackHeader
          type="title_left"
          title=""
          rightButton={
            onSearchPress && (
              <HeaderRoundIconButton name="Search" iconSize={20} onPress={onSearchPress} />
            )
          }
        />
      )}
      <Animated.ScrollView
        ref={scrollViewRef}
        onScroll={onScroll}
        scrollEventThrottle={16}
        bounces={false}
        overScrollMode="never"
        showsVerticalScrollIndicator={false}
        contentContainerStyle={{ paddingBottom: bottom + 40 }}
      >
        {hasBanner ? (
          <ProfileBannerStrip isReadOnly bannerUrl={bannerUrl} height={getProfileBannerHeight()} />
        ) : (
          <StyledPadding height={12} />
        )}
        <View style={hasBanner && styles.overBanner}>{card}</View>
        {children}
      </Animated.ScrollView>
    </SafeAreaContainerView>
  );
}

/**
 * The negative margin pulls the card up over the lower edge of the strip, and the zIndex keeps it
 * drawn above the strip there.
 */
const styles = StyleSheet.create({
  overBanner: { zIndex: 1, marginTop: -PROFILE_BANNER_CARD_OVERLAP },
});
