import { useRead } from '#/core/async/useRead';
import { useAuth } from '#/features/accounts';
import { SafeAreaContainerView } from '#/ui/layout';
import { PageFailed } from '#/ui/loading/PageFailed';

import { NotificationsForm } from './NotificationsForm';
import { loadNotificationChoices, submitNotificationChoices } from './notificationChoices';

export function NotificationsScreen() {
  const uid = useAuth().user?.uid;
  const { data, error, refresh } = useRead(uid ?? null, loadNotificationChoices);
  return (
    <SafeAreaContainerView omitTopPadding>
      {error && !data && <PageFailed onRetry={refresh} />}
      {uid && data && (
        <NotificationsForm
          key={uid}
          notifications={data}
          onSubmit={(wanted, held) => submitNotificationChoices(uid, wanted, held)}
        />
      )}
    </SafeAreaContainerView>
  );
}
