import { useEffect, useState } from 'react';
import { Keyboard, KeyboardAvoidingView, type KeyboardAvoidingViewProps, Platform } from 'react-native';

/** Keeps what it holds clear of the keyboard. */
export function AboveKeyboard({ enabled = true, ...view }: Omit<KeyboardAvoidingViewProps, 'behavior'>) {
  const [hasClosed, setHasClosed] = useState(false);
  useEffect(() => {
    // Android reports a closed keyboard as one as high as the system's bars, which would leave a blank strip.
    if (Platform.OS !== 'android') return;
    const listeners = [
      Keyboard.addListener('keyboardDidShow', () => setHasClosed(false)),
      Keyboard.addListener('keyboardDidHide', () => setHasClosed(true)),
    ];
    return () => listeners.forEach(listener => listener.remove());
  }, []);
  return <KeyboardAvoidingView {...view} behavior="padding" enabled={enabled && !hasClosed} />;
}
