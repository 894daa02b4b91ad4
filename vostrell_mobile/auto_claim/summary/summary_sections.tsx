import { useBloc } from '../../../base/bloc_react';
import { joined } from '../../../base/joined';
import { showAlert } from '../../../vostrell_ui/dialogs/platform_alert_dialog';
import { useAccordion } from '../../../vostrell_ui/sections/expansion_tile';
import { type SummaryRow, SummaryRows } from '../../../vostrell_ui/sections/summary_rows';
import { ClaimSummaryAccordion, SummaryBox } from '../../claims/wizard/claim_summary_accordion';
import { AutoClaimBloc } from '../auto_claim_bloc';
import { type OtherParties, RemoveOtherParty } from '../auto_claim_events';
import type { AutoClaimState } from '../auto_claim_state';
import { steps } from '../steps';
import { useAutoClaim } from '../wizard/auto_claim_page';
import { reportsOf } from '../wizard/reports';
import { contactRows, dateTimeRows, incidentRows, otherVehicleRows, propertyRows, vehicleRows } from './summary_rows';

interface Section {
  /** That of another party is the identifier of its entry. */
  key: string;
  title: string;
  rows: SummaryRow[];
  note?: string;
  onEdit?(): void;
  onRemove?(): void;
}

const ownSections = ({ autoClaimData: claim, autoClaimFnol: policy }: AutoClaimState): Section[] => [
  {
    key: 'DATE_TIME',
    title: 'Date & time',
    rows: dateTimeRows(claim),
    note: 'If the time or date is incorrect, your claims associate can change it when they follow up with you.',
  },
  {
    key: 'INCIDENT',
    title: 'Incident details',
    rows: incidentRows(claim),
    onEdit: () => steps.open('/autoClaimIncidentDetails'),
  },
  {
    key: 'CONTACT',
    title: 'Contact details',
    rows: contactRows(claim),
    onEdit: () => steps.open('/autoClaimContactDetails'),
  },
  {
    key: 'VEHICLE',
    title: joined(': ', 'Your vehicle', claim.vehicle && policy.nameOf(claim.vehicle)),
    rows: vehicleRows(claim),
    onEdit: () => steps.open('/autoClaimYourVehicle'),
  },
];

const otherParties = {
  vehicleCollision: {
    title: 'Other vehicle',
    rowsOf: otherVehicleRows,
    step: '/autoClaimOtherVehiclesRoute',
    noun: 'vehicle',
    removal: 'claimsAutoSummaryRemoveOtherVehicle',
  },
  fixedObjectCollision: {
    title: 'Property damage',
    rowsOf: propertyRows,
    step: '/autoClaimPropertyDamage',
    noun: 'property',
    removal: 'claimsAutoSummaryRemovePropertyDamage',
  },
} as const;

const report = reportsOf(steps.screenOf('/autoClaimSummary'));

/** All that the claim says, one topic open at a time. */
export function SummarySections({ initiallyOpen }: { initiallyOpen?: string }) {
  const bloc = useBloc(AutoClaimBloc);
  const state = useAutoClaim();
  const expansionOf = useAccordion(initiallyOpen);

  const sectionsOf = (parties: OtherParties): Section[] => {
    const { title, rowsOf, step, noun, removal } = otherParties[parties];
    const remove = async (entryId?: string) => {
      const message = `Are you sure you want to remove this ${noun} from your claim?`;
      if (!(await showAlert({ message, cancelText: 'No', confirmText: 'Yes' }))) return;
      report(removal);
      bloc.add(new RemoveOtherParty(parties, entryId));
    };
    return (state.autoClaimData[parties] ?? []).map(entry => ({
      key: entry.entryId!,
      title: joined(': ', title, entry.vehicle?.description),
      rows: rowsOf(entry),
      onEdit: () => steps.open(step, entry.entryId),
      onRemove: () => remove(entry.entryId),
    }));
  };

  const sections = [...ownSections(state), ...sectionsOf('vehicleCollision'), ...sectionsOf('fixedObjectCollision')];
  return (
    <SummaryBox>
      {sections.map(({ key, rows, ...section }) => (
        <ClaimSummaryAccordion key={key} {...section} {...expansionOf(key)}>
          <SummaryRows rows={rows} labelShare={0.42} />
        </ClaimSummaryAccordion>
      ))}
    </SummaryBox>
  );
}
