/*
 * Ties the paths of the account settings to their names; callers get a page for a path, with an
 * optional argument, through pageOf.
 */
import { pagesOf } from '../common/pages/pages_of';

export const accountPages = pagesOf('misc', {
  '/accountSettings': 'Settings',
  '/updateUsername': 'Update Username',
  '/updatePassword': 'Update Password',
  '/updateEmailAddress': 'Update Email Address',
  '/updateMobileNumber': 'Update Mobile Number',
  '/updateAccountPin': 'Update Account Pin',
  '/changePreferences': 'Account settings - Change Preferences',
  '/contactUs': 'Contact Us',
});
