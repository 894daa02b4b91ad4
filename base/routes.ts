import type { ReactElement } from 'react';

/** Every page by its inner route name. Each feature adds its own in its `routes.tsx`. */
export interface Routes {}

/** The feature that a page belongs to, what it is opened with, and what it hands back. */
export interface Route<Feature extends string, Payload = void, Result = void> {
  feature: Feature;
  payload: Payload;
  result: Result;
}

export type RouteName = keyof Routes;
export type RouteOf<Feature> = {
  [Name in RouteName]: Routes[Name]['feature'] extends Feature ? Name : never;
}[RouteName];

export type Given<Payload> = undefined extends Payload ? [payload?: Payload] : [payload: Payload];

/** Names a page, its analytics screen name, and what the page needs. */
export class Argument<Name extends RouteName = RouteName> {
  readonly payload: unknown;
  constructor(
    readonly routeName: Name,
    readonly analyticsClassName: string,
    ...[payload]: Given<Routes[Name]['payload']>
  ) {
    this.payload = payload;
  }
}

/** One page for each route that a folder declares, by feature. */
export type RouteTables<Own extends Record<keyof Own, Route<string, unknown, unknown>>> = {
  [Feature in Own[keyof Own]['feature']]: {
    [Name in keyof Own as Own[Name]['feature'] extends Feature ? Name : never]: (
      payload: Own[Name]['payload'],
    ) => ReactElement;
  };
};

/** The tables of any folder, as the router reads them. */
export type AnyRouteTables = Record<string, Record<string, (payload: any) => ReactElement>>;
