import { renderHook } from '@testing-library/react-native';
import { remoteConfig } from '../../platform/outside_services/remote_config';
import { sessionRecording } from '../../platform/outside_services/session_recording';
import { useHiddenFromRecording } from './hidden_from_recording';
import { refreshRemoteSettings } from './remote_setting';
import { startSessionRecording } from './start_recording';

test('a secret that shows before the remote configuration has come is hidden before the first picture', async () => {
  let [isRecording, isHidden] = [false, false];
  const pictures: string[] = [];
  jest
    .spyOn(sessionRecording, 'occludeSensitiveScreen')
    .mockImplementation(hide => void (isHidden = isRecording && hide));
  jest.spyOn(sessionRecording, 'start').mockImplementation(() => {
    isRecording = true;
    queueMicrotask(() => pictures.push(isHidden ? 'hidden' : 'the secret'));
  });
  jest.spyOn(remoteConfig, 'getString').mockReturnValue('{"allowed":true}');
  let arrive = () => {};
  jest.spyOn(remoteConfig, 'refresh').mockReturnValue(new Promise(resolve => (arrive = resolve)));

  void refreshRemoteSettings(0);
  const started = startSessionRecording();
  renderHook(() => useHiddenFromRecording());
  await new Promise(resolve => setTimeout(resolve));
  expect(isRecording).toBe(false);
  arrive();
  await started;
  expect(pictures).toEqual(['hidden']);
});
