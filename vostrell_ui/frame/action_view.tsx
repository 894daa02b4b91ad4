import { type ReactNode, useState } from 'react';
import { type LayoutChangeEvent, StatusBar, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useCanGoBack } from '../../base/place_in_stack';
import { VLBackButton } from '../buttons/back_button';
import { Copy } from '../text/text';
import { VLColors } from '../theme/colors';
import { ThemeProvider, buildTheme, useTheme } from '../theme/theme';
import { AboveKeyboard } from './above_keyboard';

interface AppBarProps {
  pageTitle: string;
  /** A dark bar has the section's colour, a light one is white. */
  statusBarBrightness: 'dark' | 'light';
  /** How far a flow has come, in percent. Without it the bar shows no strip. */
  progress?: number;
  /** Stands in place of the arrow that leads back; null leaves the place empty. */
  leading?: ReactNode;
  /** What the page offers at the other end of the bar. */
  trailing?: ReactNode;
}

interface ActionViewProps extends AppBarProps {
  /** The colour of the section. */
  color: string;
  bottomBar?: ReactNode;
  /** Whether the body makes room for the keyboard. */
  resizeToAvoidBottomInset?: boolean;
  children: ReactNode;
}

/** The frame of a page. */
export const ActionView = ({
  color,
  bottomBar,
  resizeToAvoidBottomInset = true,
  children,
  ...bar
}: ActionViewProps) => (
  <ThemeProvider theme={buildTheme(color)}>
    <AboveKeyboard enabled={resizeToAvoidBottomInset} style={styles.page}>
      <VLAppBar {...bar} />
      <View style={styles.body}>{children}</View>
      {bottomBar ?? <SystemBarSpace />}
    </AboveKeyboard>
  </ThemeProvider>
);

/** Keeps a page without a bar at its foot clear of the phone's own. */
const SystemBarSpace = () => <View style={{ height: useSafeAreaInsets().bottom }} />;

function VLAppBar({ pageTitle, statusBarBrightness, progress, leading, trailing }: AppBarProps) {
  const { primary } = useTheme();
  const { top } = useSafeAreaInsets();
  const canGoBack = useCanGoBack();
  const isDark = statusBarBrightness === 'dark';
  const content = isDark ? VLColors.white : primary;
  const [sideWidth, setSideWidth] = useState(60);
  const makeRoom = ({ nativeEvent }: LayoutChangeEvent) =>
    setSideWidth(known => Math.max(known, nativeEvent.layout.width));
  return (
    <View style={{ paddingTop: top, backgroundColor: isDark ? primary : VLColors.white }}>
      <StatusBar barStyle={isDark ? 'light-content' : 'dark-content'} />
      <View style={styles.bar}>
        <View style={[styles.start, { minWidth: sideWidth }]}>
          <View onLayout={makeRoom}>
            {leading === undefined ? canGoBack && <VLBackButton color={content} /> : leading}
          </View>
        </View>
        <Copy
          text={pageTitle}
          color={content}
          fontSize={20}
          fontWeight="500"
          maxFontSizeMultiplier={1.2}
          style={styles.title}
          role="heading"
          aria-level={1}
        />
        <View style={[styles.end, { width: sideWidth }, !trailing && styles.lent]}>
          <View onLayout={makeRoom}>{trailing}</View>
        </View>
      </View>
      {progress !== undefined && (
        <View
          style={styles.track}
          role="progressbar"
          accessible
          aria-label="Progress"
          aria-valuemin={0}
          aria-valuemax={100}
          aria-valuenow={progress}
        >
          <View style={{ width: `${progress}%`, height: '100%', backgroundColor: primary }} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: VLColors.white },
  body: { flex: 1 },
  bar: { flexDirection: 'row', alignItems: 'center', minHeight: 51 },
  start: { alignItems: 'flex-start' },
  title: { flexGrow: 1, flexShrink: 1, textAlign: 'center', paddingVertical: 6 },
  end: { alignItems: 'flex-end' },
  /** A title that is too long to stand in the middle takes the free place beside it. */
  lent: { flexShrink: 1_000_000 },
  track: { height: 3, backgroundColor: VLColors.neutralCool2 },
});
