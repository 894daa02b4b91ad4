import { pagesOf } from '../common/pages/pages_of';

export const claimsPages = pagesOf('claims', {
  '/accidentalDots': 'Accident Checklist _ Is anyone injured',
});
