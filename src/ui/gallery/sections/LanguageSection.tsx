/*
 * Shows a button per language that switches the texts of the app, and below them a few translated
 * texts, so the effect of a switch can be read on the same page.
 */
import { setLanguage, useTranslation } from '#/i18n';
import { ActionButton } from '#/ui/buttons/ActionButton';

import { Note } from '../Note';
import { Specimen } from '../Specimen';

/**
 * The literal types keep each code exact for setLanguage and in the text key built below. A code
 * added here also needs a name under that key, which is its button's title.
 */
const LANGUAGES = ['en', 'en-GB'] as const;

export function LanguageSection() {
  const { t } = useTranslation();
  return (
    <>
      <Specimen
        name="setLanguage"
        use="Switches every open screen, and the device keeps the choice."
      >
        {LANGUAGES.map((code) => (
          <ActionButton
            key={code}
            type="action_pill_1"
            title={t(`Settings.Support.LanguageSelect.languages.${code}.name`)}
            onPress={() => setLanguage(code)}
          />
        ))}
      </Specimen>
      <Specimen name="useTranslation" use="Texts by key; a count picks the plural form." isWide>
        <Note text={t('YourKitchen.FolderList.subtitle')} />
        <Note text={t('Common.RelativeTime.Hour', { count: 1 })} />
        <Note text={t('Common.RelativeTime.Hour', { count: 3 })} />
      </Specimen>
    </>
  );
}
