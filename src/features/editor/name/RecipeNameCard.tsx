/*
 * Draws the card for the recipe's name and description. Each text is bound to its own form field
 * by `useRecipeField`. The name has a rule and goes into the input that has room for an error,
 * while the description has none and uses the plain moving field with three lines.
 */
import { useFormState } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';

import { useTranslation } from '#/i18n';
import { Icon } from '#/ui/icon/Icon';
import { Title5 } from '#/ui/text';

import { ExpandableCard } from '../cards/ExpandableCard';
import { useRecipeField } from '../form/useRecipeField';
import { AnimatedInputText } from './AnimatedInputText';
import { MovingTextInput } from './MovingTextInput';

export function RecipeNameCard() {
  const { t } = useTranslation();
  // Passed on as `refusals` while the name has an error, so each further refused submit changes
  // that number; without an error it is 0.
  const { submitCount } = useFormState();
  // Spaces don't make a name: "  " trims to nothing and gives the message. The text itself is
  // stored as typed, since the rule only judges it. `inputRef` is separated here because it goes
  // to the input as its `ref`.
  const { inputRef, ...name } = useRecipeField('name', (text) =>
    text.trim() ? undefined : t('UseRecipeFieldInfo.EditRecipeName.Rules.Required'),
  );
  const description = useRecipeField('description');

  return (
    <ExpandableCard
      titleCollapsed={t('CreateRecipe.RecipeNameCard.TitleCollapsed')}
      titleExpanded={t('CreateRecipe.RecipeNameCard.TitleExpanded')}
      titleInsightCollapsed={name.value}
      icon={<Icon name="WriteName" size={24} />}
      refusals={name.error ? submitCount : 0}
    >
      <View style={styles.content}>
        <AnimatedInputText
          ref={inputRef}
          placeholder={t('UseRecipeFieldInfo.EditRecipeName.NamePlaceholder')}
          value={name.value}
          onChangeText={name.set}
          errorMessage={name.error}
        />
        <Title5 style={styles.about}>{t('CreateRecipe.RecipeNameCard.About')}</Title5>
        <MovingTextInput
          placeholder={t('UseRecipeFieldInfo.EditRecipeName.AboutPlaceholder')}
          value={description.value}
          onChangeText={description.set}
          iconName="Manual"
          iconSize={22}
          inputContainerHeight={93}
          multiline
          numberOfLines={3}
        />
      </View>
    </ExpandableCard>
  );
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: 24 },
  about: { marginBottom: 8 },
});
