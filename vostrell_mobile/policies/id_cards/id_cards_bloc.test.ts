import { Failure, type Loadable } from '../../../base/bloc';
import { appHolders } from '../../../base/bloc_react';
import { stateAfter } from '../../../base/testing/state_after';
import { preferences } from '../../../platform/storage/preferences';
import { AuthBloc, UserLoggedIn } from '../../services/auth_bloc';
import { ApiProvider } from '../../services/client/api_provider';
import { MobileException } from '../../services/client/exceptions';
import { Identity } from '../../services/identity/identity';
import { User } from '../../services/identity/user';
import { IdCard } from '../../services/policies/id_card';
import { IssuePolicyChangeResponse } from '../../services/policies/issue_policy_change_response';
import { VehiclesCovered } from '../../services/vehicles/vehicles_covered';
import {
  GetTemporaryIdCard,
  IdCardsBloc,
  LoadIdCards,
  RemoveIdCardFromOfflineStorage,
  SaveIdCardToOfflineStorage,
} from './id_cards_bloc';
import { LoadSavedIdCards, OfflineIdCardsBloc, RemoveOfflineCardFromStorage } from './offline_id_cards_bloc';

const listKey = 'savedIDCardsTitleList';
const card = (title: string, policyNumber: string, encodedImage = 'AAAA') =>
  IdCard.fromJson({ title, policyNumber, encodedImage, effectiveDate: '1', expirationDate: '2' });
const [civic, rex] = [card('Civic', 'A1'), card('Rex', 'P1')];
const saved = ({ data = [] }: Loadable<readonly IdCard[]>) =>
  data.map(({ title, policyNumber, encodedImage, savedOffline }) => [title, policyNumber, encodedImage, savedOffline]);

beforeEach(async () => {
  for (const key of (await preferences.read<readonly string[]>(listKey)) ?? []) await preferences.write(key, undefined);
  await preferences.write(listKey, undefined);
});

test('a saved card stays on the device, in the form that it always had', async () => {
  const state = await stateAfter(new IdCardsBloc(), new LoadIdCards([civic, rex]), new SaveIdCardToOfflineStorage(rex));
  expect(saved(state)).toEqual([
    ['Civic', 'A1', 'AAAA', false],
    ['Rex', 'P1', 'AAAA', true],
  ]);
  expect(await preferences.read(listKey)).toEqual(['Rex12']);
  expect(JSON.parse((await preferences.read('Rex12'))!)).toEqual({
    policyType: 'Auto',
    title: 'Rex',
    encodedImage: 'AAAA',
    savedOffline: false,
    effectiveDate: '1',
    expirationDate: '2',
    policyNumber: 'P1',
  });
  expect(saved(await stateAfter(new OfflineIdCardsBloc(), new LoadSavedIdCards()))).toEqual([
    ['Rex', 'P1', 'AAAA', true],
  ]);
});

test('a card that was issued anew shows, and takes the place of the saved one, but not of another policy’s', async () => {
  await stateAfter(new IdCardsBloc(), new SaveIdCardToOfflineStorage(civic));
  const [renewed, sameTitle] = [card('Civic', 'A1', 'CCCC'), card('Civic', 'A2', 'BBBB')];
  const online = new IdCardsBloc();
  expect(saved(await stateAfter(online, new LoadIdCards([renewed, sameTitle])))).toEqual([
    ['Civic', 'A1', 'CCCC', true],
    ['Civic', 'A2', 'BBBB', false],
  ]);
  await stateAfter(online, new SaveIdCardToOfflineStorage(sameTitle));
  expect(await preferences.read(listKey)).toEqual(['Civic12', 'Civic12A2']);
  const offline = new OfflineIdCardsBloc();
  expect(saved(await stateAfter(offline, new LoadSavedIdCards()))).toEqual([
    ['Civic', 'A1', 'CCCC', true],
    ['Civic', 'A2', 'BBBB', true],
  ]);
  expect(saved(await stateAfter(offline, new RemoveOfflineCardFromStorage(renewed)))).toEqual([
    ['Civic', 'A2', 'BBBB', true],
  ]);
  expect(saved(await stateAfter(offline, new RemoveOfflineCardFromStorage(sameTitle)))).toEqual([]);
  expect(await preferences.read('Civic12A2')).toBeUndefined();
});

test('a card that comes without its picture leaves the saved one as it is', async () => {
  await stateAfter(new IdCardsBloc(), new SaveIdCardToOfflineStorage(civic));
  const kept = [['Civic', 'A1', 'AAAA', true]];
  expect(saved(await stateAfter(new IdCardsBloc(), new LoadIdCards([card('Civic', 'A1', '')])))).toEqual(kept);
  expect(saved(await stateAfter(new OfflineIdCardsBloc(), new LoadSavedIdCards()))).toEqual(kept);
});

test.each([
  ['neither picture', '', ''],
  ['one picture', '', 'BBBB'],
])('two like vehicles’ cards that come with %s leave the saved card alone', async (_, ...pictures) => {
  await stateAfter(new IdCardsBloc(), new SaveIdCardToOfflineStorage(civic));
  const cards = pictures.map(picture => card('Civic', 'A1', picture));
  const asSent = pictures.map(picture => ['Civic', 'A1', picture, false]);
  const online = new IdCardsBloc();
  expect(saved(await stateAfter(online, new LoadIdCards(cards)))).toEqual(asSent);
  await stateAfter(online, new SaveIdCardToOfflineStorage(cards[0]));
  expect(saved(await stateAfter(online, new RemoveIdCardFromOfflineStorage(cards[0])))).toEqual(asSent);
  expect(saved(await stateAfter(new OfflineIdCardsBloc(), new LoadSavedIdCards()))).toEqual([
    ['Civic', 'A1', 'AAAA', true],
  ]);
});

