import { renderHook } from '@testing-library/react-native';
import { sessionRecording } from '../../platform/outside_services/session_recording';
import { useHiddenFromRecording } from './hidden_from_recording';

test('the screen is shown again when the last one that hides it is gone', () => {
  const occlude = jest.spyOn(sessionRecording, 'occludeSensitiveScreen').mockImplementation();
  const field = renderHook(({ hasFocus }: { hasFocus: boolean }) => useHiddenFromRecording(hasFocus), {
    initialProps: { hasFocus: false },
  });
  expect(occlude).not.toHaveBeenCalled();
  const page = renderHook(() => useHiddenFromRecording());
  field.rerender({ hasFocus: true });
  page.unmount();
  expect(occlude.mock.calls).toEqual([[true]]);
  field.rerender({ hasFocus: false });
  expect(occlude.mock.calls).toEqual([[true], [false]]);
});
