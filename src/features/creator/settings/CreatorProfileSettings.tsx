import { StackActions, useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import Animated, {
  Easing,
  type EntryAnimationsValues,
  withDelay,
  withTiming,
} from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { SCREENS } from '#/app/routes';
import { useAuth } from '#/features/accounts';
import { useTranslation } from '#/i18n';
import { LinearGradientActionButton } from '#/ui/buttons/LinearGradientActionButton';
import { UnderLineTextButton } from '#/ui/buttons/UnderLineTextButton';
import { GoBackHeader } from '#/ui/headers/GoBackHeader';
import { BOTTOM_TAB_HEIGHT, getSafeAreaBottom, SafeAreaContainerView } from '#/ui/layout';
import { type MenuSection, SettingsMenuSection } from '#/ui/menus/SettingsMenuSection';
import { mainTheme } from '#/ui/theme';

const menuSections: MenuSection[] = [
  {
    sectionTitle: 'Creator.Settings.CreatorAccount.title',
    items: [
      {
        title: 'Creator.Settings.CreatorAccount.ShareProfile.title',
        iconName: 'Share',
        navigationPath: SCREENS.CREATORS.SHARE_CREATOR_PROFILE,
      },
      {
        title: 'Creator.Settings.CreatorAccount.PaymentsAndPayouts',
        iconName: 'DollarSignCircle',
      },
    ],
  },
];

const easing = Easing.out(Easing.exp);

/** Up from the lower edge to its place. */
function rising({ targetHeight }: EntryAnimationsValues) {
  'worklet';
  return {
    initialValues: { opacity: 0, transform: [{ translateY: targetHeight + 60 }] },
    animations: {
      opacity: withDelay(100, withTiming(1, { duration: 400, easing })),
      transform: [{ translateY: withDelay(100, withTiming(0, { duration: 300, easing })) }],
    },
  };
}

/** The last of the tabs in which creators look after their page. */
export function CreatorProfileSettings() {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const { bottom } = useSafeAreaInsets();
  const { logout } = useAuth();
  return (
    <SafeAreaContainerView>
      <GoBackHeader title={t('Creator.Settings.title')} />
      <View style={styles.body}>
        <SettingsMenuSection menuSections={menuSections} />
        <UnderLineTextButton title="Log out" fontName="Subtitle_2" onPress={() => logout()} />
        <Animated.View
          entering={rising}
          style={[styles.switch, { bottom: BOTTOM_TAB_HEIGHT + getSafeAreaBottom(bottom) }]}
        >
          <LinearGradientActionButton
            text="Switch to personal"
            fontName="Title_5"
            borderRadius={36}
            iconName="ArrowTriangleSwap"
            iconColor={mainTheme.colors.shade_1}
            onPress={() => navigation.dispatch(StackActions.popTo(SCREENS.ROOT.MAIN_TABS))}
          />
        </Animated.View>
      </View>
    </SafeAreaContainerView>
  );
}

const styles = StyleSheet.create({
  body: { flex: 1, alignItems: 'stretch', paddingTop: 24, paddingHorizontal: 18 },
  switch: { position: 'absolute', alignSelf: 'center', width: 260 },
});
