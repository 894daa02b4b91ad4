/**
 * Explains a discount to the customer, given its name. The texts sit in a table keyed by that
 * name, and a lookup function answers with the matching text or with a general sentence when there
 * is none. This constant holds the wording that the entries Affinity and Membership share, so an
 * edit here changes both. The keys are compared exactly as written, which makes them part of the
 * contract with the service: rewording a key cuts its text off from the discount, whereas
 * rewording a text affects nothing but the display.
 */
const membership = 'Discount applies if you are a member of a qualifying organization.';

/** By the name that the service gives the discount. */
const descriptions: Record<string, string> = {
  'Accident Free':
    'Discount applies if you meet qualifying criteria, including an accident and major violation-free driving record.',
  'Passive Restraint': 'Reduction in medical coverage premiums applies when your vehicle is equipped with air bags.',
  'Paperless Policy':
    'Discount applies if you receive billing and policy documents, such as statements and other important notifications, through paperless enrollment through your online Vostrell account.',
  'Home and Car': 'Discount applies if you insure both your auto and home with Vostrell.',
  'Multi Car':
    'You qualify for the multi-car discount if you have 2 or more vehicles covered by Vostrell; or have 1 personal vehicle covered by Vostrell and drive a company car insured by your employer.',
  'Accident Prevention Course':
    'Discount applies if you meet certain eligibility criteria, such as your age, and whether you completed a state-approved defensive driving course.',
  Affinity: membership,
  'Anti-Lock Brakes':
    'Discount applies for liability and Collision coverage on a vehicle that has factory-installed four-wheel, anti-lock brakes.',
  'Anti Theft':
    'Discount applies if auto is equipped with certain anti-theft devices. Not available in all states. Proof of installed device may be required.',
  Associate:
    'Discount applies when any insured driver on the policy is a current employee or a retiree of Vostrell Insurance Company, or any subsidiary (direct or indirect) company of Vostrell Insurance Company, or any affiliate company of Vostrell Insurance Company.',
  'Daytime Running Lamps': 'Discount applies for any vehicle equipped with daytime running lamps.',
  'Defensive Driver': 'Discount applies if you have successfully completed a state-approved defensive driving course.',
  Sorvel:
    'A one-time discount applies when you set up automatic deductions from your bank account (recurring EFT, plus a paperless billing option).',
  'Group Occupational': 'Discount applies if you are a member of a qualifying professional group.',
  'Driver Training':
    'Discount applies if you are age 25 or younger and have completed a state-approved training course.',
  Membership: membership,
  'Good Driver': 'Discount applies if you meet certain criteria.',
  'Elite Driver': 'Discount applies if you meet certain criteria for the last 5 years.',
  'Multi Policy': 'Discount available if you have more than one policy with Vostrell.',
  Carpool: 'Discount applies if you participate in an approved traffic mitigation program.',
  Senior: 'A discount will apply for drivers who are age 65 and older.',
  'New Vehicle':
    'Eligible Vostrell® members receive a "new car" discount for insuring a vehicle less than 5 years old. This discount amount decreases yearly.',
  Homeowner:
    'Discount applies in certain instances if you own a home in a coastal-managed county that is not insured with Vostrell.',
  'Prior Insurance':
    'Discount applies to new business policies that have continuous coverage for the preceding 6-month period. Existing policyholders within the Vostrell Companies are not eligible for this discount.',
  'Safe Driver': 'Discounts apply in certain instances when driver is accident free for 3 years or more.',
  '3 Year Accident Free':
    'Discount applies if all insureds listed on the policy have completed the preceding 3 years of continuous coverage with Vostrell without any moving traffic violations and no chargeable traffic accidents.',
  TrevoLume:
    'This voluntary program provides an immediate participation discount and offers drivers the opportunity to be rewarded for their driving habits.',
  'Good Student':
    'Discount applies if you are a full-time student and meet a certain grade point or scholastic class-ranking requirement.',
  'Multi Line': 'Discount available in certain instances if you have a financial product from Vostrell.',
  'Zizo Diroda': 'Discount applies if you are a voting member of Zizo Diroda.',
};

/**
 * Checks for an own key because a plain object also inherits names: 'constructor' would otherwise
 * yield a function instead of a text. Case, spaces and hyphens all count, so 'Multi Car' finds its
 * description while 'multi car' and 'Multi-Car' get the general sentence. The empty name, which
 * the discounts tile passes on for a discount without a description, ends there as well. The
 * result is a string for whatever name comes in, so the details page can show it without a check
 * of its own. A new discount needs just an entry in the table.
 */
export const getDiscountDescription = (name: string): string =>
  Object.hasOwn(descriptions, name)
    ? descriptions[name]
    : 'Discount description is currently not available at the moment.';
