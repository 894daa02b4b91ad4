import { navigator, page } from '../../base/navigator';
import { type Argument, type RouteOf } from '../../base/routes';
import { AppRating } from '../common/rating/app_rating';

/** Opens a page of the policies; on the way back the app may ask for a rating. */
export async function openPolicyPage(argument: Argument<RouteOf<'policies'>>): Promise<void> {
  await navigator.push(page('policies', argument));
  await AppRating.show();
}
