import { WheelPicker } from '../../platform/screen/wheel_picker';
import { type OptionList, chooseFromList, labelOf } from '../selectors/list_dialog';
import { hasAppleLook } from '../theme/apple_look';
import { askWithWheel } from './wheel_sheet';

/** Lets the customer choose on a wheel where the phone has one, otherwise from a list. */
export async function showPlatformPicker<T>(list: OptionList<T>): Promise<T | undefined> {
  if (!hasAppleLook) return chooseFromList(list);
  const { options, selected } = list;
  const start = options.findIndex(({ value }) => value === selected);
  const index = await askWithWheel({
    start: Math.max(0, start),
    build: (index, onChange) => <WheelPicker labels={options.map(labelOf)} index={index} onChange={onChange} />,
  });
  return index === undefined ? undefined : options[index]?.value;
}
