import { useState } from 'react';
import { type FormOptions, VLFormState } from '../../../vostrell_ui/forms/form_state';

/** By what the steps have in common and by their names; gone with the former. */
const forms = new WeakMap<object, Map<string, VLFormState>>();

/**
 * The form of a wizard's step. Back closes the page, but the entries wait for the way on, as long as `wizard` exists:
 * an object that stands for what this pass through the steps is about.
 */
export function useStepForm<Values>(wizard: object, step: string, options?: FormOptions<Values>) {
  const [form] = useState(() => {
    const left = forms.get(wizard) ?? new Map<string, VLFormState>();
    const found: VLFormState<Values> = left.get(step) ?? new VLFormState(options);
    forms.set(wizard, left.set(step, found));
    return found;
  });
  return form;
}
