import { Bloc, type Loadable } from '../../../base/bloc';
import { type Observable, switchMap } from '../../../base/rx';
import type { Agreement } from '../policies/agreement';
import type { DocumentGroup } from '../policies/document';
import type { RsaAddress } from '../policies/policy_address';
import { AutoPolicyDetails } from './auto_policy_details';
import { PolicyDetailsDataProvider, type PolicyOfCustomer } from './policy_details_data_provider';

export class PolicyDetailsLoadData {
  constructor(
    readonly agreement: Agreement,
    readonly ecn: string | undefined,
    readonly options: {
      /** "true" asks the service for what it has now, as after a change. */
      cacheValue?: string;
      /** Who is stranded doesn't wait for the documents. */
      loadForRsa?: boolean;
    } = {},
  ) {}
}
/** For a policy that has no rated details. */
export class PolicyDetailsLoadDocuments {
  constructor(readonly policyNumber: string | undefined) {}
}
/** Finds out which of these policies have roadside assistance. */
export class EvaluateRSACandidates {
  constructor(readonly candidates: readonly PolicyOfCustomer[]) {}
}
type PolicyDetailsEvent = PolicyDetailsLoadData | PolicyDetailsLoadDocuments | EvaluateRSACandidates;

/** Roadside assistance by policy number, written without blanks. */
export type RsaMap = Readonly<Record<string, { rsaEnabled?: boolean; address?: RsaAddress } | undefined>>;

class PolicyDetailsState implements Loadable<AutoPolicyDetails> {
  /** The policy that was asked for. */
  readonly agreement?: Agreement;
  readonly data?: AutoPolicyDetails;
  readonly hasFailed?: boolean;
  readonly rsaMap: RsaMap = {};
  readonly canMakePolicyChange: boolean = false;
  readonly canShowPolicyDocs: boolean = false;

  constructor(values: Partial<PolicyDetailsState> = {}) {
    Object.assign(this, values);
  }
}

/** The auto policy that was opened last. Its page and the changes that start from there read it here. */
export class PolicyDetailsBloc extends Bloc<PolicyDetailsEvent, PolicyDetailsState> {
  get initialState() {
    return new PolicyDetailsState();
  }

  /** Nobody waits for the documents of a page that was left. */
  protected transformEvents(
    events: Observable<PolicyDetailsEvent>,
    handle: (event: PolicyDetailsEvent) => Observable<PolicyDetailsState>,
  ) {
    return events.pipe(switchMap(handle));
  }

  async *mapEventToState(event: PolicyDetailsEvent) {
    const agreement = event instanceof PolicyDetailsLoadData ? event.agreement : undefined;
    yield new PolicyDetailsState({ agreement });
    try {
      if (event instanceof PolicyDetailsLoadData) yield* this.load(event);
      else if (event instanceof PolicyDetailsLoadDocuments) yield await documentsAlone(event);
      else yield await evaluate(event);
    } catch {
      yield new PolicyDetailsState({ agreement, hasFailed: true });
    }
  }

  private async *load({ agreement, ecn, options }: PolicyDetailsLoadData) {
    const agreementNumber = agreement.displayNumber;
    const data = await PolicyDetailsDataProvider.fetchPolicyDetailsData({ ecn, agreementNumber }, options.cacheValue);
    const canMakePolicyChange = data.isEligibleForPolicyChange && agreement.agreementRoleTypes.some(mayChange);
    const loaded = { agreement, data, rsaMap: rsaMapOf([data]), canMakePolicyChange };
    yield new PolicyDetailsState({ ...loaded, canShowPolicyDocs: canMakePolicyChange });

    if (options.loadForRsa || agreementNumber === undefined) return;
    try {
      const groups = await PolicyDetailsDataProvider.fetchPolicyDocumentsData(agreementNumber);
      yield new PolicyDetailsState({ ...loaded, ...withDocuments(data, groups) });
    } catch {
      console.debug('There was a problem loading the policy docs');
    }
  }
}

const mayChange = (role: string) => role === 'Owner' || role === 'Internet Access';

const withDocuments = (details: AutoPolicyDetails, documentGroups: readonly DocumentGroup[]) => ({
  data: details.copyWith({ documentGroups }),
  canShowPolicyDocs: documentGroups.some(({ documents }) => documents.length > 0),
});

async function documentsAlone({ policyNumber }: PolicyDetailsLoadDocuments) {
  const groups = await PolicyDetailsDataProvider.fetchPolicyDocumentsData(policyNumber);
  return new PolicyDetailsState(withDocuments(new AutoPolicyDetails({}), groups));
}

async function evaluate({ candidates }: EvaluateRSACandidates) {
  const policies = await Promise.all(candidates.map(one => PolicyDetailsDataProvider.fetchPolicyDetailsData(one)));
  return new PolicyDetailsState({ rsaMap: rsaMapOf(policies) });
}

const rsaMapOf = (policies: readonly AutoPolicyDetails[]): RsaMap =>
  Object.fromEntries(
    policies.flatMap(({ policySummary, coverages }) => {
      const entry = { rsaEnabled: coverages?.hasRoadsideAssistance, address: policySummary?.policyAddress?.rsaAddress };
      return policySummary?.policyNumber ? [[policySummary.policyNumber.replaceAll(' ', ''), entry]] : [];
    }),
  );
