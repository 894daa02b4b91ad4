/*
 * Shows the collected answers section by section for a last check and submits the claim once the
 * customer completes the drag. The rows are derived from the bloc's state, and a section that has
 * `editOn` gets an edit action leading back to that page. The submission itself runs in the bloc,
 * while analytics events record the attempt and its outcome.
 */
import { useBloc, useBlocState } from '../../../../base/bloc_react';
import type { ResetDrag } from '../../../../vostrell_ui/frame/drag_bar';
import { useAccordion } from '../../../../vostrell_ui/sections/expansion_tile';
import { SummaryRows } from '../../../../vostrell_ui/sections/summary_rows';
import { Copy } from '../../../../vostrell_ui/text/text';
import { Reports } from '../../../common/reports';
import { useSend } from '../../../common/use_send';
import { goBackTo } from '../../../services/session';
import { ClaimSummaryAccordion, SummaryBox } from '../../wizard/claim_summary_accordion';
import { DragToSubmit } from '../../wizard/drag_to_submit';
import { PropertyClaimsBloc, SubmitPropertyClaim } from '../property_claims_bloc';
import { steps } from '../steps';
import { summarySections } from '../summary_sections';
import { PropertyClaimPage, leaveSavedClaim } from './property_claim_page';

export function PropertyClaimsSummary() {
  const bloc = useBloc(PropertyClaimsBloc);
  const send = useSend(bloc);
  const state = useBlocState(bloc);
  // Sections are told apart by their position in the list, so 0 stands for the first one.
  const section = useAccordion<number>(0);

  const report = (event: string) =>
    Reports.fireAnalyticsEvent(event, { parameters: { page: steps.screenOf('/propertyClaimSummary', bloc) } });
  // The click is reported before the request, so an attempt is counted whatever its outcome.
  const submit = async (resetDrag: ResetDrag) => {
    report('propertyClaimSummaryClickedSubmit');
    await send(new SubmitPropertyClaim(), {
      // Resets the drag control so that the customer can submit again; the bloc still holds the
      // answers. After a success it is not reset, as the next page opens.
      onFailure() {
        report('propertyClaimUnsuccessful');
        resetDrag();
      },
    });
    // From here on `send` must have resolved for a success. If it also resolved after a failure,
    // the success events and the success page would follow the failure report.
    report('propertyClaimSuccessful');
    Reports.fireUxcamEvent('claim_submission_success', { parameters: { type: 'property' } });
    steps.open('/propertyClaimSubmittedSuccess', bloc);
  };
  return (
    <PropertyClaimPage
      pageTitle="Claim summary"
      progress={100}
      onCancel={() => leaveSavedClaim(bloc, 'everything')}
      onBack={() => leaveSavedClaim(bloc, 'everything', 'Cancel')}
      bottomBar={<DragToSubmit onSubmit={submit} />}
    >
      <Copy text="You're almost done. Please review your information before completing your claim." />
      <SummaryBox>
        {summarySections(state).map(({ title, editOn, rows, note }, index) => (
          <ClaimSummaryAccordion
            key={title}
            {...section(index)}
            title={title}
            note={note}
            onEdit={editOn && (() => goBackTo(editOn))}
          >
            <SummaryRows rows={rows} labelShare={0.6} />
          </ClaimSummaryAccordion>
        ))}
      </SummaryBox>
      <Copy text="We'll send you a confirmation email once your claim is submitted. Your claims associate will follow up with you." />
    </PropertyClaimPage>
  );
}
