import { withRetry } from '#/core/retry';
import { createLogger } from '#/platform/logger';
import { replayPendingImport } from '../demoImport/replay';
import { introduceToAccount } from '../finish/accountAnswers';
import type { OnboardingState } from './state';

const logger = createLogger({ screen: 'OnboardingNewUserExperience' });

/** Brings into an account what was chosen before signing in. What failed is tried again when asked. */
export class AccountFollower {
  private introducedTo: string | undefined;
  private replayedFor: string | undefined;

  constructor(private getState: () => OnboardingState) {}

  introduce(userId: string) {
    if (this.introducedTo === userId) return;
    this.introducedTo = userId;
    const answers = () => this.getState().answers;
    // A new account is often met while the connection is still being made.
    const introduction = withRetry(() =>
      introduceToAccount(userId, this.getState().variant, answers),
    );
    introduction.catch((error) => {
      logger.error('Failed to persist onboarding variant to user doc.', { error });
      this.introducedTo = undefined;
    });
  }

  async replay(userId: string, source: string): Promise<void> {
    const { pendingImport } = this.getState();
    if (this.replayedFor === userId || !Object.values(pendingImport).some(Boolean)) return;
    if (await replayPendingImport(userId, pendingImport, source)) this.replayedFor = userId;
  }
}
