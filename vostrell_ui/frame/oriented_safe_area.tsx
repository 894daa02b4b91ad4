import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

/** Keeps a page clear of a notch at its side, by the same space on both sides so that it stays centred. */
export function VLOrientedSafeArea({ color, children }: { color: string; children: ReactNode }) {
  const { left, right } = useSafeAreaInsets();
  return <View style={{ flex: 1, backgroundColor: color, paddingHorizontal: Math.max(left, right) }}>{children}</View>;
}
