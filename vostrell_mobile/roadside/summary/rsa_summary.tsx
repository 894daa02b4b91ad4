/*
 * Shows the roadside request collected so far as collapsible sections and submits it. The rows are
 * derived from the state of the RsaBloc on each render, so the page keeps no copy of the answers.
 * Editing goes back to an earlier page with that same bloc, while submitting sends an event
 * through it and then opens the confirmation.
 */
import { useState } from 'react';
import { useBloc, useBlocState } from '../../../base/bloc_react';
import { navigator } from '../../../base/navigator';
import { SummaryRows } from '../../../vostrell_ui/sections/summary_rows';
import { Copy } from '../../../vostrell_ui/text/text';
import { ClaimSummaryAccordion, SummaryBox } from '../../claims/wizard/claim_summary_accordion';
import { useSend } from '../../common/use_send';
import { RsaBloc, SubmitRequest } from '../rsa_bloc';
import { RsaPage } from '../rsa_page';
import { steps } from '../steps';
import { type Section, summarySections } from './summary_sections';

export function RsaSummary() {
  const rsa = useBloc(RsaBloc);
  const request = useBlocState(rsa);
  const send = useSend(rsa);

  // The confirmation waits for the send to resolve; a rejection would skip it.
  const submit = async () => {
    await send(new SubmitRequest());
    steps.open('/rsaConfirmation');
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
  const rsa = useBloc(RsaBloc);
  // The prop only seeds the state, so a later render does not reopen a section that the customer
  // closed. Each section keeps its own state, and opening one leaves the others as they are.
  const [isOpen, setOpen] = useState(startsOpen);
  return (
    <ClaimSummaryAccordion
      title={title}
      isExpanded={isOpen}
      onExpansionChanged={setOpen}
      onEdit={() => navigator.backTo(steps.pageOf(editOn, rsa))}
    >
      <SummaryRows rows={rows} />
    </ClaimSummaryAccordion>
  );
}
