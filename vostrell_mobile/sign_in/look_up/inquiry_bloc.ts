import { Bloc, Failure } from '../../../base/bloc';
import { InquiriesProvider } from '../../services/inquiries/inquiries_provider';
import { Inquiry, InquiryResponse } from '../../services/inquiries/inquiry';
import { generalMessage } from '../../settings';
import { failureOf } from '../refusal';

export class PersonalInquiry {
  constructor(
    readonly firstname: string,
    readonly lastname: string,
    readonly zipcode: string,
  ) {}
}
export class CorporateInquiry {
  constructor(
    readonly orgName: string | undefined,
    readonly taxIdentificationNumber: string,
    readonly agreementNumber: string,
  ) {}
}
/** What can tell customers of one name apart. */
export type ChallengeAnswer = Partial<Pick<Inquiry, 'phoneNumber' | 'email' | 'dob' | 'addressNumber'>>;
export class ChallengeAnswered {
  constructor(
    readonly answer: ChallengeAnswer,
    /** The look-up that found several customers. */
    readonly inquiry: Inquiry,
  ) {}
}
/** An account, policy, contract or Social Security number, which finds the customer whatever was answered before. */
export class AgreementNumberGiven {
  constructor(readonly agreementNumber: string) {}
}
type InquiryEvent = PersonalInquiry | CorporateInquiry | ChallengeAnswered | AgreementNumberGiven;

class InquiryAnswer {
  constructor(
    readonly response: InquiryResponse,
    /** What was asked for; the next look-up adds to it. */
    readonly inquiry: Inquiry,
  ) {}
}
export class RetrievedPersonalInquiry extends InquiryAnswer {}
export class RetrievedCorpInquiry extends InquiryAnswer {}
export class MultiplePersonInquiryMatches extends InquiryAnswer {}
export class NoPersonalMatchFound extends InquiryAnswer {}

/** What the service's answer means, by its status; any other status is a refusal. */
type Answers = Partial<Record<number, typeof InquiryAnswer>>;
const byName: Answers = {
  200: RetrievedPersonalInquiry,
  404: NoPersonalMatchFound,
  409: MultiplePersonInquiryMatches,
};
const onlyOne: Answers = { 200: RetrievedPersonalInquiry };

/** Finds out who wants to register or has forgotten how to log in. */
export class InquiryBloc extends Bloc<InquiryEvent, InquiryAnswer> {
  get initialState() {
    return new InquiryAnswer(new InquiryResponse({}), new Inquiry({}));
  }

  async *mapEventToState(event: InquiryEvent) {
    if (event instanceof PersonalInquiry) {
      const { firstname: firstName, lastname: lastName, zipcode: zipCode } = event;
      yield* this.inquire(new Inquiry({ type: 'PERSON', firstName, lastName, zipCode }), byName);
    } else if (event instanceof CorporateInquiry) {
      yield* this.inquire(new Inquiry({ type: 'ORGANIZATION', ...event }), { 200: RetrievedCorpInquiry });
    } else if (event instanceof ChallengeAnswered) {
      yield* this.inquire(event.inquiry.copyWith(event.answer), onlyOne);
    } else if (event instanceof AgreementNumberGiven) {
      yield* this.inquire(new Inquiry({ type: 'PERSON', agreementNumber: event.agreementNumber }), onlyOne);
    }
  }

  private async *inquire(inquiry: Inquiry, answers: Answers) {
    const response = await InquiriesProvider.retrieveInquiry(inquiry);
    const { statusCode = 0, ecn, guid } = response;
    const Answer = answers[statusCode];
    const namesNobody = statusCode === 200 && !ecn && !guid;
    if (namesNobody) yield new Failure(generalMessage, response);
    else yield Answer ? new Answer(response, inquiry) : failureOf(response);
  }
}
