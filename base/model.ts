import { dequal } from 'dequal';
import { printed } from './printed';

export type Json = Record<string, unknown>;

/** How one field stands in the service's JSON; `key` where the service names it otherwise. */
export interface Field<T> {
  read(value: unknown, json: Json): T;
  write(value: T): unknown;
  key?: string;
  /** What the field holds when nothing is given. */
  absent?: T;
  /** Known to the app alone: neither read from JSON nor written. */
  local?: boolean;
}

export type Fields = Record<string, Field<any>>;
type Values<F extends Fields> = { readonly [K in keyof F]: F[K] extends Field<infer T> ? T : never };
export type Class<T> = new (values: any) => T;

/** An immutable value class made from the table of its fields. */
export function Model<F extends Fields>(fields: F) {
  class Base {
    constructor(values: Partial<Values<F>>) {
      for (const name in fields) (this as Json)[name] = values[name] ?? fields[name].absent;
    }

    static fromJson<T>(this: Class<T>, json: unknown): T {
      if (typeof json !== 'object' || json === null) throw new TypeError(`${this.name}: expected an object`);
      const map = json as Json;
      return new this(mapFields((field, name) => field.read(map[field.key ?? name], map)));
    }

    toJson(): Json {
      return Object.fromEntries(
        Object.entries(fields)
          .filter(([, field]) => !field.local)
          .map(([name, field]) => [field.key ?? name, field.write((this as Json)[name])]),
      );
    }

    /** A copy with these fields changed; an absent value keeps the held one. */
    copyWith(changes: Partial<Values<F>>): this {
      const given = Object.fromEntries(Object.entries(changes).filter(([, value]) => value !== undefined));
      return new (this.constructor as Class<this>)({ ...this, ...given });
    }

    /** A copy without these fields. */
    without(...names: (keyof F)[]): this {
      return new (this.constructor as Class<this>)({
        ...this,
        ...Object.fromEntries(names.map(name => [name, undefined])),
      });
    }

    equals(other: unknown): boolean {
      return dequal(this, other);
    }

    /** For logs: secrets are masked. */
    toString(): string {
      return printed(this);
    }
  }

  const mapFields = (to: (field: Field<any>, name: string) => unknown) =>
    Object.fromEntries(Object.entries(fields).map(([name, field]) => [name, to(field, name)]));

  return Base as (new (values: Partial<Values<F>>) => Values<F> & Base) & Pick<typeof Base, 'fromJson'>;
}

const scalar = <T>(type: 'string' | 'number' | 'boolean'): Field<T | undefined> => ({
  read(value) {
    if (value === undefined || value === null) return undefined;
    if (typeof value !== type) throw new TypeError(`expected a ${type}, got a ${typeof value}`);
    return value as T;
  },
  write: value => value ?? null,
});
export const text = scalar<string>('string');
export const number = scalar<number>('number');
export const flag = scalar<boolean>('boolean');

const parse = <T>(type: Class<T>, json: unknown): T =>
  (type as unknown as { fromJson(json: unknown): T }).fromJson(json);

export const object = <T extends { toJson(): Json }>(type: () => Class<T>): Field<T | undefined> => ({
  read: value => (value === undefined || value === null ? undefined : parse(type(), value)),
  write: value => value?.toJson() ?? null,
});

/** Empty places in the service's list are passed over. */
export const list = <T>(of: Field<T>): Field<readonly NonNullable<T>[] | undefined> => ({
  read(value, json) {
    if (value === undefined || value === null) return undefined;
    if (!Array.isArray(value)) throw new TypeError(`expected a list, got a ${typeof value}`);
    return value.map(item => of.read(item, json)).filter(item => item !== undefined && item !== null);
  },
  write: value => value?.map(of.write) ?? null,
});

export const at = <T>(key: string, field: Field<T>): Field<T> => ({ ...field, key });

export const or = <T>(field: Field<T | undefined>, fallback: T): Field<T> => ({
  ...field,
  absent: fallback,
  read: (value, json) => field.read(value, json) ?? fallback,
});

/** A field that the answer must have; without it the whole answer cannot be read. */
export const required = <T>(field: Field<T | undefined>): Field<T> => ({
  ...(field as Field<T>),
  read(value, json) {
    const held = field.read(value, json);
    if (held === undefined) throw new TypeError('a required value is missing');
    return held;
  },
});

/** Some of the entries of a body. */
export const only = (json: Json, ...keys: string[]): Json => Object.fromEntries(keys.map(key => [key, json[key]]));

export const local = <T>(): Field<T | undefined> => ({ local: true, read: () => undefined, write: () => undefined });
