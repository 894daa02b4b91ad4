import type { RefObject } from 'react';
import { createFormControl } from 'react-hook-form';
import type { TextInput, View } from 'react-native';
import { announce } from '../../platform/accessibility/screen_reader';

export type FieldName<Values> = keyof Values & string;

export interface FormOptions<Values> {
  /** What the fields start with; those who follow a field know it before the field shows. */
  initialValues?: Partial<Values>;
  /** Whether a field that was hidden starts anew when it shows again, instead of with its last entry. */
  forgetsHidden?: boolean;
  /** What the customer enters is put down here too, and stands in place of the initial values if there is some already. */
  entries?: Record<string, unknown>;
  /** Whether an entry takes all that the form holds beside it into `entries`. */
  isOneAnswer?: boolean;
}

/** A field as its form knows it. */
interface RegisteredField {
  /** Without a name of its own it is checked, but gives the form no value. */
  isNamed: boolean;
  isTrimmed: boolean;
  didChange(value: unknown): void;
  reset(): void;
  view: RefObject<View | null>;
  /** The text that the keyboard's "next" leads to. */
  text: RefObject<TextInput | null>;
  scrollIntoView(view: View | null): void;
}

/**
 * The fields of a form by name. While drawing, read it with `useFieldValue` and `useFieldError`.
 * `Values` is what a valid form holds: a field that may stay empty or hidden is optional there.
 */
export class VLFormState<Values = any> {
  private readonly form;
  private readonly fields = new Map<string, RegisteredField>();
  private isValidated = false;
  private errorCount = 0;
  /** Whether the customer wants to go on, and not only changed an entry. */
  isSubmitting = false;
  readonly forgetsHidden: boolean;
  private readonly entries?: Record<string, unknown>;
  private readonly isOneAnswer: boolean;

  constructor({ initialValues = {}, forgetsHidden = false, entries, isOneAnswer = false }: FormOptions<Values> = {}) {
    this.form = createFormControl<Record<string, any>>({ defaultValues: { ...initialValues, ...entries } });
    this.forgetsHidden = forgetsHidden;
    this.entries = entries;
    this.isOneAnswer = isOneAnswer;
    this.form.subscribe({ formState: {}, callback: () => {} }); // without a listener the library takes no values
  }

  get control() {
    return this.form.control;
  }

  /** Ties a field to its value: `<VLTextInput {...form.field('city')} />` compiles only if `city` is a text. */
  field<Name extends FieldName<Values>>(name: Name): { name: Name; initialValue?: Values[Name] } {
    return { name };
  }

  /** Checks every field. From the first time on, every change checks them again. */
  async validate(): Promise<boolean> {
    this.isValidated = true;
    this.errorCount = 0;
    this.isSubmitting = true;
    const isValid = await this.check();
    this.isSubmitting = false;
    if (!isValid) this.scrollToTopmostError();
    return isValid;
  }

  /** Checks again what was submitted before; for when something else than an entry changed. */
  fieldDidChange() {
    if (this.isValidated) void this.check();
  }

  /** The values of the fields shown, by name. */
  getValues(): Values {
    const named = [...this.fields].filter(([, field]) => field.isNamed);
    return Object.fromEntries(named.map(([name]) => [name, this.read(name)])) as Values;
  }

  getFieldValue<Name extends FieldName<Values>>(name: Name): Values[Name] | undefined {
    return this.fields.has(name) ? this.read(name) : undefined;
  }

  /** Enters a value as if the customer had; a name without a field is passed over. */
  setFieldValue<Name extends FieldName<Values>>(name: Name, value: Values[Name] | undefined) {
    this.fields.get(name)?.didChange(value);
  }

  setFieldValues(values: Partial<Values>) {
    Object.entries(values).forEach(([name, value]) => this.fields.get(name)?.didChange(value));
  }

  getFieldError(name: FieldName<Values>): string | undefined {
    return this.fields.has(name) ? this.form.getFieldState(name).error?.message : undefined;
  }

  reset() {
    this.form.clearErrors();
    this.fields.forEach(field => field.reset());
  }

  /** Counts what these fields hold as entered, since an entry elsewhere belongs to it. */
  keep(...names: FieldName<Values>[]) {
    names.forEach(name => this.write(name, this.form.getValues(name)));
  }

  /** For the fields. */
  write(name: FieldName<Values>, value: unknown = null) {
    this.form.setValue<string>(name, value);
    if (this.entries) {
      // Another page may have put newer entries down than this form knows.
      if (this.isOneAnswer) Object.assign(this.entries, { ...this.form.getValues(), ...this.entries });
      this.entries[name] = value;
    }
    this.fieldDidChange();
  }
  isLastText(name: string): boolean {
    return this.texts.at(-1) === this.fields.get(name);
  }
  /** To the next text; behind the last one the form is checked. */
  leaveText(name: string) {
    const texts = this.texts;
    const next = texts[texts.indexOf(this.fields.get(name)!) + 1];
    if (next) next.text.current?.focus();
    else void this.validate();
  }
  register(name: string, field: RegisteredField) {
    this.fields.set(name, field);
    this.form.setValue(name, this.form.getValues(name)); // shows the initial value to those who follow the field
    return () => {
      if (this.fields.get(name) === field) this.fields.delete(name);
    };
  }

  private read(name: string) {
    const value = this.form.getValues(name) ?? undefined;
    return this.fields.get(name)?.isTrimmed ? value?.trim() : value;
  }

  private async check(): Promise<boolean> {
    await this.form.trigger();
    const count = this.invalid.length;
    if (count > 0 && count !== this.errorCount) {
      announce(`There are ${count} errors on the page. Please correct before continuing.`);
    }
    this.errorCount = count;
    return count === 0;
  }

  private get invalid() {
    return [...this.fields]
      .filter(([name]) => this.form.getFieldState(name).error !== undefined)
      .map(([, field]) => field);
  }

  private scrollToTopmostError() {
    const topmost = this.invalid.sort(byPlace)[0];
    topmost?.scrollIntoView(topmost.view.current);
  }

  private get texts() {
    return [...this.fields.values()].filter(field => field.text.current).sort(byPlace);
  }
}

/** From top to bottom; a field that came later may stand anywhere. */
function byPlace({ view: a }: RegisteredField, { view: b }: RegisteredField): number {
  const position = (b.current && a.current?.compareDocumentPosition?.(b.current)) ?? 0;
  return position & precedes ? 1 : position & follows ? -1 : 0;
}
const precedes = 2;
const follows = 4;
