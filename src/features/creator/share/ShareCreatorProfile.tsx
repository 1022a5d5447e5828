import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';

import { ShareType } from '#/analytics/events';
import { trackEvent } from '#/analytics/track';
import { eventBus } from '#/app/events';
import { CreatorActionsService } from '#/core/creators/CreatorActionsService';
import { selectCurrentUserProfile } from '#/core/store/profileSlice';
import { useAppSelector } from '#/core/store/store';
import { useTranslation } from '#/i18n';
import { writeClipboard } from '#/platform/device/clipboard';
import { shareText } from '#/platform/device/share';
import { createLogger } from '#/platform/logger';
import { GoBackHeader } from '#/ui/headers/GoBackHeader';
import { Icon } from '#/ui/icon/Icon';
import { SafeAreaContainerView } from '#/ui/layout';
import { LinearGradientLine } from '#/ui/layout/LinearGradientLine';
import { VantoPlateIcon } from '#/ui/plates/VantoPlateIcon';
import { Display5 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';

import { ShareCard } from './ShareCard';

const { colors } = mainTheme;
const logger = createLogger({ screen: 'ShareCreatorProfile' });

/** Passes on the link to the person's own creator page. */
export function ShareCreatorProfile() {
  const { t } = useTranslation();
  const { width } = useWindowDimensions();
  const { name, profile_photo, creator_id } = useAppSelector(selectCurrentUserProfile) ?? {};
  const link = creator_id ? CreatorActionsService.getShareLink({ uid: creator_id }) : null;

  async function share() {
    if (!link) return;
    trackEvent('share_event', { share_type: ShareType.CreatorProfile });
    const title = name || 'Creator Profile';
    try {
      await shareText({ title, message: "Check out this creator's profile!\n", url: link });
    } catch (error) {
      logger.error('Error sharing profile', { error });
    }
  }

  async function copy() {
    if (!link) return;
    try {
      await writeClipboard(link);
      eventBus.publish('SHOW_ALERT', {
        type: 'creator',
        message: 'Link copied to clipboard',
        itemImage: profile_photo,
      });
    } catch (error) {
      logger.error('Error copying link', { error });
    }
  }

  const card = { width: (width - 80) / 2, isDisabled: !link };
  return (
    <SafeAreaContainerView>
      <GoBackHeader title={t('Creator.Settings.CreatorAccount.ShareProfile.title')} />
      <ScrollView contentContainerStyle={styles.body}>
        <VantoPlateIcon type="xlarge">
          <View style={styles.person}>
            <Icon
              name="CirclePersonFill"
              size={140}
              color={colors.neutral_5}
              fill={colors.neutral_5}
            />
          </View>
        </VantoPlateIcon>
        <Display5 numberOfLines={2} style={styles.name}>
          {name}
        </Display5>
        <View style={styles.line}>
          <LinearGradientLine />
        </View>
        <View style={styles.cards}>
          <ShareCard
            {...card}
            iconName="Share"
            text={t('Creator.Settings.CreatorAccount.ShareProfile.ShareProfile')}
            onPress={share}
          />
          <ShareCard
            {...card}
            iconName="Link"
            text={t('Creator.Settings.CreatorAccount.ShareProfile.CopyLink')}
            onPress={copy}
          />
        </View>
      </ScrollView>
    </SafeAreaContainerView>
  );
}

const styles = StyleSheet.create({
  body: { alignItems: 'center', paddingVertical: 55 },
  person: {
    width: '100%',
    height: '100%',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.neutral_1,
  },
  name: { marginTop: 20, marginHorizontal: 24, textAlign: 'center' },
  line: { alignSelf: 'stretch', marginVertical: 36 },
  cards: { flexDirection: 'row', gap: 16 },
});
