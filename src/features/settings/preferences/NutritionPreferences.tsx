import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSending } from '#/core/async/useSending';
import { showTryLaterModal } from '#/core/errorModal';
import { updateUserPreferences, useAuth, usePreferences } from '#/features/accounts';
import { useTranslation } from '#/i18n';
import { KeyboardAvoidingView } from '#/platform/screen/keyboardViews';
import { SafeAreaContainerView, StyledLine, StyledPadding } from '#/ui/layout';
import { Subtitle3 } from '#/ui/text';

import { CalorieInput } from './CalorieInput';
import { isNewGoal, shownGoal } from './calorieGoal';
import { PreferenceTexts } from './PreferenceTexts';
import { SaveBar } from './SaveBar';
import { useFirstPreference } from './useFirstPreference';

/** How much a day should have; recipes show their calories as a share of it. */
export function NutritionPreferences() {
  const { t } = useTranslation();
  const uid = useAuth().user?.uid;
  const stored = usePreferences().userPreferences.nutritionGoals?.calories;
  const first = useFirstPreference(({ nutritionGoals }) => shownGoal(nutritionGoals?.calories));
  const [typed, setTyped] = useState<number>();
  const goal = typed ?? first;
  const { send, status, reset } = useSending({ onFailure: showTryLaterModal });

  async function save(to: string) {
    await updateUserPreferences(to, { nutritionGoals: { calories: goal } });
  }

  return (
    <SafeAreaContainerView omitTopPadding>
      <KeyboardAvoidingView behavior="padding" keyboardVerticalOffset={100} style={styles.fill}>
        <ScrollView keyboardShouldPersistTaps="handled" showsVerticalScrollIndicator={false}>
          <StyledPadding height={36} />
          <PreferenceTexts
            title={t('YourPreferences.Nutrition.descriptionTitle')}
            description={t('YourPreferences.Nutrition.description')}
          />
          <StyledPadding height={64} />
          <View style={styles.goal}>
            <CalorieInput goal={goal} onChange={setTyped} />
            <StyledLine />
            <StyledPadding height={63} />
            <Subtitle3>{t('YourPreferences.Nutrition.description2')}</Subtitle3>
          </View>
        </ScrollView>
        <SaveBar
          isEnabled={uid !== undefined && isNewGoal(goal, stored)}
          status={status}
          onMarkShown={reset}
          onPress={() => uid && send(() => save(uid))}
        />
      </KeyboardAvoidingView>
    </SafeAreaContainerView>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 }, goal: { paddingHorizontal: 24 } });
