/*
 * Lays out the content of an invitation: a heading, the quoted name, who invites, a note and one
 * button. It holds no state and translates nothing, so callers pass finished texts and decide what
 * a press does.
 */
import { StyleSheet, View } from 'react-native';

import { FullWidthSolidButton } from '#/ui/buttons/FullWidthSolidButton';
import { Body4, Subtitle3, Title2, Title3 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';

const { colors } = mainTheme;

type Props = {
  title: string;
  /** Of the folder or list. */
  name?: string;
  /**
   * Already a whole sentence, not the bare name of a person. Without it the note is left out too.
   */
  invitedBy?: string;
  /** Shown below `invitedBy`, and only with it. */
  note?: string;
  buttonText: string;
  onPress: () => void;
};

/** Who invites to what, and the button that answers. */
export function Invitation({ title, name, invitedBy, note, buttonText, onPress }: Props) {
  // With `||` an empty name counts as missing, just like undefined, and both show "Loading..." in
  // quotes until the name arrives.
  const quoted = `"${name || 'Loading...'}"`;
  return (
    <View style={styles.invitation}>
      <Title3 accessibilityRole="header" style={styles.centred}>
        {title}
      </Title3>
      <Title2 numberOfLines={3} style={styles.name}>
        {quoted}
      </Title2>
      {!!invitedBy && <Subtitle3 style={styles.centred}>{invitedBy}</Subtitle3>}
      {!!invitedBy && !!note && <Body4 style={styles.note}>{note}</Body4>}
      <View style={styles.button}>
        <FullWidthSolidButton text={buttonText} hasBorder={false} onPress={onPress} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  invitation: { gap: 8, paddingHorizontal: 24, paddingBottom: 8 },
  centred: { textAlign: 'center' },
  name: { textAlign: 'center', color: colors.primary },
  note: { textAlign: 'center', color: colors.neutral_7 },
  button: { alignItems: 'center', paddingTop: 20 },
});
