import type { StackNavigationOptions } from '@react-navigation/stack';
import type { ComponentProps } from 'react';

import { type TextKey, useTranslation } from '#/i18n';
import { StackHeaderTitle } from '#/ui/headers/StackHeaderTitle';

type Props = ComponentProps<typeof StackHeaderTitle> & { textKey: TextKey };

function TranslatedTitle({ textKey, ...title }: Props) {
  const { t } = useTranslation();
  return <StackHeaderTitle {...title}>{t(textKey)}</StackHeaderTitle>;
}

/** Names a screen in its header. A plain `title` would keep its language until the next screen opens. */
export const titled = (textKey: TextKey) =>
  ({
    headerTitle: (title) => <TranslatedTitle {...title} textKey={textKey} />,
  }) satisfies StackNavigationOptions;
