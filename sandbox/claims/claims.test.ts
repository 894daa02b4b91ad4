/** @jest-environment node */
import { ClaimsDataProvider } from '../../vostrell_mobile/claims/claims_data_provider';
import { PropertyClaimLossNotice } from '../../vostrell_mobile/claims/property/property_claim';
import { PropertyClaimsDataProvider } from '../../vostrell_mobile/claims/property/property_claims_data_provider';
import { signIn } from '../../vostrell_mobile/services/test_sandbox';

const ecn = '48120101';
const { createPropertyClaim, updatePropertyClaim } = PropertyClaimsDataProvider;
/**
 * A notice that is accepted as it stands, so each refusal tested below comes from the one field
 * changed there.
 */
const notice = new PropertyClaimLossNotice({ policyNumber: 'HO-8120101', timeOfLoss: '03/15/2021 14:05:00' });

beforeEach(() => signIn('annfield'));

test('a submitted claim gets its adjuster, is listed, and cannot be saved over', async () => {
  const claim = (await createPropertyClaim(notice, ecn)).copyWith({ description: 'Hail' });
  // The claim has to be saved before it is submitted, since the service refuses a SAVE afterwards.
  // An adjuster is added on SUBMIT only.
  expect((await updatePropertyClaim(claim.copyWith({ status: 'SAVE' }), ecn)).adjuster).toBeUndefined();
  await updatePropertyClaim(claim.copyWith({ status: 'SUBMIT' }), ecn);
  await expect(updatePropertyClaim(claim.copyWith({ status: 'SAVE' }), ecn)).rejects.toMatchObject({ statusCode: 409 });

  const { data } = await ClaimsDataProvider.retrieveCustomerClaims(ecn);
  // The expected array has one entry, so this also shows that saving and submitting replaced the
  // draft instead of adding claims.
  expect(data.filter(({ claimNumber }) => claimNumber === claim.claimNumber)).toMatchObject([
    {
      status: 'SUBMIT',
      description: 'Hail',
      incidentDate: '2021-03-15 14:05:00',
      adjuster: { displayName: 'Cy Dale' },
    },
  ]);
});

// In turn: a policy of another customer, an hour past 23, and a type that the service lists but
// cannot file.
test.each([{ policyNumber: 'HO-8120102' }, { timeOfLoss: '03/15/2021 25:05:00' }, { type: 'GLASS' }])(
  'a notice with %j is refused',
  wrong => expect(createPropertyClaim(notice.copyWith(wrong), ecn)).rejects.toMatchObject({ statusCode: 400 }),
);
