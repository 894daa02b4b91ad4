import { pagesOf } from '../../common/pages/pages_of';

export const quotePages = pagesOf('claims', { '/startQuote': 'Get A Quote Without Logging In' });
