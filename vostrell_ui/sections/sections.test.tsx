/*
 * Checks, by the texts on the screen, that an accordion keeps a closing body until its slide ends
 * and that a summary drops rows with nothing to show.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Copy } from '../text/text';
import { AppExpansionTile, useAccordion } from './expansion_tile';
import { SummaryRows } from './summary_rows';

function Sections() {
  const section = useAccordion('Drivers');
  return ['Drivers', 'Vehicles'].map(name => (
    <AppExpansionTile key={name} title={<Copy text={name} />} {...section(name)}>
      <Copy text={`All ${name}`} />
    </AppExpansionTile>
  ));
}
/**
 * The texts that match, in the order in which they are rendered.
 */
const shown = (pattern: RegExp) => screen.queryAllByText(pattern).map(text => text.props.children);

test('a section that opens closes the other, whose body stays until it has slid shut', async () => {
  jest.useFakeTimers();
  await render(<Sections />);
  expect(shown(/^All/)).toEqual(['All Drivers']);

  await fireEvent.press(screen.getByRole('button', { name: 'Vehicles', expanded: false }));
  // Both bodies are there, as the slide has not yet run to its end.
  expect(shown(/^All/)).toEqual(['All Drivers', 'All Vehicles']);
  // Longer than the 200 ms that a slide takes.
  await act(() => jest.advanceTimersByTime(300));
  expect(shown(/^All/)).toEqual(['All Vehicles']);

  // Pressing the open section closes it, and no other takes its place.
  await fireEvent.press(screen.getByRole('button', { name: 'Vehicles', expanded: true }));
  await act(() => jest.advanceTimersByTime(300));
  expect(shown(/^All/)).toEqual([]);
  jest.useRealTimers();
});

test('a summary leaves out rows without a value, unless they say what shows instead', async () => {
  await render(
    <SummaryRows
      rows={[
        { label: 'Cause', value: 'Hail' },
        { label: 'Owner', value: '' },
        false,
        { label: 'Parked', value: undefined, otherwise: 'N/A' },
      ]}
    />,
  );
  expect(shown(/./)).toEqual(['Cause', 'Hail', 'Parked', 'N/A']);
});
