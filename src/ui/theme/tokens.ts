/** One text style each: family, size and line height in points. */
const face = (fontFamily: string) => (fontSize: number, lineHeight: number) => ({
  fontFamily,
  fontSize,
  lineHeight,
});
const bold = face('Satoshi-Bold');
const medium = face('Satoshi-Medium');
const regular = face('Satoshi-Regular');
const logo = face('DMSerifDisplay');

const typography = {
  title1: bold(28, 32),
  title2: bold(24, 28),
  title3: bold(20, 28),
  title4: bold(18, 24),
  title5: bold(16, 22),
  title6: bold(14, 20),
  title7: bold(12, 18),
  subtitle1: medium(20, 24),
  subtitle2: medium(18, 24),
  subtitle3: medium(16, 22),
  subtitle4: medium(14, 20),
  subtitle5: medium(12, 18),
  display1: bold(64, 86),
  display2: bold(56, 76),
  display4: bold(40, 54),
  display5: bold(32, 40),
  body1: regular(20, 24),
  body2: regular(18, 24),
  body3: regular(16, 22),
  body4: regular(14, 20),
  body5: regular(12, 18),
  number1: face('Inter')(20, 24),
  logo1: logo(64, 86),
  logo2: logo(48, 64),
  logo3: logo(42, 55),
  logo4: logo(36, 49),
  logo5: logo(18, 24),
};

const themeColors = {
  primary: '#FF5A57',
  primary_dark: '#1D4ED8',
  background: '#FFFFFF',
  surface: '#f8fafc',
  text: '#222222',
  textSecondary: '#717171',
  border: '#EBEBEB',
  error: '#C13515',
  error_light: '#fee2e2',
  success: '#4CAF50',
  warning: '#FFC107',
  info: '#2196F3',
  primary_1: '#FF5059',
  primary_2: '#DF75E4',
  error_2: '#C13515',
  shade_1: '#FFFFFF',
  shade_2: '#222222',
  shade_3: '#22222205',
  shade_4: '#22222230',
  shade_5: '#FFCCD8',
  shade_6: '#F7F7FC',
  neutral_1: '#F7F7F7',
  neutral_2: '#EBEBEB',
  neutral_3: '#DDDDDD',
  neutral_4: '#D3D3D3',
  neutral_5: '#C2C2C2',
  neutral_6: '#BBBBBB',
  neutral_7: '#717171',
  neutral_8: '#5E5E5E',
  flavor: {
    umami: '#FF6B35',
    sweet: '#FF9F0A',
    aromatics: '#34C759',
    spice: '#FF3B30',
    acidity: '#FFD60A',
    richness: '#A2845E',
  },
  flavorBg: {
    umami: '#FFEDE6',
    sweet: '#FFF3E1',
    aromatics: '#E6F8EB',
    spice: '#FFE7E6',
    acidity: '#FFFAE1',
    richness: '#F3F0EB',
  },
};

const shadow = (elevation: number, shadowOpacity: number, shadowRadius: number) => ({
  shadowColor: '#00000066',
  shadowOffset: { width: 0, height: 4 },
  elevation,
  shadowOpacity,
  shadowRadius,
});

/** What the screens draw with. It never changes while the app runs. */
export const mainTheme = {
  typography,
  textVariants: { title2: bold(20, 28), subtitle3: medium(14, 20) },
  colors: themeColors,
  gradients: { primary: ['#FF5059', '#DF75E4'] as const },
  shadows: { container: shadow(6, 0.17, 8), containerLight: shadow(5, 0.09, 6) },
};

export type Theme = typeof mainTheme;
export type ThemeColors = Theme['colors'];

export const lightTheme: Theme = mainTheme;
/** The app has no dark colours. */
export const darkTheme: Theme = mainTheme;

/**
 * The static palette. `primary_1` and `shade_5` differ from the theme's colours of the same names:
 * the app lives with two reds.
 */
export const colors = {
  shade_1: '#FFFFFF',
  shade_1_transparent: 'rgba(255, 255, 255, 0)',
  shade_2: '#222222',
  shade_3: '#22222205',
  shade_4: '#22222230',
  shade_5: '#F6D7DF',
  shade_9: '#F7F7FC',
  neutral_1: '#F7F7F7',
  neutral_2: '#EBEBEB',
  neutral_3: '#DDDDDD',
  neutral_4: '#D3D3D3',
  neutral_5: '#C2C2C2',
  neutral_6: '#BBBBBB',
  neutral_7: '#717171',
  neutral_8: '#5E5E5E',
  primary_1: '#FF5A57',
  primary_vanto: '#FF5059',
  error_1: '#FEF8F6',
  error_2: '#C13515',
  dot_1: '#EF8B21',
  dot_2: '#4ABD5B',
  dot_3: '#EDEA3A',
};

export const LinearGradientColors = ['rgba(255, 80, 89, 1)', 'rgba(223, 117, 228, 1)'] as const;
export const VANTO_COLORS = ['rgba(224, 117, 227, 1)', 'rgba(255, 80, 89, 1)'] as const;
export const RADIAL_GRADIENT_COLOR = ['rgba(206, 206, 206, 1)', 'rgba(255, 255, 255, 1)'] as const;
