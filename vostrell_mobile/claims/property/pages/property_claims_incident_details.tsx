/*
 * Collects the cause, description, place and follow-up answers of an incident and puts them into
 * the bloc as one `IncidentDetails`. The form works with plain texts, and the chosen cause decides
 * which further groups of questions are drawn. On Continue the texts are looked up again in the
 * bloc's lists of incidents. Nothing is sent to the service from here: the details travel with the
 * next save or submission.
 */
import { useBloc, useBlocState } from '../../../../base/bloc_react';
import { VLYesNo } from '../../../../vostrell_ui/choices/yes_no';
import { useFieldValue, useVLForm } from '../../../../vostrell_ui/forms/form';
import type { VLFormState } from '../../../../vostrell_ui/forms/form_state';
import { Label } from '../../../../vostrell_ui/forms/label';
import { VLTextInput } from '../../../../vostrell_ui/forms/text_input';
import { DropdownPicker } from '../../../../vostrell_ui/pickers/app_picker';
import { Copy } from '../../../../vostrell_ui/text/text';
import { VLColors } from '../../../../vostrell_ui/theme/colors';
import { GeolocationBloc } from '../../../common/places/geolocation_bloc';
import { GeolocationTextField } from '../../../common/places/geolocation_text_field';
import { useSend } from '../../../common/use_send';
import { Validators } from '../../../common/validators';
import { claimLocationFromText, homeAddressText } from '../../models/claim_location';
import type { Incident } from '../../models/claim_types';
import { LongTextInput } from '../../wizard/long_text_input';
import { YesNoQuestion } from '../../wizard/yes_no_question';
import type { IncidentDetails } from '../property_claim_answers';
import { PropertyClaimsBloc, SetIncidentDetails } from '../property_claims_bloc';
import { asksForPolice, waterSource, waterSourcesFor } from '../questions';
import { steps } from '../steps';
import { PropertyClaimPage, leaveUnsavedClaim } from './property_claim_page';

/** The form holds cause and source by their descriptions, and the location as a text. */
interface Entries extends Omit<IncidentDetails, 'incidentCause' | 'incidentCauseFromWater' | 'claimLocation'> {
  cause: string;
  source?: string;
  location: string;
}
type Form = VLFormState<Entries>;

/**
 * Turns a picked description back into its incident. The early return matters, because searching
 * for undefined would match an incident that has no description. If two incidents share a
 * description, the first one wins.
 */
const described = (incidents: readonly Incident[], text?: string) =>
  text === undefined ? undefined : incidents.find(({ description }) => description === text);

export function PropertyClaimsIncidentDetails() {
  const bloc = useBloc(PropertyClaimsBloc);
  const send = useSend(bloc);
  const { incidentCauses, incidentCausesWater, claim, incident } = useBlocState(bloc);
  const geolocation = useBloc(GeolocationBloc);
  const form = useVLForm<Entries>({ forgetsHidden: true });
  // The rules for the follow-up questions take a whole incident, so the text from the form is
  // resolved on each render and not just on Continue.
  const chosenCause = described(incidentCauses, useFieldValue('cause', form));
  const waterSources = waterSourcesFor(chosenCause, incidentCausesWater);
  const home = claim?.insuredHomeAddress;

  // Serves both Cancel and Back, so stepping back goes through the same handling as giving up the
  // claim.
  const leave = () => leaveUnsavedClaim(bloc, 'Cancel');
  // Only the three fields that `Entries` defines anew are converted here. The rest pass through
  // `answers` under their own names, so a form field must be named exactly like its counterpart in
  // `IncidentDetails`.
  const store = async ({ cause, source, location, ...answers }: Entries) => {
    // The placemark is read from the geolocation bloc at the moment of Continue. `saved` is the
    // location from an earlier pass through this page, if there was one.
    const knownPlaces = { home, place: geolocation.state.placemark, saved: incident.claimLocation };
    // The source is looked up in the full water list, because the picker was given entries without
    // their `secondaryDescription`. With no source chosen, `described` gets undefined and the
    // water cause stays absent.
    const details = new SetIncidentDetails({
      ...answers,
      incidentCause: described(incidentCauses, cause),
      incidentCauseFromWater: described(incidentCausesWater, source),
      claimLocation: claimLocationFromText(location, knownPlaces),
    });
    // The bloc answers this event by changing its state alone, without a request, so there is no
    // wait to show a spinner for. The bloc may also drop earlier answers about damage and repairs,
    // depending on the cause.
    await send(details, { spinner: false });
    steps.open('/propertyClaimContactInformation', bloc);
  };
  return (
    <PropertyClaimPage
      pageTitle="Incident details"
      progress={20}
      onCancel={leave}
      onBack={leave}
      form={form}
      onContinue={store}
    >
      <Label
        labelText="What caused the incident or damage?"
        helperText="If you're not sure or more than one applies, select one that best describes the cause of damage."
      >
        <IncidentPicker
          {...form.field('cause')}
          incidents={incidentCauses}
          onChanged={() => form.setFieldValue('source', undefined)}
        />
      </Label>
      <Label
        labelText="Describe what happened."
        helperText="Describe what happened in 3-5 sentences. We'll follow up later if we need more details."
      >
        <LongTextInput {...form.field('describeWhatHappened')} isRequired minLines={6} />
      </Label>
      {waterSources && <WaterQuestions form={form} sources={waterSources} />}
      {asksForPolice(chosenCause) && <PoliceQuestions form={form} />}
      <GeolocationTextField
        {...form.field('location')}
        labelText="Where did the incident happen?"
        hintText="Street, City, State and Zip"
        showCurrentLocation
        homeAddress={homeAddressText(home)}
        showDontKnow
      />
    </PropertyClaimPage>
  );
}

