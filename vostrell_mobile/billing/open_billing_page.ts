import { navigator, page } from '../../base/navigator';
import type { Argument, RouteOf, Routes } from '../../base/routes';

/** Resolves with what the page hands back. */
export const openBillingPage = <Name extends RouteOf<'billing'>>(argument: Argument<Name>) =>
  navigator.push(page<Name>('billing' as Routes[Name]['feature'], argument));
