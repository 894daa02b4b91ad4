/*
 * Checks that `showSuccess` gives true when its time runs out and false when `closeOverlays` comes
 * first.
 */
import { closeOverlays } from '../../base/overlay';
import { showSuccess } from './confirmation_modal';

test('the sign of success tells whether it still stood, so that nothing follows it after sign-out', async () => {
  expect(await showSuccess({ seconds: 0 })).toBe(true);
  const stood = showSuccess({ seconds: 0 });
  closeOverlays();
  expect(await stood).toBe(false);
});
