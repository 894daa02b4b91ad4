import { Pressable, ScrollView, StyleSheet, type TextStyle, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { showOverlay } from '../../../base/overlay';
import { allowKeyboardScroll } from '../../../platform/accessibility/keyboard_scroll';
import { readFirst } from '../../../platform/accessibility/screen_reader';
import { GlyphCircle } from '../../../vostrell_ui/choices/glyph_circle';
import type { IconName } from '../../../vostrell_ui/icons';
import { VLText } from '../../../vostrell_ui/text/text';
import { VLColors } from '../../../vostrell_ui/theme/colors';
import { launchURL } from '../../common/links';
import { settings } from '../../settings';

/** Opens the privacy policy over the whole screen. */
export function showPrivacy() {
  const close = showOverlay(<Privacy onClose={() => void close()} />, { at: 'full', backCloses: true });
}

function Privacy({ onClose }: { onClose(): void }) {
  const { top, bottom } = useSafeAreaInsets();
  return (
    <View role="dialog" aria-modal aria-label="Privacy policy" style={styles.sheet}>
      <ScrollView
        ref={allowKeyboardScroll}
        contentContainerStyle={[styles.text, { paddingTop: top + 20, paddingBottom: bottom + 160 }]}
      >
        <VLText {...readFirst} style={styles.policy}>
          {styledSpans(settings.privacyPolicy).map(({ text, style }, index) => (
            <VLText key={index} style={style}>
              {text}
            </VLText>
          ))}
        </VLText>
      </ScrollView>
      <View style={[styles.buttons, { bottom: bottom + 20 }]}>
        <RoundButton icon="download" label="Open on our website" onPressed={() => launchURL(settings.web.privacy)} />
        <RoundButton icon="close" label="Close" onPressed={onClose} />
      </View>
    </View>
  );
}

const RoundButton = ({ icon, label, onPressed }: { icon: IconName; label: string; onPressed(): void }) => (
  <Pressable role="button" aria-label={label} onPress={onPressed} style={styles.shadow}>
    <GlyphCircle icon={icon} color={VLColors.blueDark} borderColor={VLColors.white} fill={VLColors.white} size={56} />
  </Pressable>
);

interface Span {
  text: string;
  style?: TextStyle;
}

/** What stands between two asterisks is bold, and has the size that may follow the first: "*{fontSize:18}Title*". */
export const styledSpans = (markup: string): Span[] =>
  markup.split('*').map((part, index) => {
    if (index % 2 === 0) return { text: part };
    const [, size, text] = /^(?:\{fontSize:(\d+)\})?(.*)$/s.exec(part)!;
    return { text, style: { fontWeight: '700', ...(size && { fontSize: Number(size) }) } };
  });

const styles = StyleSheet.create({
  sheet: { flex: 1, backgroundColor: VLColors.blueDark },
  text: { paddingHorizontal: 20 },
  policy: { color: VLColors.white, fontSize: 14, lineHeight: 21 },
  buttons: { position: 'absolute', right: 20, gap: 15 },
  shadow: { borderRadius: 28, boxShadow: '0 2px 8px #0006' },
});
