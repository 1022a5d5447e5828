import { mainTheme } from '#/ui/theme';

export type ValidationState = 'valid' | 'invalid' | 'loading' | 'idle';

/** The border colour of a validated input. */
export const ValidationStateColors: Record<ValidationState, string> = {
  valid: mainTheme.colors.shade_2,
  invalid: mainTheme.colors.error_2,
  loading: mainTheme.colors.warning,
  idle: mainTheme.colors.shade_2,
};
