import { Model, flag, text } from '../../../base/model';
import { remoteConfig } from '../../../platform/outside_services/remote_config';

/** How customers get to the page that reorders their policies. Colours are names of the kit's palette. */
export class ReorderPoliciesButtonConfigData extends Model({
  isEnabled: flag,
  labelText: text,
  textColor: text,
  borderColor: text,
  bgColor: text,
  /** "TILE" or "BUTTON". */
  type: text,
  /** The instruction on the page. */
  helperContent: text,
}) {}

/** Nothing when there is no configuration that can be read. */
export function getReorderButtonConfigData(): ReorderPoliciesButtonConfigData | undefined {
  try {
    return ReorderPoliciesButtonConfigData.fromJson(
      JSON.parse(remoteConfig.getString('reorder_policies_list_feature')),
    );
  } catch {
    return undefined;
  }
}
