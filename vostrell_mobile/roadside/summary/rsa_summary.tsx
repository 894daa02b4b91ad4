import { useState } from 'react';
import { useBloc } from '../../../base/bloc_react';
import { showAlert } from '../../../vostrell_ui/dialogs/platform_alert_dialog';
import { SummaryRows } from '../../../vostrell_ui/sections/summary_rows';
import { Copy } from '../../../vostrell_ui/text/text';
import { ClaimSummaryAccordion, SummaryBox } from '../../claims/wizard/claim_summary_accordion';
import { mayHaveGoneThrough } from '../../common/may_have_gone_through';
import { useSend } from '../../common/use_send';
import { settings } from '../../settings';
import { RsaBloc, RsaOutcomeUnknownState, RsaSubmitEvent, RsaSuccessState } from '../rsa_bloc';
import { backToStep, openStep } from '../rsa_navigation';
import { RsaPage, useRsaRequest } from '../rsa_page';
import { type Section, summarySections } from './summary_sections';

const refused = 'There was a problem submitting the claim. Please try again later.';
const unconfirmed = mayHaveGoneThrough(
  'your request',
  `Before you send it again, please call ${settings.phone.claimsAndRoadside} to check whether help is on its way.`,
);

export function RSASummary() {
  const request = useRsaRequest();
  const send = useSend(useBloc(RsaBloc));

  const submit = async () => {
    const outcome = await send(new RsaSubmitEvent());
    if (outcome instanceof RsaSuccessState) openStep('/rsaConfirmation');
    else await showAlert({ message: outcome instanceof RsaOutcomeUnknownState ? unconfirmed : refused });
  };

  return (
    <RsaPage pageTitle="Summary" progress={100} continueText="Submit Request" onContinue={submit}>
      <Copy text="You're almost done. Please review the information below for accuracy and submit your roadside assistance request when ready." />
      <SummaryBox>
        {summarySections(request).map((section, index) => (
          <SummarySection key={section.title} {...section} startsOpen={index === 0} />
        ))}
      </SummaryBox>
      <Copy text="By submitting this claim, I authorize a third party service to provide the indicated roadside assistance on behalf of Vostrell." />
    </RsaPage>
  );
}

function SummarySection({ title, editOn, rows, startsOpen }: Section & { startsOpen: boolean }) {
  const [isOpen, setOpen] = useState(startsOpen);
  return (
    <ClaimSummaryAccordion
      title={title}
      isExpanded={isOpen}
      onExpansionChanged={setOpen}
      onEdit={() => backToStep(editOn)}
    >
      <SummaryRows rows={rows} />
    </ClaimSummaryAccordion>
  );
}
