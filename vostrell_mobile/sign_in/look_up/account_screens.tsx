import { type ReactElement, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useBloc } from '../../../base/bloc_react';
import { navigator } from '../../../base/navigator';
import { showAlert } from '../../../vostrell_ui/dialogs/platform_alert_dialog';
import { digitsOnly, zipCodeTextFormatter } from '../../../vostrell_ui/formatters';
import { useVLForm } from '../../../vostrell_ui/forms/form';
import type { VLFormState } from '../../../vostrell_ui/forms/form_state';
import { Label } from '../../../vostrell_ui/forms/label';
import { VLObscureInput } from '../../../vostrell_ui/forms/obscure_input';
import { VLTextInput } from '../../../vostrell_ui/forms/text_input';
import { PlatformTabBar } from '../../../vostrell_ui/frame/platform_tab_bar';
import { BodyText, Heading } from '../../../vostrell_ui/text/text';
import { useSecretField } from '../../common/fields/secret_fields';
import { launchURL } from '../../common/links';
import { logAnalyticsEvent } from '../../common/reports';
import { useSend } from '../../common/use_send';
import { Validators } from '../../common/validators';
import { settings } from '../../settings';
import { type AccountScreensArguments, agreementNumberPage } from '../auth_flow';
import { FlowPage } from '../flow_page';
import { wasRefused } from '../refusal';
import { openChallenge } from './challenge_field';
import { openFoundAccount } from './found_account';
import {
  CorporateInquiry,
  InquiryBloc,
  MultiplePersonInquiryMatches,
  NoPersonalMatchFound,
  PersonalInquiry,
  RetrievedCorpInquiry,
  RetrievedPersonalInquiry,
} from './inquiry_bloc';

/** Begins the look-up of a customer who registers or has forgotten how to log in. */
export function AccountScreens({ type: flow }: AccountScreensArguments) {
  const [tab, setTab] = useState(0);
  const forms = [useVLForm<Entries>(), useVLForm<Entries>(), useVLForm<Entries>()];
  const send = useSend(useBloc(InquiryBloc));

  const lookUp: LookUp = async event => {
    const outcome = await send(event, {
      async showFailure(failure) {
        if ((await showAlert(failure)) && wasRefused(failure)) navigator.pop();
      },
    });
    if (outcome instanceof RetrievedPersonalInquiry || outcome instanceof RetrievedCorpInquiry) {
      const isCorporate = outcome instanceof RetrievedCorpInquiry;
      logAnalyticsEvent(`${isCorporate ? 'Trust-estate-corp' : 'Personal'} information accepted`);
      await openFoundAccount(outcome.response, { flow, isCorporate, isFirstPage: true });
    }
    if (outcome instanceof MultiplePersonInquiryMatches) openChallenge(flow, outcome);
    if (outcome instanceof NoPersonalMatchFound) void navigator.push(agreementNumberPage(flow));
  };

  const { Fields, onContinue } = kinds[tab];
  return (
    <FlowPage
      flow={flow}
      form={forms[tab]}
      onContinue={entries => onContinue(lookUp, entries)}
      header={
        <View style={styles.tabs}>
          <PlatformTabBar tabs={kinds.map(({ caption }) => caption)} selectedIndex={tab} onChanged={setTab} />
        </View>
      }
    >
      <Fields form={forms[tab]} />
    </FlowPage>
  );
}

type Entries = Record<'firstName' | 'lastName' | 'zipCode' | 'orgName' | 'taxId' | 'agreementNumber', string>;
type LookUp = (event: PersonalInquiry | CorporateInquiry) => Promise<void>;
type FieldsProps = { form: VLFormState<Entries> };

interface AccountKind {
  caption: string;
  Fields(props: FieldsProps): ReactElement;
  onContinue(lookUp: LookUp, entries: Entries): void;
}

const kinds: readonly AccountKind[] = [
  {
    caption: 'Personal \nAccount',
    Fields: ({ form }) => (
      <>
        <Label labelText="First Name">
          <VLTextInput {...form.field('firstName')} isRequired autocorrect={false} autoComplete="given-name" />
        </Label>
        <Label labelText="Last Name">
          <VLTextInput {...form.field('lastName')} isRequired autocorrect={false} autoComplete="family-name" />
        </Label>
        <Label labelText="ZIP Code">
          <VLTextInput
            {...form.field('zipCode')}
            isRequired
            validator={Validators.zip}
            inputFormatters={zipCodeTextFormatter}
            keyboardType="number-pad"
            autoComplete="postal-code"
          />
        </Label>
      </>
    ),
    onContinue: (lookUp, { firstName, lastName, zipCode }) => lookUp(new PersonalInquiry(firstName, lastName, zipCode)),
  },
  {
    caption: 'Commercial \nAccount',
    Fields: () => (
      <>
        <Heading text="You're leaving the app" />
        <BodyText
          text={`Continue to ${settings.web.name} to sign up for online access to your commercial account. When you’re done, log back into the app to access your accounts.`}
        />
      </>
    ),
    async onContinue() {
      logAnalyticsEvent('Selects Commercial Account, redirects to web');
      await launchURL(settings.web.registerCommercial);
    },
  },
  {
    caption: 'Trust, Estate \nor Corporation',
    Fields: OrganizationFields,
    onContinue: (lookUp, { orgName, taxId, agreementNumber }) =>
      lookUp(new CorporateInquiry(orgName, taxId, agreementNumber)),
  },
];

function OrganizationFields({ form }: FieldsProps) {
  const taxId = useSecretField({ shown: true });
  return (
    <>
      <Label labelText="Trust or Corporation Name">
        <VLTextInput {...form.field('orgName')} autocorrect={false} autoComplete="organization" />
      </Label>
      <Label labelText="Tax ID Number">
        <VLObscureInput
          {...form.field('taxId')}
          isRequired
          obscured={false}
          hintText="12-3456789"
          inputFormatters={[digitsOnly]}
          keyboardType="number-pad"
          {...taxId}
        />
      </Label>
      <Label
        labelText="Account / Policy / Contract Number"
        bottomHelperText="Member of a group retirement plan? Enter your case number, including the dash (ex. 123-12345)"
      >
        <VLTextInput
          {...form.field('agreementNumber')}
          isRequired
          autocorrect={false}
          hintText="Number as on most recent statement"
          style={{ fontSize: 17 }} // the whole hint fits the width of a phone
        />
      </Label>
    </>
  );
}

const styles = StyleSheet.create({ tabs: { paddingTop: 8, paddingHorizontal: 20 } });
