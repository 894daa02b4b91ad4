import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { showOverlay } from '../../base/overlay';
import { Copy } from '../text/text';
import { VLColors } from '../theme/colors';
import { useTheme } from '../theme/theme';
import { hasAppleLook } from './adaptive_modal';

export interface SheetEntry {
  text: string;
  /** Gets the function that closes the sheet; until it is called the sheet stays. */
  onPressed(close: () => void): void;
}

/** Slides a list of entries over the page; "Cancel" is always the last. */
export function showActionSheet(entries: readonly SheetEntry[]) {
  const close = showOverlay(<ActionSheet entries={entries} close={() => void close()} />, {
    dismissible: true,
    at: 'bottom',
  });
}

function ActionSheet({ entries, close }: { entries: readonly SheetEntry[]; close(): void }) {
  const { bottom } = useSafeAreaInsets();
  return (
    <View role="menu" style={[look.sheet, { paddingBottom: bottom + 8 }]}>
      <ScrollView style={look.group}>
        {entries.map(({ text, onPressed }) => (
          <Row key={text} text={text} onPressed={() => onPressed(close)} />
        ))}
      </ScrollView>
      <View style={look.group}>
        <Row text="Cancel" onPressed={close} isLast />
      </View>
    </View>
  );
}

function Row({ text, onPressed, isLast = false }: { text: string; onPressed(): void; isLast?: boolean }) {
  const { primary } = useTheme();
  return (
    <Pressable
      role="menuitem"
      onPress={onPressed}
      style={({ pressed }) => [look.row, pressed && { backgroundColor: VLColors.neutralCool1 }]}
    >
      <Copy
        text={text}
        color={hasAppleLook ? primary : VLColors.black}
        fontWeight={hasAppleLook && isLast ? '600' : '400'}
        style={look.text}
      />
    </Pressable>
  );
}

const apple = StyleSheet.create({
  sheet: { maxHeight: '85%', paddingHorizontal: 8, gap: 8 },
  group: { flexGrow: 0, borderRadius: 14, backgroundColor: '#F7F7F7', overflow: 'hidden' },
  row: {
    minHeight: 56,
    padding: 12,
    justifyContent: 'center',
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: VLColors.neutralCool3,
  },
  text: { fontSize: 20, textAlign: 'center' },
});

const material: typeof apple = StyleSheet.create({
  sheet: {
    maxHeight: '85%',
    paddingTop: 8,
    borderTopLeftRadius: 12,
    borderTopRightRadius: 12,
    backgroundColor: VLColors.white,
  },
  group: { flexGrow: 0 },
  row: { minHeight: 52, paddingVertical: 12, paddingHorizontal: 24, justifyContent: 'center' },
  text: { fontSize: 16 },
}) as never;

const look = hasAppleLook ? apple : material;
