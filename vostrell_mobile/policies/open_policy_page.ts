import { type Page, navigator } from '../../base/navigator';
import { AppRating } from '../common/rating/app_rating';

/** Opens a page of the policies; on the way back the app may ask for a rating. */
export async function openPolicyPage(page: Page): Promise<void> {
  await navigator.push(page);
  await AppRating.show();
}
