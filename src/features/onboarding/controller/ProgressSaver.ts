import type { OnboardingPage } from '../pages';
import {
  clearOnboardingProgress,
  type OnboardingSelections,
  saveOnboardingProgress,
} from '../progress';

const DELAY_MS = 500;

type Progress = { page: OnboardingPage; selections: OnboardingSelections };

/** Keeps on the phone how far somebody has come: the last state of each burst of changes. */
export class ProgressSaver {
  private isOver = false;
  private timer: ReturnType<typeof setTimeout> | undefined;

  constructor(private current: () => Progress | undefined) {}

  saveSoon() {
    this.cancel();
    if (!this.isOver) this.timer = setTimeout(this.saveNow, DELAY_MS);
  }

  saveNow = () => {
    this.cancel();
    const progress = this.isOver ? undefined : this.current();
    if (progress) void saveOnboardingProgress(progress.page, progress.selections);
  };

  cancel() {
    clearTimeout(this.timer);
  }

  stop() {
    this.isOver = true;
    this.cancel();
  }

  /** For good: no late save may bring it back. */
  clear(): Promise<void> {
    this.stop();
    return clearOnboardingProgress();
  }
}
