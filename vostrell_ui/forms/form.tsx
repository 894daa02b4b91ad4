import { type ReactNode, createContext, useContext, useState } from 'react';
import { useFormState, useWatch } from 'react-hook-form';
import { useBackGuard } from '../../base/navigator';
import { type FieldName, type FormOptions, VLFormState } from './form_state';

/** Serves the fields that stand in no form; each is alone there. */
export const noForm = new VLFormState({ forgetsHidden: true });
const FormContext = createContext(noForm);

/** The page holds its form, so that the entries outlive whatever the page shows meanwhile. */
export const useVLForm = <Values = any,>(options?: FormOptions<Values>) =>
  useState(() => new VLFormState<Values>(options))[0];

/** The form around this element; `Values` is what the element itself enters there. */
export const useEnclosingForm = <Values = any,>(): VLFormState<Values> => useContext(FormContext);

interface VLFormProps {
  form: VLFormState;
  /** Asked before Back leaves the page. */
  onWillPop?(): boolean | Promise<boolean>;
  children: ReactNode;
}

export const VLForm = ({ form, onWillPop, children }: VLFormProps) => (
  <FormContext value={form}>
    {onWillPop && <BackGuard guard={onWillPop} />}
    {children}
  </FormContext>
);

function BackGuard({ guard }: { guard: NonNullable<VLFormProps['onWillPop']> }) {
  useBackGuard(guard);
  return null;
}

/** The value of a field, for elements that show or follow it; `form` where they stand outside of it. */
export function useFieldValue<Values = any, Name extends FieldName<Values> = FieldName<Values>>(
  name: Name,
  form?: VLFormState<Values>,
): Values[Name] | undefined {
  const enclosing = useEnclosingForm();
  return useWatch({ control: (form ?? enclosing).control, name: name as string, exact: true }) ?? undefined;
}

/** The error of a field: undefined when there is none, empty when it has no words. */
export function useFieldError(name: string): string | undefined {
  const { control } = useEnclosingForm();
  return control.getFieldState(name, useFormState({ control, name, exact: true })).error?.message;
}

/** The first of these fields that has an error; for the `Label` that they share. */
export function useFirstFaultyField<Values>({ control }: VLFormState<Values>, names: FieldName<Values>[]) {
  const state = useFormState({ control, name: names, exact: true });
  return names.find(name => control.getFieldState(name as string, state).error !== undefined);
}
