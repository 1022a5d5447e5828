import { Subtitle4 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';

type Props = {
  text: string;
  maxCharacter: number;
  /** Follows the numbers without a space. */
  characterText?: string;
  textColor?: string;
};

export function CharacterCounter({
  text,
  maxCharacter,
  characterText = '',
  textColor = mainTheme.colors.neutral_7,
}: Props) {
  const count = `${text.length}/${maxCharacter}${characterText}`;
  return <Subtitle4 style={{ color: textColor }}>{count}</Subtitle4>;
}
