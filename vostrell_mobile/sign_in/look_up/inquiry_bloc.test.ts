/*
 * Checks how InquiryBloc turns the service's answers into outcomes and what each look-up sends. A
 * spy takes the place of ApiProvider.post: a test queues an answer, sends an event, then reads the
 * outcome and the last request body. One bloc serves all the tests, which works because each
 * look-up is built from its event and not from the bloc's state.
 */
import { Failure } from '../../../base/bloc';
import { outcomeOf } from '../../../base/testing/outcome_of';
import { ApiProvider } from '../../services/client/api_provider';
import { MobileException } from '../../services/client/exceptions';
import { wasRefused } from '../refusal';
import {
  CorporateInquiry,
  AgreementNumberGiven,
  ChallengeAnswered,
  InquiryBloc,
  MultiplePersonInquiryMatches,
  PersonalInquiry,
  RetrievedPersonalInquiry,
} from './inquiry_bloc';

const post = jest.spyOn(ApiProvider, 'post');
/**
 * Queues a refusal for one request only, so it is called again before each event that is to be
 * refused.
 */
const refuse = (status: number, body = {}) => post.mockRejectedValueOnce(new MobileException(status, body));

const inquiries = new InquiryBloc();
const after = (event: Parameters<InquiryBloc['add']>[0]) => outcomeOf(inquiries, event);
const sent = () => {
  const body = post.mock.lastCall?.[0].body as object;
  // Null fields are dropped, so that the expectations name just what the look-up filled in.
  return Object.fromEntries(Object.entries(body).filter(([, value]) => value !== null));
};

test('an answer adds to the look-up that its page began with, and a number stands alone', async () => {
  refuse(409, { uniquenessCriteria: ['phoneNumber'] });
  const several = await after(new PersonalInquiry('James', 'Miller', '62703'));
  expect(several).toBeInstanceOf(MultiplePersonInquiryMatches);
  expect(several.response.uniquenessCriteria).toEqual(['phoneNumber']);

  refuse(404);
  // The phone number is added to the name and postal code in several.inquiry. A 404 is a refusal
  // at this step, while the same status after a PersonalInquiry gives NoPersonalMatchFound.
  const none = await after(new ChallengeAnswered({ phoneNumber: '2175550199' }, several.inquiry));
  expect(wasRefused(none)).toBe(true);
  const person = { type: 'PERSON', firstName: 'James', lastName: 'Miller', zipCode: '62703' };
  expect(sent()).toEqual({ ...person, phoneNumber: '2175550199' });

  refuse(404);
  expect(wasRefused(await after(new AgreementNumberGiven('AU-1')))).toBe(true);
  // A person's number goes out as otherIdentifier, an organisation's as agreementNumber.
  expect(sent()).toEqual({ type: 'PERSON', otherIdentifier: 'AU-1' }); // the answers so far may be wrong
  refuse(500);
  const outage = await after(new AgreementNumberGiven('AU-2'));
  expect(outage).toBeInstanceOf(Failure);
  expect(wasRefused(outage)).toBe(false);

  // Back on the page before, another phone number is asked for as if nothing had happened since.
  post.mockResolvedValueOnce({ guid: 'g1', contactPoints: [null, { type: 'phone_number' }] });
  const found = await after(new ChallengeAnswered({ phoneNumber: '2175550111' }, several.inquiry));
  expect(found).toBeInstanceOf(RetrievedPersonalInquiry);
  // The null among the two contact points is dropped, which leaves one.
  expect(found.response.contactPoints).toHaveLength(1);
  // The look-up is built on several.inquiry again. Had it been built on the last one,
  // otherIdentifier "AU-2" would be here too.
  expect(sent()).toEqual({ ...person, phoneNumber: '2175550111' });
});

test('an organisation is found or it is not', async () => {
  refuse(409, { message: 'Several match.' });
  // A corporate look-up knows only the status 200, so this 409 becomes a failure with the
  // service's own message. The dash in the tax number is gone from what is sent.
  const failed = await after(new CorporateInquiry('Harbor Light', '36-0147721', 'CP-1'));
  expect(failed).toMatchObject({ message: 'Several match.' });
  expect(sent()).toEqual({
    type: 'ORGANIZATION',
    orgName: 'Harbor Light',
    taxIdentificationNumber: '360147721',
    agreementNumber: 'CP-1',
  });
});

// Here the request itself succeeds, but a guid that is a number, or a web page in place of the
// fields, still has to end as a Failure.
test.each([[{ guid: 7 }], [{ data: '<!doctype html>' }]])(
  'the answer %j is not held against the customer',
  async answer => {
    post.mockResolvedValueOnce(answer);
    expect(await after(new PersonalInquiry('James', 'Miller', '62703'))).toBeInstanceOf(Failure);
    post.mockResolvedValueOnce(answer);
    expect(await after(new AgreementNumberGiven('AU-1'))).toBeInstanceOf(Failure);
  },
);
