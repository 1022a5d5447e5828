export { getColorHexWithOpacity } from './getColorHexWithOpacity';
export { ThemeContext, ThemeProvider } from './ThemeProvider';
export {
  colors,
  darkTheme,
  LinearGradientColors,
  lightTheme,
  mainTheme,
  RADIAL_GRADIENT_COLOR,
  type Theme,
  type ThemeColors,
  VANTO_COLORS,
} from './tokens';
