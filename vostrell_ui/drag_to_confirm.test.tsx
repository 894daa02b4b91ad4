/*
 * Tests the drag control by sending it the raw events of fingers, assistive technology and layout.
 * `show` renders it, `layOut` gives it a width, and `touch` and `drag` play the gestures, while
 * `onConfirm` records each confirmation. The cases cover the end of the track, several fingers,
 * resetting, the disabled state, the swipe back and the plain button for screen readers.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { AccessibilityInfo, Button } from 'react-native';
import { AppNavigator, useBackGuard } from '../base/navigator';
import { VLDragButton } from './drag_to_confirm';

const onConfirm = jest.fn((_reset: () => void) => {});
/**
 * Calls the `reset` handed over by the latest confirmation, so there must have been one since the
 * mock was last cleared.
 */
const resetIt = () => act(async () => onConfirm.mock.lastCall![0]());
/**
 * Matches the end of the name only, so it finds both the track, "Drag to Pay, Submit payment", and
 * the plain button.
 */
const control = () => screen.getByRole('button', { name: /Submit payment$/ });

const show = async ({ disabled = false } = {}) => {
  render(<VLDragButton dragText="Drag to Pay" buttonText="Submit payment" disabled={disabled} onConfirm={onConfirm} />);
  // Lets promises that are already pending settle, such as the question whether a screen reader is
  // on.
  await act(async () => {});
};

/** Of fingers at these places, by their identifiers. The event itself tells of the first one. */
const touch = (name: 'Grant' | 'Move' | 'End', places: Record<number, number>) => {
  // Places are relative to 50, so a control that took `pageX` itself for the distance would fail:
  // place 240 is sent as 290. Number keys are listed in ascending order, so the lowest identifier
  // comes first.
  const changedTouches = Object.entries(places).map(([id, place]) => ({ identifier: Number(id), pageX: 50 + place }));
  return act(async () =>
    fireEvent(control(), `responder${name}`, { nativeEvent: { ...changedTouches[0], changedTouches } }),
  );
};
/** On a track 300 wide the knob travels 240. */
const layOut = () => act(async () => fireEvent(control(), 'layout', { nativeEvent: { layout: { width: 300 } } }));

async function drag(...places: number[]) {
  // Needed before any move, because the control ignores moves while its track has no length.
  await layOut();
  await touch('Grant', { 0: 0 });
  for (const place of places) await touch('Move', { 0: place });
  await touch('End', { 0: 0 });
}

afterEach(() => {
  jest.restoreAllMocks();
  onConfirm.mockClear();
});

test('confirms at the end of the track, and once until it is reset', async () => {
  await show();
  // One short of the 240 that the knob can travel.
  await drag(120, 239);
  expect(onConfirm).not.toHaveBeenCalled();
  // 240 confirms. The move to 260, the next drag and the accessibility action must then add
  // nothing until the reset.
  await drag(120, 240, 260);
  await drag(240);
  await act(async () => fireEvent(control(), 'accessibilityAction', { nativeEvent: { actionName: 'activate' } }));
  expect(onConfirm).toHaveBeenCalledTimes(1);
  await resetIt();
  await drag(240);
  expect(onConfirm).toHaveBeenCalledTimes(2);
});

test('one drag confirms once, also when it is reset under the finger', async () => {
  // Resets at once, while the finger is still down. The moves to 245 and 250 would confirm again
  // if the control did not let go of the finger on confirming.
  onConfirm.mockImplementationOnce(reset => reset());
  await show();
  await drag(240, 245, 250);
  expect(onConfirm).toHaveBeenCalledTimes(1);
});

test('only the finger that began the drag moves the knob', async () => {
  await show();
  await layOut();
  await touch('Grant', { 1: 0 });
  await touch('Move', { 2: 250 });
  // Finger 0 is first in the list and past the end, but finger 1 began the drag and is only at 10.
  await touch('Move', { 0: 250, 1: 10 });
  await touch('End', { 1: 10 });
  await touch('Move', { 2: 250 });
  await touch('Move', { 1: 250 }); // the next finger gets the number of the one that left
  expect(onConfirm).not.toHaveBeenCalled();

  await touch('Grant', { 1: 0 });
  // Another finger that lifts must not end the drag, so finger 1 can still finish it in the next
  // move.
  await touch('End', { 2: 250 });
  await touch('Move', { 0: 10, 1: 250 });
  expect(onConfirm).toHaveBeenCalledTimes(1);
});

test.each(['accessibilityTap', 'accessibilityAction'])('a switch or a voice confirms by %s', async event => {
  await show();
  expect(control()).toHaveAccessibleName(/^Drag to Pay/);
  await act(async () => fireEvent(control(), event, { nativeEvent: { actionName: 'activate' } }));
  expect(onConfirm).toHaveBeenCalledTimes(1);
});

test('a disabled one ignores every way to confirm', async () => {
  await show({ disabled: true });
  await drag(240);
  // This way passes by the touch handling, so the check for `disabled` in the confirming itself
  // has to stop it.
  await act(async () => fireEvent(control(), 'accessibilityAction', { nativeEvent: { actionName: 'activate' } }));
  expect(onConfirm).not.toHaveBeenCalled();
});

test("the iPhone's swipe back is off as long as the control or a guard stands on the page", async () => {
  function Guard() {
    useBackGuard(() => true);
    return null;
  }
  // `gone` counts the presses: at 0 guard and control are there, at 1 only the control, at 2
  // neither.
  function Leaving() {
    const [gone, setGone] = useState(0);
    return (
      <>
        {gone < 1 && <Guard />}
        {gone < 2 && <VLDragButton dragText="Drag to Pay" buttonText="Submit payment" />}
        <Button title="Next" onPress={() => setGone(gone + 1)} />
      </>
    );
  }
  const first = { name: '/pay', screen: 'Pay', build: () => <Leaving /> };
  render(<AppNavigator first={first} frame={({ children }) => children} observers={[]} />);
  const swipeIsOff = () => screen.UNSAFE_queryAllByProps({ gestureEnabled: false }).length > 0;
  const next = () => act(async () => fireEvent.press(screen.getByText('Next')));

  // With the guard gone the control alone must still hold the swipe off, so one leaving must not
  // release it for the other.
  await next();
  expect(swipeIsOff()).toBe(true);
  await next();
  expect(swipeIsOff()).toBe(false);
});

test('with a screen reader it is a plain button that confirms once as well', async () => {
  jest.spyOn(AccessibilityInfo, 'isScreenReaderEnabled').mockResolvedValue(true);
  await show();
  // The missing drag text shows that the plain button has taken the place of the track.
  expect(screen.queryByText('Drag to Pay')).toBeNull();
  const press = () => act(async () => fireEvent.press(control()));
  await press();
  await press();
  expect(onConfirm).toHaveBeenCalledTimes(1);
  await resetIt();
  await press();
  expect(onConfirm).toHaveBeenCalledTimes(2);
});
