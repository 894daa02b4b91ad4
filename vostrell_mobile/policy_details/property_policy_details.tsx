/*
 * Shows a property policy from two sources: the summary comes from the agreement passed in, the
 * documents from the bloc. Opening the page asks the bloc for the documents of the agreement's
 * number, and the loading switch holds back both sections until that answer is there, even though
 * the summary needs nothing from it.
 */
import { useEffect, useState } from 'react';
import { useBloc, useBlocState } from '../../base/bloc_react';
import { DateFormatter } from '../../base/date_formatter';
import { LoadingSwitch } from '../../vostrell_ui/notices/loading_switch';
import type { Expansion } from '../../vostrell_ui/sections/expansion_tile';
import { Textify } from '../common/elements/textify';
import type { Agreement } from '../services/policies/agreement';
import { PolicyDetailsBloc, PolicyDetailsLoadDocuments } from '../services/policy_details/policy_details_bloc';
import { DetailsFrame } from './details_frame';
import { PolicyDocumentGroupsTile } from './documents/policy_document_groups_tile';
import { PolicyDetailsAccordion } from './policy_details_accordion';
import { Divided, Line } from './tile_elements';

/** The page of a home, condo or renters policy: what the list knows of it, and its documents. */
export function PropertyPolicyDetails({ agreement }: { agreement: Agreement }) {
  // The plain number goes into the document requests, while displayNumber is the one put on the
  // screen.
  const { number, displayNumber, startDate, endDate } = agreement;
  const bloc = useBloc(PolicyDetailsBloc);
  const state = useBlocState(bloc);
  // Each section has its own state, so opening one leaves the other as it is, and both start open.
  const summary = useOpenSection();
  const documents = useOpenSection();
  // React takes what an effect returns for its cleanup function; void makes sure that nothing is
  // returned.
  useEffect(() => void bloc.add(new PolicyDetailsLoadDocuments(number)), [bloc, number]);
  return (
    <DetailsFrame pageTitle="Policy details">
      <LoadingSwitch state={state} onRetry={() => bloc.add(new PolicyDetailsLoadDocuments(number))}>
        {({ documentGroups }) => (
          <Divided indent={0}>
            <PolicyDetailsAccordion title="Policy summary" icon="home" {...summary}>
              {Textify.biggerHeaderStyleData(displayNumber)}
              <Line label="Effective dates" value={[startDate, endDate].map(DateFormatter.appDate).join(' - ')} />
            </PolicyDetailsAccordion>
            {state.canShowPolicyDocs && (
              <PolicyDetailsAccordion title="Policy documents" icon="documents" {...documents}>
                <PolicyDocumentGroupsTile documentGroups={documentGroups} isPropertyPolicy agreementNumber={number} />
              </PolicyDetailsAccordion>
            )}
          </Divided>
        )}
      </LoadingSwitch>
    </DetailsFrame>
  );
}

/**
 * The result has the shape PolicyDetailsAccordion expects, so it can be spread straight into its
 * props.
 */
function useOpenSection(): Expansion {
  const [isExpanded, onExpansionChanged] = useState(true);
  return { isExpanded, onExpansionChanged };
}
