import { appHolders } from '../../base/bloc_react';
import { navigator, page } from '../../base/navigator';
import { Argument, type RouteOf } from '../../base/routes';
import { AutoClaimBloc } from './auto_claim_bloc';
import { SummaryPageViewedEvent } from './auto_claim_events';

export const summaryScreen = 'Claims Auto FNOL _ Summary';
export const successScreen = 'Claims Auto FNOL _ Success';

const pages = {
  'IncidentDetails-Page': () => new Argument('/autoClaimIncidentDetails', 'Claims Auto FNOL _ Incident details'),
  'ContactDetails-Page': () => new Argument('/autoClaimContactDetails', 'Claims Auto FNOL _ Contact info'),
  'VehicleDetails-Page': () => new Argument('/autoClaimYourVehicle', 'Claims Auto FNOL _ Vehicle 1'),
  'VehicleDamage-Page': () => new Argument('/autoClaimVehiclesDamage', '/autoClaimVehiclesDamage'),
  'OtherVehicle-Page': (entryId?: string) =>
    new Argument('/autoClaimOtherVehiclesRoute', 'Claims Auto FNOL _ Other vehicle', entryId),
  'PropertyDamage-Page': (entryId?: string) =>
    new Argument('/autoClaimPropertyDamage', 'Claims Auto FNOL _ Property', entryId),
  'Summary-Page': (sectionToExpand?: string) => new Argument('/autoClaimSummary', summaryScreen, sectionToExpand),
  'Success-Page': () => new Argument('/autoClaimSuccessRoute', successScreen),
};
type Pages = typeof pages;

export const AutoClaimFlow = {
  /** The way on always opens a new page, so that Back leads to the step before. */
  goToPage<Key extends keyof Pages>(pageKey: Key, ...payload: Parameters<Pages[Key]>) {
    if (pageKey === 'Summary-Page') appHolders.find(AutoClaimBloc).add(new SummaryPageViewedEvent());
    const argumentFor: (payload?: string) => Argument<RouteOf<'claims'>> = pages[pageKey];
    void navigator.push(page('claims', argumentFor(payload[0])));
  },
};
