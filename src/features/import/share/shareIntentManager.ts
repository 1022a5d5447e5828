import { createLogger } from '#/platform/logger';

export type ShareIntentContentType = 'Url' | 'Image' | 'Text';

const PROCESSING_TIMEOUT = 30_000;
const NAVIGATION_TIMEOUT = 10_000;
const RESET_DELAY = 2000;

const idle = {
  /** An item was admitted and its handling isn't over. */
  isProcessing: false,
  /** The item has been handed on to its import. */
  hasNavigated: false,
  hasStartedProcessing: false,
  isImporting: false,
  currentContentId: null as string | null,
  currentContentType: null as ShareIntentContentType | null,
  processingStartTime: null as number | null,
};

export type ShareIntentManagerState = Readonly<typeof idle>;

const logger = createLogger({ component: 'ShareIntentManager' });

/** Keeps what other apps share from being taken in twice or over one another. */
export class ShareIntentManager {
  private static instance: ShareIntentManager | undefined;
  private state = { ...idle };

  static getInstance(): ShareIntentManager {
    ShareIntentManager.instance ??= new ShareIntentManager();
    return ShareIntentManager.instance;
  }

  getState(): ShareIntentManagerState {
    return { ...this.state };
  }

  canStartProcessing(contentId: string): boolean {
    const { isImporting, isProcessing, hasStartedProcessing, hasNavigated } = this.state;
    const { currentContentId, processingStartTime } = this.state;
    const isSame = currentContentId === contentId;
    const refuse = (reason: string) => {
      logger.debug(reason, { contentId });
      return false;
    };
    if (isImporting) return refuse('Import operation in progress, blocking new processing');
    if (hasStartedProcessing && isSame) {
      return refuse('Content already being processed, preventing duplicate');
    }
    if (hasNavigated && isSame) return refuse('Navigation already completed for this content');
    if (isProcessing) return refuse('Different content already being processed');

    const age = processingStartTime === null ? 0 : Date.now() - processingStartTime;
    if (age > PROCESSING_TIMEOUT || (hasNavigated && age > NAVIGATION_TIMEOUT)) {
      logger.debug('Timeout exceeded, resetting state', { contentId });
      this.reset();
    }
    return true;
  }

  startProcessing(contentId: string, contentType: ShareIntentContentType | null = null): boolean {
    if (!this.canStartProcessing(contentId)) return false;
    Object.assign(this.state, {
      isProcessing: true,
      hasStartedProcessing: true,
      currentContentId: contentId,
      currentContentType: contentType,
      processingStartTime: Date.now(),
    });
    return true;
  }

  markNavigated(): void {
    this.state.hasNavigated = true;
  }

  startImporting(): boolean {
    if (!this.state.isProcessing || this.state.isImporting) {
      logger.debug('Import blocked - invalid state');
      return false;
    }
    this.state.isImporting = true;
    return true;
  }

  completeImporting(): void {
    this.state.isImporting = false;
  }

  completeProcessing(): void {
    const { processingStartTime: start, currentContentId: contentId } = this.state;
    logger.debug('Processing complete', { contentId, duration: start ? Date.now() - start : 0 });
    const finished = this.state;
    // By then another item may be under way.
    setTimeout(() => {
      if (this.state === finished) this.reset();
    }, RESET_DELAY);
  }

  reset(): void {
    this.state = { ...idle };
  }
}

export const shareIntentManager = ShareIntentManager.getInstance();
