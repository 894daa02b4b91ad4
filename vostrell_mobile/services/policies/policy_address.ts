import { UIDisplayAddress } from '../accounts/ui_display_address';

/** Where a policy is addressed to or its vehicle is kept. */
export class PolicyAddress extends UIDisplayAddress {}
