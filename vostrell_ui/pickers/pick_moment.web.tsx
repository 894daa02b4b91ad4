import { ask } from '../../base/overlay';
import type { Moment } from '../../platform/screen/date_picker';
import { Calendar } from './calendar';
import { Clock } from './clock';

/** The browser's own ways to choose a date or a time don't fit the app. */
export const pickMoment = (moment: Moment): Promise<Date | undefined> =>
  ask<Date>(
    answer =>
      moment.mode === 'date' ? <Calendar {...moment} onDone={answer} /> : <Clock {...moment} onDone={answer} />,
    { dismissible: true },
  );
