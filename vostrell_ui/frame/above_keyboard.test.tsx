/*
 * Plays Android's keyboard events by hand and checks the padding they leave at the foot of the
 * view.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { DeviceEventEmitter, Platform } from 'react-native';
import { AboveKeyboard } from './above_keyboard';

const keyboard = (event: string, screenY: number) =>
  act(async () => void DeviceEventEmitter.emit(event, { endCoordinates: { screenY } }));

test('on Android the room for the keyboard comes and goes with it, each time', async () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  render(<AboveKeyboard />);
  await act(async () =>
    fireEvent(screen.root, 'layout', { persist() {}, nativeEvent: { layout: { y: 0, height: 800 } } }),
  );

  // The view ends at 800 and the keyboard begins at 500, which leaves 300 to make room for.
  await keyboard('keyboardDidShow', 500);
  expect(screen.root).toHaveStyle({ paddingBottom: 300 });
  // Taken literally, a top edge at 736 would leave a strip of 64.
  await keyboard('keyboardDidHide', 736);
  expect(screen.root).toHaveStyle({ paddingBottom: 0 });
  // Opening again must bring the room back: 800 - 520 = 280.
  await keyboard('keyboardDidShow', 520);
  expect(screen.root).toHaveStyle({ paddingBottom: 280 });
});
