import { fireEvent, render, screen } from '@testing-library/react-native';
import { Image } from 'react-native';
import { IdCard } from '../../services/policies/id_card';
import { StackedIdCardsList } from './stacked_id_cards_list';

jest.spyOn(Image, 'getSize').mockImplementation();

test('the cards of two like vehicles on one policy open one at a time', () => {
  const twins = ['one', 'other'].map(
    encodedImage => new IdCard({ title: '2019 Ford Ranger', policyNumber: 'A1', encodedImage }),
  );
  render(
    <StackedIdCardsList idCards={twins} isOnline={false} onStar={() => {}}>
      {null}
    </StackedIdCardsList>,
  );
  fireEvent(screen.root, 'layout', { nativeEvent: { layout: { height: 700 } } });

  fireEvent.press(screen.getAllByRole('button', { name: /Ranger/ })[1]);
  expect(screen.getAllByLabelText(/^ID card/).map(({ props }) => props.source.uri)).toEqual([
    'data:image/png;base64,other',
  ]);
});
