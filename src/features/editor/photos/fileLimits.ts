/**
 * Judges the size and dimensions of picked media and words the outcome for people to read. The
 * size checks run through `judgeSize`, which finds the number, formats it and lets a callback
 * decide; the dimension check builds its result with `unsized`. An error makes a result invalid,
 * while a warning leaves it valid.
 */
const MB = 1024 * 1024;

export const FILE_SIZE_LIMITS = {
  IMAGE_MAX: 50 * MB,
  IMAGE_WARNING: 10 * MB,
  VIDEO_WARNING: 500 * MB,
};
export const DIMENSION_LIMITS = {
  MIN_WIDTH: 100,
  MIN_HEIGHT: 100,
  MAX_WIDTH: 8192,
  MAX_HEIGHT: 8192,
};

/**
 * `isValid` is derived from `error` wherever a result is built here, so the two can't disagree.
 */
export type FileValidationResult = {
  isValid: boolean;
  error?: string;
  warning?: string;
  /** In bytes; 0 when it isn't known. */
  size: number;
  readableSize: string;
};

/** A number of bytes, or something that knows its own. */
export type SizedFile = number | { size?: number } | null | undefined;

const UNITS = ['Bytes', 'KB', 'MB', 'GB'];

/**
 * Each unit is 2^10 of the one before, so log2 / 10 rounded down is its index. For 12,345,678
 * bytes, 23.6 / 10 gives 2, and dividing by 1024² gives "11.8 MB". `Math.max` keeps 0 out of the
 * logarithm, `Math.min` stops at GB, and `Number` drops trailing zeros: "50.0" becomes 50.
 */
export function formatFileSize(bytes: number, decimals = 1): string {
  const unit = Math.min(UNITS.length - 1, Math.floor(Math.log2(Math.max(1, bytes)) / 10));
  return `${Number((bytes / 1024 ** unit).toFixed(decimals))} ${UNITS[unit]}`;
}

type Findings = Pick<FileValidationResult, 'error' | 'warning'>;

/**
 * A missing file and one without a size end alike, as invalid. A size of 0 counts as known and is
 * judged.
 */
function judgeSize(file: SizedFile, judge: (size: number, readable: string) => Findings) {
  const size = typeof file === 'number' ? file : file?.size;
  if (size === undefined) return unsized('Unable to determine file size');
  const readableSize = formatFileSize(size);
  const findings = judge(size, readableSize);
  return { isValid: !findings.error, ...findings, size, readableSize };
}

/**
 * Without an error this is a valid result, which is how fitting dimensions are reported; its size
 * of 0 means unknown, not empty.
 */
const unsized = (error?: string): FileValidationResult => ({
  isValid: !error,
  error,
  size: 0,
  readableSize: 'Unknown',
});

export const validateImageSize = (file: SizedFile): FileValidationResult =>
  judgeSize(file, (size, readable) => {
    const { IMAGE_MAX, IMAGE_WARNING } = FILE_SIZE_LIMITS;
    // The limit itself is still allowed: exactly 50 MB gets the warning below, one byte more the
    // error.
    if (size > IMAGE_MAX) {
      return {
        error: `Image size (${readable}) exceeds maximum allowed (${formatFileSize(IMAGE_MAX)})`,
      };
    }
    if (size <= IMAGE_WARNING) return {};
    return {
      warning: `Image size (${readable}) is quite large. Consider resizing or compressing.`,
    };
  });

/**
 * Has no upper limit; a video is invalid only when its size can't be determined.
 */
export const validateVideoSize = (file: SizedFile): FileValidationResult =>
  judgeSize(file, (size, readable) =>
    size > FILE_SIZE_LIMITS.VIDEO_WARNING
      ? { warning: `Video size (${readable}) is large. The upload may take several minutes.` }
      : {},
  );

export function validateImageDimensions(width: number, height: number): FileValidationResult {
  const { MIN_WIDTH, MIN_HEIGHT, MAX_WIDTH, MAX_HEIGHT } = DIMENSION_LIMITS;
  const subject = `Image dimensions (${width}x${height})`;
  // Tested first, so 90x9000 is called too small though it is also too high. Both bounds are
  // inclusive: 100x8192 passes.
  if (width < MIN_WIDTH || height < MIN_HEIGHT) {
    return unsized(`${subject} are too small. Minimum: ${MIN_WIDTH}x${MIN_HEIGHT}`);
  }
  if (width > MAX_WIDTH || height > MAX_HEIGHT) {
    return unsized(`${subject} exceed maximum (${MAX_WIDTH}x${MAX_HEIGHT})`);
  }
  return unsized();
}
