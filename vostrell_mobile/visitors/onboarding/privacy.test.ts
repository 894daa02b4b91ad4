import { settings } from '../../settings';
import { styledSpans } from './privacy';

test('words between asterisks are bold, in the size that may follow the first', () => {
  expect(styledSpans('Read *{fontSize:18}Our policy*\n\tand {braces} *here*.')).toEqual([
    { text: 'Read ' },
    { text: 'Our policy', style: { fontWeight: '700', fontSize: 18 } },
    { text: '\n\tand {braces} ' },
    { text: 'here', style: { fontWeight: '700' } },
    { text: '.' },
  ]);
});

test('the policy closes every asterisk that it opens', () => {
  expect(styledSpans(settings.privacyPolicy).length % 2).toBe(1);
});
