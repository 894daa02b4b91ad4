import { useState } from 'react';
import { type FormOptions, VLFormState } from '../../../vostrell_ui/forms/form_state';

/** By what the steps have in common and by their names; gone with the former. */
const entriesOf = new WeakMap<object, Record<string, Record<string, unknown>>>();

/**
 * The form of a wizard's step. Back closes the page, but what the customer entered waits for the way on, as long as
 * `wizard` exists: an object that stands for what this pass through the steps is about. What the page fills in itself
 * is filled in anew.
 */
export function useStepForm<Values>(wizard: object, step: string, options?: FormOptions<Values>) {
  const [form] = useState(() => {
    const left = entriesOf.get(wizard) ?? {};
    entriesOf.set(wizard, left);
    return new VLFormState<Values>({ ...options, entries: (left[step] ??= {}) });
  });
  return form;
}
