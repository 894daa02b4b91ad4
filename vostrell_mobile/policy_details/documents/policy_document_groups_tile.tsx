/*
 * Lists the groups of documents of a policy, each opening the page with its documents, and closes
 * with a note on formats and on how to request copies. The note appears even when no group has
 * anything to show.
 */
import type { DocumentGroup } from '../../services/policies/document';
import { settings } from '../../settings';
import { policyDetailsPages } from '../pages';
import { Line, LinkRow } from '../tile_elements';

interface PolicyDocumentGroupsTileProps {
  documentGroups: readonly DocumentGroup[];
  isPropertyPolicy?: boolean;
  agreementNumber: string | undefined;
}

/**
 * The rest parameter gathers the property flag and the agreement number, which this tile does not
 * use itself but hands on with the chosen group.
 */
export function PolicyDocumentGroupsTile({ documentGroups, ...policy }: PolicyDocumentGroupsTileProps) {
  function open(documentGroup: DocumentGroup) {
    const list = { documentGroup, ...policy };
    policyDetailsPages.open('/policyDetailsDocumentsList', list);
  }
  return (
    <>
      {documentGroups
        .filter(({ documents }) => documents.length > 0)
        .map((group, index) => (
          <LinkRow key={index} title={group.groupTitle} onPressed={() => open(group)} />
        ))}
      <Line
        value={`Some documents are saved in PDF format, which requires Adobe Reader in order to view or print. Some accounts don't currently support online documents. Some documents are available online for a limited period of time. To request copies of documents, please contact your local agent or call ${settings.phone.customerService}. Representatives are available Monday through Friday from 8AM to 9PM EST.`}
      />
    </>
  );
}
