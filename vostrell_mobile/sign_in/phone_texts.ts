import { UsNumberTextInputFormatter, formatText } from '../../vostrell_ui/formatters';
import { Util } from '../common/util';

/** 2125550147 as 212-555-0147. */
export const dashedPhone = (text: string): string =>
  formatText(UsNumberTextInputFormatter, Util.unformatPhoneNumber(text));
