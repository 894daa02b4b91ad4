import { fireEvent, render, screen } from '@testing-library/react-native';
import { useAccessibleNavigation } from '../../../platform/accessibility/accessible_navigation';
import { drawingSize, frontView, rearView } from './car_drawings';
import { DamageSelector } from './damage_selector';
import { PanelShape } from './panel_shape';

jest.mock('../../../platform/accessibility/accessible_navigation');

test('a shape follows its curves, not the points that pull them', () => {
  const arch = new PanelShape('M0 0 L100 0 Q50 100 0 0 Z');
  const points = [45, 55, -1].map(y => ({ x: 50, y }));
  expect(points.map(point => arch.contains(point))).toEqual([true, false, false]);
});

test.each([frontView, rearView])('$name: no panels overlap, and each has room for a finger', ({ panels }) => {
  const shapes = panels.map(([, path]) => new PanelShape(path));
  const areas = shapes.map(() => 0);
  const inTwoPanels = [];
  for (let x = 0.3; x < drawingSize.width; x++) {
    for (let y = 0.4; y < drawingSize.height; y++) {
      const hit = shapes.filter(shape => shape.contains({ x, y }));
      if (hit.length === 1) areas[shapes.indexOf(hit[0])]++;
      if (hit.length > 1) inTwoPanels.push({ x, y });
    }
  }
  expect(inTwoPanels).toEqual([]);
  expect(Math.min(...areas)).toBeGreaterThan(24 * 24);
});

test('a screen reader gets the panels as a list', () => {
  jest.mocked(useAccessibleNavigation).mockReturnValue(true);
  const onToggle = jest.fn();
  render(<DamageSelector drawing={frontView} marked={['HOOD']} onToggle={onToggle} />);
  expect(screen.getAllByRole('checkbox')).toHaveLength(9);
  expect(screen.getByRole('checkbox', { name: /Hood/ })).toBeChecked();
  fireEvent.press(screen.getByRole('checkbox', { name: /Front Left Bumper/ }));
  expect(onToggle).toHaveBeenCalledWith('FRONT_LEFT_BUMPER');
});
