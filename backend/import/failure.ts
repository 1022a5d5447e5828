import type { ImportErrorCode } from '#/core/recipes/importOutcomes';

/** An import that ends without a recipe, for a reason that the person is told. */
export class ImportFailure extends Error {
  constructor(
    readonly code: ImportErrorCode,
    /** Where on the way it happened. */
    readonly stage: 'link' | 'fetch' | 'extract' | 'store',
    message: string = code,
  ) {
    super(message);
  }
}
