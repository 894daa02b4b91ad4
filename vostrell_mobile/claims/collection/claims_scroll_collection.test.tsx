/** @jest-environment node */
import { act, screen } from '@testing-library/react-native';
import { appHolders } from '../../../base/bloc_react';
import { ContextBloc, SwitchContext } from '../../common/collections/context_bloc';
import { sandbox } from '../../services/test_sandbox';
import { openPage, see } from '../../testing/open_page';
import { ClaimsBloc, RetrieveCustomerClaims } from '../claims_bloc';
import { ClaimsScrollCollection } from './claims_scroll_collection';

const open = () =>
  openPage(
    { name: 'claims', screen: 'Claims', build: () => <ClaimsScrollCollection roadsideButton={null} /> },
    { userName: 'ullahale' },
  );

/**
 * Sets the answer first, then sends the event to the app's shared bloc, the one the open page
 * listens to. The act lets the page redraw before the test looks.
 */
async function load(data: object[]) {
  sandbox.answer('/claims', { body: { data } });
  await act(() => appHolders.find(ClaimsBloc).submit(new RetrieveCustomerClaims('48120103')));
}

test('before the first load, a customer who can file no claim is told so', async () => {
  await open();
  await see('You have no current claims!');
});

test('a company starts no claim here, and has the checklist only beside claims', async () => {
  await open();
  await act(() => appHolders.find(ContextBloc).submit(new SwitchContext('commercial')));
  await load([]);
  await see('Looking for a commercial claim?');
  // The glass button does not match, as its label reads "Start a glass" before the line break.
  expect(screen.queryByText(/Start a claim|Accident Checklist/)).toBeNull();

  // One claim is enough to bring the checklist. This one has no number, so its tile shows N/A.
  await load([{ type: 'BOAT' }]);
  await see('Accident Checklist');
  await see('N/A');
});
