import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { SwitchInput } from '#/ui/inputs/SwitchInput';
import { StyledLine } from '#/ui/layout';
import { Subtitle2, Subtitle3 } from '#/ui/text';

import { createChoiceQueue } from './choiceQueue';
import type { NotificationChoices } from './notificationChoices';

// In English in every app language.
const ADVICE =
  'We suggest to keep notifications on to help us serve you the best recommendations for you.';
const SWITCHES = [
  { name: 'push', label: 'Push' },
  { name: 'email', label: 'Email' },
] as const;

type Props = {
  /** Read once. */
  notifications: NotificationChoices;
  onSubmit: (
    wanted: NotificationChoices,
    held: NotificationChoices,
  ) => Promise<NotificationChoices>;
};

export function NotificationsForm({ notifications, onSubmit }: Props) {
  const [shown, setShown] = useState(notifications);
  const [submit] = useState(() => createChoiceQueue(notifications, setShown));
  return (
    <View style={styles.form}>
      <Subtitle3>{ADVICE}</Subtitle3>
      {SWITCHES.map(({ name, label }) => (
        <View key={name} style={styles.row}>
          <Subtitle2>{label}</Subtitle2>
          <SwitchInput
            accessibilityLabel={label}
            value={shown[name]}
            onValueChange={(isOn) => submit({ [name]: isOn }, onSubmit)}
          />
        </View>
      ))}
      <StyledLine />
    </View>
  );
}

const styles = StyleSheet.create({
  form: { gap: 24, paddingTop: 24, paddingHorizontal: 24 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
});
