import { type ReactNode, createContext, useContext } from 'react';
import { VLColors } from './colors';

/** The colours of a page; each of the app's three sections has its own. */
export interface Theme {
  primary: string;
  accent: string;
  secondary: string;
  secondaryVariant: string;
  /** The light primary. */
  surface: string;
  background: string;
  text: string;
  hint: string;
  icon: string;
  cursor: string;
  error: string;
  isDark: boolean;
}

/** Policy, account, quote and sign-in pages are blue, billing pages green, claims pages teal. */
const sections = {
  [VLColors.blue]: {
    accent: VLColors.tealAccent,
    secondary: VLColors.blue75,
    secondaryVariant: VLColors.blue50,
    surface: VLColors.blue25,
  },
  [VLColors.green]: {
    accent: VLColors.greenAccent,
    secondary: VLColors.green75,
    secondaryVariant: VLColors.green50,
    surface: VLColors.green25,
  },
  [VLColors.teal]: {
    accent: VLColors.blueMutedAccent,
    secondary: VLColors.teal75,
    secondaryVariant: VLColors.teal50,
    surface: VLColors.teal25,
  },
};

export const buildTheme = (primary: string): Theme => ({
  ...(sections[primary] ?? sections[VLColors.blue]),
  primary,
  background: VLColors.white,
  text: VLColors.black,
  hint: VLColors.accessibleGray,
  icon: primary,
  cursor: primary,
  error: VLColors.redAccent,
  isDark: false,
});

const vostrellTheme = buildTheme(VLColors.blue);

/** For the sign-in and onboarding pages, which stand on pictures. */
export const vostrellDarkTheme: Theme = {
  ...vostrellTheme,
  text: VLColors.white,
  hint: VLColors.white,
  icon: VLColors.white,
  cursor: VLColors.white,
  error: '#FFD166', // red cannot be read on blue
  isDark: true,
};

const ThemeContext = createContext(vostrellTheme);

export const useTheme = () => useContext(ThemeContext);

export const ThemeProvider = ({ theme, children }: { theme: Theme; children: ReactNode }) => (
  <ThemeContext value={theme}>{children}</ThemeContext>
);