test.each([
  ['both are saved and one is', 'AAAA BBBB', 'AAAA CCCC', [true, true], 'AAAA CCCC'],
  ['both are saved and both are', 'AAAA BBBB', 'CCCC DDDD', [true, true], 'CCCC DDDD'],
  ['one is saved and both are, nobody knows whose it was', 'AAAA', 'CCCC DDDD', [false, false], 'AAAA'],
])('of two like vehicles’ cards %s issued anew', async (_, before, issued, isSaved, kept) => {
  const cards = (pictures: string) => pictures.split(' ').map(picture => card('Civic', 'A1', picture));
  await stateAfter(new IdCardsBloc(), ...cards(before).map(each => new SaveIdCardToOfflineStorage(each)));
  const shown = saved(await stateAfter(new IdCardsBloc(), new LoadIdCards(cards(issued))));
  expect(shown.map(([, , picture]) => picture).join(' ')).toBe(issued);
  expect(shown.map(([, , , isKept]) => isKept)).toEqual(isSaved);
  const offline = saved(await stateAfter(new OfflineIdCardsBloc(), new LoadSavedIdCards()));
  expect(offline.map(([, , picture]) => picture).join(' ')).toBe(kept);
});

test('of two like vehicles on one policy, each card is saved and removed by itself', async () => {
  const twin = card('Civic', 'A1', 'BBBB');
  const state = await stateAfter(
    new IdCardsBloc(),
    new LoadIdCards([civic, twin]),
    new SaveIdCardToOfflineStorage(twin),
  );
  expect(saved(state)).toEqual([
    ['Civic', 'A1', 'AAAA', false],
    ['Civic', 'A1', 'BBBB', true],
  ]);
  const more = [civic, card('Civic', 'A1', 'CCCC')].map(other => new SaveIdCardToOfflineStorage(other));
  await stateAfter(new IdCardsBloc(), ...more);
  expect(saved(await stateAfter(new OfflineIdCardsBloc(), new RemoveOfflineCardFromStorage(civic)))).toEqual([
    ['Civic', 'A1', 'BBBB', true],
    ['Civic', 'A1', 'CCCC', true],
  ]);
});

test('saving twice lists a card once, and a damaged one hides no other', async () => {
  const bloc = new IdCardsBloc();
  await stateAfter(bloc, new LoadIdCards([civic, rex]), new SaveIdCardToOfflineStorage(rex));
  await stateAfter(bloc, new SaveIdCardToOfflineStorage(rex), new SaveIdCardToOfflineStorage(civic));
  expect(await preferences.read(listKey)).toEqual(['Rex12', 'Civic12']);
  await preferences.write('Rex12', '{"title":');
  expect(saved(await stateAfter(bloc, new LoadIdCards([rex, civic])))).toEqual([
    ['Rex', 'P1', 'AAAA', false],
    ['Civic', 'A1', 'AAAA', true],
  ]);
  const removed = await stateAfter(bloc, new RemoveIdCardFromOfflineStorage(civic));
  expect(saved(removed).map(([, , , isSaved]) => isSaved)).toEqual([false, false]);
});

test('a card that could not be written is not reported as saved', async () => {
  const bloc = new IdCardsBloc();
  jest.spyOn(bloc as never, 'onError').mockReturnValue(undefined as never);
  await stateAfter(bloc, new LoadIdCards([civic]));
  jest.spyOn(preferences, 'write').mockRejectedValueOnce(new Error('full'));
  expect(await bloc.submit(new SaveIdCardToOfflineStorage(civic))).toBeInstanceOf(Failure);
  expect(saved(bloc.state)).toEqual([['Civic', 'A1', 'AAAA', false]]);
});

test('a temporary card replaces the last one at once, also when none comes', async () => {
  const post = jest.spyOn(ApiProvider, 'post').mockResolvedValue({ idCards: [{ title: 'Civic' }] });
  const change = new IssuePolicyChangeResponse({ policyNumber: 'A1', issuingCompany: '99' });
  const vehicle = new VehiclesCovered({ fullMake: 'Honda', model: 'Civic', year: '2020' });
  const get = new GetTemporaryIdCard(vehicle, change);
  appHolders.provide([[AuthBloc, () => new AuthBloc()]]);
  const signInAs = (user: object) =>
    stateAfter(appHolders.find(AuthBloc), new UserLoggedIn(new Identity({ user: new User(user) })));

  const bloc = new IdCardsBloc();
  await signInAs({ firstName: 'Ann', lastName: 'Lee' });
  expect((await stateAfter(bloc, get)).data).toMatchObject([{ isTemporary: true, policyNumber: 'A1' }]);
  expect(post.mock.lastCall![0].body).toMatchObject({
    fullName: 'Ann Lee',
    isDigital: false,
    naicCode: '99',
    startDate: null,
    policyType: 'Auto',
    vehicleList: [{ fullMake: 'Honda', year: '2020', displayName: null }],
  });

  post.mockRejectedValue(new MobileException(500, {}));
  jest.spyOn(bloc as never, 'onError').mockReturnValue(undefined as never);
  const states: Loadable<readonly IdCard[]>[] = [];
  bloc.changes.subscribe(state => states.push(state));
  await signInAs({ lastName: 'Lee' });
  await stateAfter(bloc, get);
  expect(states).toEqual([{}, { hasFailed: true }]);
  expect(post.mock.lastCall![0].body).toMatchObject({ fullName: 'Lee' });
});
