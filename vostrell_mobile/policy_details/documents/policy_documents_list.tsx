/*
 * Lists the documents of one group with their dates. Pressing one opens the viewer and also
 * submits an event saying which kind of document was opened for which agreement.
 */
import { DateFormatter } from '../../../base/date_formatter';
import { HelperText } from '../../../vostrell_ui/text/text';
import { Reports } from '../../common/reports';
import { policiesPages } from '../../policies/pages';
import type { Document, DocumentGroup } from '../../services/policies/document';
import { CtmEventRequest } from '../../telemetry/ctm_events_bloc';
import { DetailsFrame } from '../details_frame';
import { Divided, LinkRow } from '../tile_elements';

export interface DocumentsListArguments {
  documentGroup: DocumentGroup;
  isPropertyPolicy?: boolean;
  agreementNumber: string | undefined;
}

const declarations = 'Policy declarations';
/**
 * Group titles as they arrive, mapped to the action that the event reports. A title that is not
 * listed here is reported as 'Policy Endorsements/Other Documents'.
 */
const actionOfGroup = new Map([
  ['Insurance ID cards', 'Insurance ID Cards'],
  [declarations, 'Policy Declarations'],
]);

export function PolicyDocumentsList({ documentGroup, isPropertyPolicy, agreementNumber }: DocumentsListArguments) {
  const { groupTitle = '', documents } = documentGroup;
  // Both conditions must hold: a declaration titled 'Renewal' reads 'Property Renewal' on a
  // property policy, but documents of its other groups keep their plain titles.
  const prefix = isPropertyPolicy && groupTitle === declarations ? 'Property ' : '';

  function open(document: Document) {
    policiesPages.open('/documentViewer', document);
    const actionCaptured = actionOfGroup.get(groupTitle) ?? 'Policy Endorsements/Other Documents';
    // The event takes its action from the group, not from the document's own title.
    Reports.submitCtmEvent(
      new CtmEventRequest({ agreementNumber, ctmEventType: 'VIEW_ID_CARDS_OR_POLICY_DOCS', actionCaptured }),
    );
  }

  return (
    <DetailsFrame pageTitle={groupTitle}>
      <Divided indent={0}>
        {documents.map((document, index) => (
          <LinkRow key={index} title={prefix + (document.documentTitle ?? '')} onPressed={() => open(document)}>
            <HelperText text={DateFormatter.appDate(document.displayDate)} />
          </LinkRow>
        ))}
      </Divided>
    </DetailsFrame>
  );
}
