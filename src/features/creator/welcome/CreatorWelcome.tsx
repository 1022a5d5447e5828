import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import { SCREENS } from '#/app/routes';
import { useRead } from '#/core/async/useRead';
import { selectCurrentUserProfile } from '#/core/store/profileSlice';
import { useAppSelector } from '#/core/store/store';
import { FullWidthSolidButton } from '#/ui/buttons/FullWidthSolidButton';
import { HeaderRoundIconButton } from '#/ui/headers/HeaderRoundIconButton';
import { Icon } from '#/ui/icon/Icon';
import { rWidth, StyledLine } from '#/ui/layout';
import { Subtitle3, Title1, Title2 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';

import { creatorPageOf } from './creatorPageOf';

const { colors } = mainTheme;

const texts = {
  title: 'Congratulations',
  body: 'You are now a verified creator on Tavo! We are excited to show you our new creator features',
};

/** Makes the person a creator, and leads to their new page's form. */
export function CreatorWelcome() {
  const navigation = useNavigation();
  const { uid, username } = useAppSelector(selectCurrentUserProfile) ?? {};
  const { data: creatorId, isLoading } = useRead(uid ?? null, creatorPageOf);
  return (
    <View style={styles.column}>
      <HeaderRoundIconButton name="ChevronLeft" onPress={navigation.goBack} />
      <View style={styles.name}>
        <Title1>{username}</Title1>
        <Icon name="CheckInCircle" color={colors.primary} />
      </View>
      <View style={{ width: rWidth(364) }}>
        <StyledLine />
      </View>
      <Title2 accessibilityRole="header">{texts.title}</Title2>
      <Subtitle3 style={styles.text}>{texts.body}</Subtitle3>
      <View style={styles.button}>
        <FullWidthSolidButton
          text="Continue"
          isLoading={isLoading}
          onPress={() => creatorId && navigation.navigate(SCREENS.CREATORS.EDIT_CREATOR_PROFILE)}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  column: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 20,
    backgroundColor: colors.shade_1,
  },
  name: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  text: { paddingHorizontal: rWidth(32), textAlign: 'center', color: colors.neutral_7 },
  button: { width: '100%', alignItems: 'center', paddingHorizontal: rWidth(32) },
});
