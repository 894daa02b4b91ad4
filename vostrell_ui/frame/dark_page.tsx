import type { ReactNode } from 'react';
import { StatusBar } from 'react-native';
import { ThemeProvider, vostrellDarkTheme } from '../theme/theme';

/** For a page on a dark ground: its letters are light, and so are those of the phone's own bar above it. */
export const DarkPage = ({ children }: { children: ReactNode }) => (
  <ThemeProvider theme={vostrellDarkTheme}>
    <StatusBar barStyle="light-content" />
    {children}
  </ThemeProvider>
);