/**
 * The follow-up hangs on the chosen description, not on a key: picking the text in
 * `waterSource.roof` brings up the roof question. The `waterSource` texts must therefore match the
 * descriptions in the list, or the follow-up will not appear.
 */
function WaterQuestions({ form, sources }: { form: Form; sources: readonly Incident[] }) {
  const source = useFieldValue('source', form);
  // The question is whether the water is off, so "no" means that it still runs. An unanswered
  // question is not "no", and the advice stays hidden until the customer has said so.
  const isWaterRunning = useFieldValue('isTheWaterTurnedOff', form) === 'no';
  const advice = 'If you are able, turn off the water main or call a plumber for immediate assistance.';
  return (
    <>
      <Label
        labelText="Select the primary source of the water damage."
        helperText="If you have multiple sources of water damage, please provide those details in the description box below."
      >
        <IncidentPicker {...form.field('source')} incidents={sources.map(one => one.without('secondaryDescription'))} />
      </Label>
      {source === waterSource.plumbing && (
        <Label labelText="Is the water turned off?">
          <VLYesNo {...form.field('isTheWaterTurnedOff')} />
          {isWaterRunning && <Copy text={advice} color={VLColors.neutralCool10} style={{ marginTop: 20 }} />}
        </Label>
      )}
      {source === waterSource.roof && <YesNoQuestion {...form.field('isTheRoofDamaged')} text="Is the roof damaged?" />}
      {source === waterSource.other && (
        <Label helperText="Please try to list the source. You can type “Unknown” if you don’t know.">
          <LongTextInput
            {...form.field('otherWaterDamage')}
            semanticLabel="Other source"
            minLines={3}
            maxLength={250}
          />
        </Label>
      )}
    </>
  );
}

/**
 * Shared by both police fields so that their limits stay the same. Neither field passes
 * `isRequired`.
 */
const optionalLine = { maxLength: 100, validator: Validators.description };

function PoliceQuestions({ form }: { form: Form }) {
  // The department and report number are drawn only after a "yes". With "no", or before any
  // answer, they are left out.
  const wereNotified = useFieldValue('isPoliceOrFireDepartmentsNotified', form) === 'yes';
  return (
    <>
      <YesNoQuestion
        {...form.field('isPoliceOrFireDepartmentsNotified')}
        text="Were the police or fire departments notified?"
      />
      {wereNotified && (
        <>
          <Label labelText="Police/fire department">
            <VLTextInput {...form.field('policeDepartment')} {...optionalLine} />
          </Label>
          <Label labelText="Police/fire report number">
            <VLTextInput {...form.field('policeReportNumber')} {...optionalLine} />
          </Label>
        </>
      )}
    </>
  );
}

interface IncidentPickerProps {
  name: string;
  incidents: readonly Incident[];
  /**
   * The cause picker uses this to clear `source`, which belongs to the previous cause. Without it,
   * a source picked under one water cause could remain after a switch to another.
   */
  onChanged?(): void;
}

/**
 * Each option's value is the description itself, the same text that `described` later searches
 * for, so the two must stay in step. `name`, `onChanged` and whatever else the form's field
 * supplies are handed on to the dropdown through `field`.
 */
const IncidentPicker = ({ incidents, ...field }: IncidentPickerProps) => (
  <DropdownPicker
    {...field}
    isRequired
    title="Cause of incident or damage"
    hintText="Please select"
    options={incidents.map(({ description = '', secondaryDescription }) => ({
      value: description,
      child: (
        <>
          <Copy text={description} />
          {!!secondaryDescription && <Copy text={secondaryDescription} fontSize={13} color={VLColors.neutralCool10} />}
        </>
      ),
    }))}
  />
);
