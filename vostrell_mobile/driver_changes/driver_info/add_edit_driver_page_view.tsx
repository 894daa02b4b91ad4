/*
 * Collects a driver's data over two pages, or three in California, and saves them with a single
 * SaveDriver event. The personal entries wait in this component's state. The license entries are
 * either saved at once or, in California, wait there too until the employment page is done. After
 * a save that needs no choice of address, the changed state decides which step opens next.
 */
import { Activity, useEffect, useState } from 'react';
import { useBloc, useBlocState } from '../../../base/bloc_react';
import { useShownStep } from '../../../base/navigator';
import { leadTo } from '../../../platform/accessibility/screen_reader';
import { Heading } from '../../../vostrell_ui/text/text';
import { useHiddenFromRecording } from '../../common/hidden_from_recording';
import { Reports } from '../../common/reports';
import { useSend } from '../../common/use_send';
import { isCalifornia } from '../../policy_changes/pending_change';
import type { Person } from '../../services/policies/person';
import { DriverBloc, SaveDriver } from '../driver_bloc';
import { headingOf } from '../driver_change';
import { DriverRequest } from '../driver_models';
import { afterSaving } from '../navigation/next_step';
import { reportTopic } from '../navigation/page_names';
import { steps } from '../navigation/steps';
import { AddEditDriverEmploymentInfo } from './employment_info';
import { AddEditDriverLicenseInfo } from './license_info';
import { AddEditDriverPersonalInfo } from './personal_info';

type Step = 'Personal info' | 'License info' | 'CA employment info';

/** The three pages that take a driver's data. Each keeps its entries while another shows; the last one saves them all. */
export function AddEditDriverPageView() {
  const bloc = useBloc(DriverBloc);
  const send = useSend(bloc);
  const { change } = useBlocState(bloc);
  const { driverFlowName } = change;
  const [step, setStep] = useState<Step>('Personal info');
  // False until the first turn of a page and true from then on, so the screen reader is led to the
  // heading after a turn but not when the pages first open.
  const [hasTurned, setHasTurned] = useState(false);
  const [personal, setPersonal] = useState<{ person?: Person; unevenMaritalStatus?: string }>({});
  const [license, setLicense] = useState(new DriverRequest({}));
  const { person, unevenMaritalStatus } = personal;
  useShownStep(step);
  // The pages with personal and license data are kept out of recordings; the employment page is
  // not.
  useHiddenFromRecording(step !== 'CA employment info');
  // Reports the first page, which is shown without goTo. The later turns, including those back to
  // it, are reported there.
  useEffect(() => reportTopic(driverFlowName, 'Personal info'), [driverFlowName]);

  const goTo = (next: Step, parameters?: Record<string, unknown>) => {
    setHasTurned(true);
    reportTopic(driverFlowName, next, parameters);
    setStep(next);
  };

  /** Gives the addresses to choose from where the employer's keeps the driver from being saved. */
  const save = async (request: DriverRequest, address?: string) => {
    // Here the two halves meet: the license request, with employment data in California, gets the
    // person from the first page.
    const event = new SaveDriver(request.copyWith({ person }), { unevenMaritalStatus, address });
    const outcome = await send(event);
    // Candidates mean that the driver is not saved yet. They go back to the employment page, which
    // asks the customer and may then save again.
    if (outcome.candidates) return outcome.candidates;
    steps.open(afterSaving(outcome.change), bloc);
  };

  const takeLicense = (request: DriverRequest, relationtoPNI: string | undefined) => {
    // Without the employment page there is no address to check, so this save cannot come back with
    // candidates.
    if (isCalifornia(change)) {
      setLicense(request);
      goTo('CA employment info', { relationtoPNI });
    } else {
      // The request is passed on directly, since `license` still holds the empty one in this
      // branch.
      void save(request);
      Reports.fireAnalyticsEvent('Capture - relationtoPNI', { parameters: { relationtoPNI } });
    }
  };

  const heading = <Heading ref={hasTurned ? leadTo : undefined} text={headingOf(change)} />;
  const modeOf = (page: Step) => (page === step ? 'visible' : 'hidden');
  return (
    <>
      <Activity mode={modeOf('Personal info')}>
        <AddEditDriverPersonalInfo
          heading={heading}
          onDone={({ maritalStatus, ...entered }) => {
            // maritalStatus is taken out of the entries because it is just reported; the person
            // and the uneven status are what the save needs.
            setPersonal(entered);
            goTo('License info', { maritalStatus });
          }}
        />
      </Activity>
      <Activity mode={modeOf('License info')}>
        <AddEditDriverLicenseInfo
          heading={heading}
          dateOfBirth={person?.dateOfBirth}
          onPrevious={() => goTo('Personal info')}
          onDone={takeLicense}
        />
      </Activity>
      {isCalifornia(change) && (
        <Activity mode={modeOf('CA employment info')}>
          <AddEditDriverEmploymentInfo
            heading={heading}
            onPrevious={() => goTo('License info')}
            onSave={(employmentInformation, address) => save(license.copyWith({ employmentInformation }), address)}
          />
        </Activity>
      )}
    </>
  );
}
