import { type Moment, MomentWheel, openSystemDialog } from '../../platform/screen/date_picker';
import { askWithWheel } from './wheel_sheet';

/** The phone's own way to choose a date or a time; undefined when it was closed without a choice. */
export const pickMoment = (moment: Moment): Promise<Date | undefined> =>
  openSystemDialog?.(moment) ??
  askWithWheel({
    start: moment.value,
    dismissible: true,
    build: (value, onChange) => <MomentWheel {...moment} value={value} onChange={onChange} />,
  });
