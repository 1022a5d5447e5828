import { createContext, type ReactNode, useEffect, useState } from 'react';
import { Appearance } from 'react-native';

import { darkTheme, lightTheme, mainTheme, type Theme } from './tokens';

type ThemeContextValue = Theme & { mode: 'light' | 'dark'; toggleTheme: () => void };

export const ThemeContext = createContext<ThemeContextValue>({
  ...mainTheme,
  mode: 'light',
  toggleTheme: () => {},
});

export function ThemeProvider({ children }: { children: ReactNode }) {
  const [mode, setMode] = useState<'light' | 'dark'>('light');
  const theme = mode === 'light' ? lightTheme : darkTheme;

  // Keyboard, pickers and alerts follow the app, not the phone. A browser has no such override.
  useEffect(() => Appearance.setColorScheme?.(mode), [mode]);

  const toggleTheme = () => setMode((now) => (now === 'light' ? 'dark' : 'light'));
  return <ThemeContext value={{ ...theme, mode, toggleTheme }}>{children}</ThemeContext>;
}
