import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import type { ReactTestInstance } from 'react-test-renderer';
import { colorAlong, lerp } from './blend';
import { DotsIndicator } from './dots_indicator';
import { PageController } from './page_controller';

const [active, inactive] = ['#007D8A', '#BFDFE2'];
const colors = () =>
  screen
    .getAllByRole('button')
    .map(slot => StyleSheet.flatten((slot.children[0] as ReactTestInstance).props.style).backgroundColor);

test('the highlight slides from dot to dot', () => {
  const controller = new PageController(2);
  const onDotTap = jest.fn();
  render(
    <DotsIndicator
      pageController={controller}
      dotCount={4}
      activeColor={active}
      inactiveColor={inactive}
      onDotTap={onDotTap}
    />,
  );
  expect(colors()).toEqual([inactive, inactive, active, inactive].map(color => `${color}FF`));
  act(() => controller.moved(2.5));
  const between = lerp(inactive, active, 0.684);
  expect(colors()).toEqual([`${inactive}FF`, `${inactive}FF`, between, between]);
  fireEvent.press(screen.getByRole('button', { name: 'go to page 1' }));
  expect(onDotTap).toHaveBeenCalledWith(0);
});

test('colours blend, whatever part of them is transparent', () => {
  expect(lerp('#BFDFE2', '#007D8A', 0)).toBe('#BFDFE2FF');
  expect(lerp('#FFFFFF3D', '#FFFFFF', 0.5)).toBe('#FFFFFF9E');
  expect(['#000000', '#100000', '#200000'].map((_, i, row) => colorAlong(row, i + 0.5))).toEqual([
    '#080000FF',
    '#180000FF',
    '#200000FF',
  ]);
});
