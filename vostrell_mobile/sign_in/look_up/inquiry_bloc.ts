import { Bloc, Failure } from '../../../base/bloc';
import { isOutage, messageToShow } from '../../services/client/exceptions';
import { InquiriesProvider } from '../../services/inquiries/inquiries_provider';
import { Inquiry, type InquiryResponse } from '../../services/inquiries/inquiry';
import { generalMessage } from '../../settings';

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

class InquiryState {}
class InquiryInitial extends InquiryState {}

class InquiryAnswer extends InquiryState {
  constructor(
    readonly response: InquiryResponse,
    /** What was asked for; the next look-up adds to it. */
    readonly inquiry: Inquiry,
  ) {
    super();
  }
}
export class RetrievedPersonalInquiry extends InquiryAnswer {}
export class RetrievedCorpInquiry extends InquiryAnswer {}
export class MultiplePersonInquiryMatches extends InquiryAnswer {}
export class NoPersonalMatchFound extends InquiryAnswer {}

export class FailedInquiry extends InquiryState {
  constructor(readonly message: string) {
    super();
  }
}
export class FailedToInquireViaAgreementNumber extends InquiryState {
  constructor(readonly isFirstAttempt: boolean) {
    super();
  }
}

/** What the service's answer means, by its status; any other status is a refusal. */
type Answers = Partial<Record<number, typeof InquiryAnswer>>;
const ofPersons: Answers = {
  200: RetrievedPersonalInquiry,
  404: NoPersonalMatchFound,
  409: MultiplePersonInquiryMatches,
};

/** Finds out who wants to register or has forgotten how to log in. */
export class InquiryBloc extends Bloc<InquiryEvent, InquiryState> {
  get initialState() {
    return new InquiryInitial();
  }

  async *mapEventToState(event: InquiryEvent) {
    if (event instanceof PersonalInquiry) {
      const { firstname: firstName, lastname: lastName, zipcode: zipCode } = event;
      yield* this.inquire(new Inquiry({ type: 'PERSON', firstName, lastName, zipCode }), ofPersons);
    } else if (event instanceof CorporateInquiry) {
      yield* this.inquire(new Inquiry({ type: 'ORGANIZATION', ...event }), { 200: RetrievedCorpInquiry });
    } else if (event instanceof ChallengeAnswered) {
      yield* this.inquire(event.inquiry.copyWith(event.answer), ofPersons);
    } else if (event instanceof AgreementNumberGiven) {
      const isFirstAttempt = !(this.state instanceof FailedToInquireViaAgreementNumber);
      yield* this.inquire(
        new Inquiry({ type: 'PERSON', agreementNumber: event.agreementNumber }),
        { 200: RetrievedPersonalInquiry },
        new FailedToInquireViaAgreementNumber(isFirstAttempt),
      );
    }
  }

  private async *inquire(inquiry: Inquiry, answers: Answers, refusal?: InquiryState) {
    try {
      const response = await InquiriesProvider.retrieveInquiry(inquiry);
      const { statusCode = 0, ecn, guid, message } = response;
      const Answer = answers[statusCode];
      const namesNobody = statusCode === 200 && !ecn && !guid;
      if (namesNobody || isOutage(response)) yield new Failure(generalMessage);
      else if (Answer) yield new Answer(response, inquiry);
      else yield refusal ?? new FailedInquiry(messageToShow({ message }));
    } catch {
      yield new Failure(generalMessage);
    }
  }
}
