import { Model, flag, text } from '../../../base/model';
import { remoteSetting } from '../../common/remote_setting';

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

export const getReorderButtonConfigData = () =>
  remoteSetting('reorder_policies_list_feature', json => ReorderPoliciesButtonConfigData.fromJson(json));
