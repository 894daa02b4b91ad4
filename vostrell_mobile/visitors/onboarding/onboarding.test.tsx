/*
 * Renders the walkthrough and scrolls it to fractions of a page to check which buttons each
 * position offers.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Dimensions, ScrollView } from 'react-native';
import { Onboarding } from './onboarding';

// Replaces the moving pictures with nothing, as only the buttons matter here.
jest.mock('../../../platform/screen/moving', () => ({ Moving: () => null }));

const { width } = Dimensions.get('window');
/**
 * Turns a page into an offset in points: with a width of 400, page 3.7 would be 1480.
 */
const swipeTo = (page: number) =>
  fireEvent.scroll(screen.UNSAFE_getAllByType(ScrollView)[0], {
    nativeEvent: { contentOffset: { x: page * width }, layoutMeasurement: { width } },
  });
const buttons = () => ['Skip', 'Continue', 'Finish'].filter(name => screen.queryByRole('button', { name }));

test('a second tap on the way to the last page does not finish the walkthrough', () => {
  render(<Onboarding />);
  expect(buttons()).toEqual(['Continue']); // accepts the notice on an iPhone
  fireEvent.press(screen.getByRole('button', { name: 'Continue' }));
  swipeTo(3);
  expect(buttons()).toEqual(['Skip', 'Continue']);
  // Past 3.01 "Skip" is gone, but 3.7 + 0.1 rounds down to 3, so the button is still "Continue".
  swipeTo(3.7);
  expect(buttons()).toEqual(['Continue']);
  // 3.999 + 0.1 rounds down to 4, the last page.
  swipeTo(3.999);
  expect(buttons()).toEqual(['Finish']);
});
