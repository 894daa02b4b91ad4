/**
 * Finds the text that explains a coverage to the customer, from the code of the coverage and the
 * state of the policy. Sentences that are used in more than one place stand first, as constants
 * and small functions. The two tables are built from them once, when the module loads, so these
 * have to be declared above the tables. One table holds the general text of a code, the other the
 * texts that replace it in single states. A lookup tries the state's text, then the general one,
 * and ends with a fixed sentence.
 */
const bodilyInjury =
  "Bodily injury liability helps pay for other people's medical costs and lost wages, and for your legal defense, if you are responsible for an accident in which they are injured.";
/**
 * This is the whole general text of PD and also the beginning of its California text, so a change
 * of wording here reaches both. It has to stay a complete sentence with its full stop, because the
 * California entry adds only a blank and the next sentence to it. The bodily injury text above is
 * used in the same way for BI.
 */
const propertyDamage =
  "Property damage liability helps pay for damage to other people's vehicles or property if you are responsible for an accident.";
/**
 * Only the California entries of BI and PD use this sentence, each after its own general text. It
 * names both kinds of damage, so that it reads correctly under either coverage. Customers in other
 * states get the general texts without it. It can't stand alone as a description, since it says
 * how the limit applies but not what the coverage pays for.
 */
const singleLimit =
  'With combined single limit liability, one limit applies to bodily injury and property damage together.';
/**
 * UMBI shows this text as it is, and New Hampshire shows it with a sentence about the limit added.
 * A state's entry replaces the general text and is not appended to it, which is why the New
 * Hampshire entry has to repeat this sentence through the constant. An entry with the addition
 * alone would lose the explanation of the coverage.
 */
const uninsured =
  'This coverage helps pay for injuries to you and your passengers that are caused by a driver who has no insurance.';
/**
 * Four entries share this text: the general one of UIMBI and those of Missouri, Minnesota and
 * North Carolina. The three states differ only in the sentence that follows, about when the limit
 * is matched to the uninsured motorist limit: above $25,000/$50,000 in Missouri, above
 * $30,000/$60,000 in North Carolina, and without a condition in Minnesota. Keep such conditions in
 * the state entries, as words added here would appear in every state.
 */
const underinsured =
  "This coverage helps pay for injuries to you and your passengers that are caused by a driver who doesn't have enough insurance.";
/**
 * Virginia repeats this text and adds under which name the coverage is provided there. The other
 * states get it unchanged through the general entry of RSA.
 */
const roadside =
  'Roadside Assistance is there around the clock for all vehicles and drivers on your policy, with help such as towing, jump starts, tire changes and lockout service.';

/**
 * Builds the text for the three stacked coverages, PIPSTACKED, UMBISTACKED and UIMBISTACKED. The
 * argument lands in the middle of a sentence, before the word "limit", so it is passed without an
 * article and without a capital where it begins. The amounts are a fixed example and not the
 * customer's own limits: $50,000 times two vehicles is $100,000, and times three is $150,000. If
 * the base amount is changed, both products and the closing sentence have to change with it.
 */
const stacking = (coverage: string) =>
  `Stacking multiplies your ${coverage} limit by the number of vehicles you insure. For example, a limit of $50,000 per person gives you $100,000 with two vehicles and $150,000 with three. Without stacking it stays $50,000.`;
/**
 * The same benefit has another name in Maine, so the name is a parameter while the terms stay in
 * one place. The name is passed with its article, as in "the Diminishing Deductible", because it
 * directly follows "With". The amounts are part of the wording and are not read from the policy:
 * at $100 for each year, five years of safe driving come to the $500 at which the reduction ends.
 */
const shrinkingDeductible = (name: string) =>
  `With ${name}, your comprehensive and collision deductible falls by $100 for each year of safe driving, up to $500. You get a credit of $100 as soon as you purchase it.`;

/** By the code of the coverage. */
const descriptions: Record<string, string | undefined> = {
  COMP: "Comprehensive coverage can help pay for damage to your vehicle from vandalism, theft, weather events and accidents involving animals. You're responsible for paying the deductible at the time of the claim.",
  COMPSAFETYGLASS:
    'With full coverage for safety glass, glass that is damaged other than by a collision is repaired or replaced with no deductible.',
  COMPAUDIOMEDIA:
    'This coverage pays, up to its limit, for the loss of tapes, records, discs and other media in your vehicle. It requires comprehensive coverage.',
  WCD: 'If your car is hit by an uninsured driver, Waiver of Collision Deductible pays your collision deductible.',
  COLL: "Collision coverage can help pay for damage to your vehicle when it hits, or is hit by, another vehicle or an object, regardless of who is at fault. You're responsible for paying the deductible at the time of the claim.",
  RENTRE: 'Rental reimbursement helps pay for a rental car while yours is being repaired after a covered accident.',
  TREX: 'This coverage helps pay for transportation expenses after an accident, such as a rental car or bus and subway fares.',
  NCRPCOLL:
    'New Car Replacement Plus combines gap coverage with protection against depreciation if your vehicle is totaled and is up to 5 years old. A vehicle of 0 to 2 years is replaced by a new one, for up to 110% of its list price. The coverage ends at the renewal at which the vehicle is 6 years old, and is not available for leased vehicles.',
  GAPCOLL:
    'If your vehicle is totaled, gap coverage pays the difference between its actual cash value and what you still owe on your lease or loan.',
  EEE: 'This coverage pays for the theft of music players, DVD players, phones, GPS devices, CB radios and televisions from your vehicle.',
  OEM: "With this coverage, your vehicle is repaired with its manufacturer's own parts whenever they are available.",
  TL: 'This coverage pays for towing, and for labor at the place where your vehicle broke down. You may have to pay for parts yourself.',
  MP: 'Medical payments coverage, also known as personal injury protection, helps pay medical costs for you and your passengers after an accident, regardless of who is at fault.',
  PIP: 'Personal injury protection (PIP) helps pay medical and related costs for you and your passengers after an accident, regardless of who is at fault.',
  PIPSTACKED: stacking('personal injury protection'),
  PIPWORKLOSSEXCLUDED:
    'If you exclude work loss, your personal injury protection does not pay for lost wages, and your premium is reduced.',
  PIPAPPLIESTO:
    'You can choose whom your personal injury protection covers: everyone who is eligible (full), the named insured only, or the named insured and resident relatives.',
  PIPGUESTONLY:
    'Guest PIP covers your passengers for up to $10,000. It is required even if you reject personal injury protection for yourself.',
  APIP: 'Additional personal injury protection helps pay for costs above the limit of your personal injury protection.',
  APIPAPPLIESTO:
    'You can choose whom your additional personal injury protection covers: the named insured only, or the named insured and resident relatives.',
  MEDICALOPTION:
    'You can choose which pays first for medical costs after an accident: your personal injury protection (primary) or your health insurance, after which personal injury protection pays (secondary).',
  PPI: "Property protection insurance pays for damage that your vehicle does to other people's parked vehicles and fixed property, such as buildings and fences.",
  LPD: "Limited property damage coverage helps pay for damage to another person's vehicle when you are more than 50% at fault.",
  OBEL: 'Optional basic economic loss coverage is added above the basic limit of your personal injury protection, for losses within 3 years of the accident. It has to be the same on all vehicles.',
  COMBL: 'This coverage has one combined limit for medical, work loss, accidental death and funeral benefits.',
  MDCL: 'Medical benefits help pay for the treatment of injuries from an auto accident, regardless of who is at fault.',
  WL: 'Work loss coverage helps replace the wages you lose while an injury from an auto accident keeps you from working.',
  AD: 'This coverage pays a benefit if any occupant of your vehicle dies as the result of an auto accident.',
  FUNRL: 'Funeral benefits help pay for a funeral after a death in an auto accident, regardless of who is at fault.',
  EXMDCL:
    'Extraordinary medical benefits pay for medical costs above the first $100,000, up to $50,000 per person each year.',
  TORT: 'Under Pennsylvania law you choose between full and limited tort. With full tort you keep the right to sue for pain and suffering after any injury. With limited tort your premium is lower, and you may sue for pain and suffering only after a serious injury.',
  BI: bodilyInjury,
  BISUPPSPOUSALLIABILITY:
    'Supplemental spousal liability extends your bodily injury liability to injuries of your spouse in an accident that you are responsible for.',
  PD: propertyDamage,
  UMBI: uninsured,
  UMBISTACKED: stacking('uninsured motorist bodily injury'),
  UMUIMBI:
    "This coverage helps pay for injuries to you and your passengers that are caused by a driver who either doesn't have enough, or doesn't have any, insurance.",
  UIMBI: underinsured,
  UIMBISTACKED: stacking('underinsured motorist bodily injury'),
  UMPD: "This coverage reimburses you for damages to your vehicle caused by a driver who either doesn't have enough, or doesn't have any, insurance.",
  UIMPD:
    "This coverage reimburses you for damages to your vehicle caused by a driver who doesn't have enough insurance.",
  LOI: 'This coverage helps pay for lost income due to injury in an auto accident.',
  CUSTOMEQUIP:
    'This coverage pays for damage to custom equipment that was added to your vehicle. It requires comprehensive or collision coverage.',
  IDFR: 'This coverage reimburses up to $25,000 of what it costs you to restore your identity after identity theft.',
  RSA: roadside,
  AF: 'With Accident Forgiveness, your first at-fault accident after 3 accident-free years does not raise your premium.',
  MVF: 'With Minor Violation Forgiveness, one minor violation within a 3-year period does not raise your premium.',
  VD: shrinkingDeductible('the Ebbwell Deductible'),
  TLDW: "With Total Loss Deductible Waiver, you don't pay your deductible if your vehicle is a total loss.",
  RENTAL:
    'This coverage pays for the loss of use of a vehicle that you have rented. A deductible of $250 applies if your policy has no physical damage coverage.',
  AAC: "This coverage pays reasonable charges for an injured person's care, recovery or rehabilitation.",
};

/** The states that have words of their own for a coverage. */
const stateVariants: Record<string, Record<string, string | undefined> | undefined> = {
  EEE: {
    NC: 'This coverage pays for the theft of electronic equipment that is permanently installed in your vehicle.',
  },
  PIP: {
    NY: "Personal injury protection, New York's no-fault coverage, helps pay medical costs, lost earnings and other necessary expenses after an accident, regardless of who is at fault.",
  },
  PIPWORKLOSSEXCLUDED: {
    UT: 'In Utah you may waive the work loss benefit for yourself and your spouse if neither of you earns wages.\n\n•  To retain the benefit, decline the exclusion.\n•  To waive the benefit, accept the exclusion.',
  },
  AD: {
    PA: 'This coverage pays a benefit if anyone insured under your policy dies as the result of an auto accident.',
  },
  EXMDCL: {
    NJ: 'This coverage gives you limited ($1,000) medical and funeral benefits for accidents in commercial vehicles that you do not own. It is included with personal injury protection.',
  },
  TORT: {
    NJ: 'In New Jersey you choose between a limited and an unlimited right to sue. With the limited right your premium is lower, and you may sue for pain and suffering only after certain serious injuries. With the unlimited right you may do so after any injury.',
    KY: "Kentucky's no-fault law limits your right to sue, and to be sued, after an accident. To reject these limitations you have to file a rejection form with the state.",
  },
  BI: { CA: `${bodilyInjury} ${singleLimit}` },
  PD: { CA: `${propertyDamage} ${singleLimit}` },
  UMBI: { NH: `${uninsured} Its limit is matched to your bodily injury liability limit.` },
  UMBIOPTIONSHELPTEXT: {
    GA: 'With "reduced-by" coverage, the at-fault driver\'s limit is taken off yours: with $25,000 from that driver and your own $100,000, up to $100,000 is available. With "added-to" coverage both count, and up to $125,000 is available.',
    MD: "With this option your underinsured motorist limit is added to the at-fault driver's limit. For example, with $30,000 from that driver and your own $100,000, up to $130,000 is available.",
    CT: 'This option is added to the bodily injury coverage. Its limit can be at most twice that of your bodily injury coverage.',
    NY: 'Statutory coverage gives you the minimum limits that New York requires, for accidents with uninsured drivers within the state. Supplementary coverage offers higher limits, and also applies to underinsured drivers and in other states.',
  },
  UIMBI: {
    MO: `${underinsured} Its limit is matched to your uninsured motorist limit when that is above $25,000/$50,000.`,
    MN: `${underinsured} Its limit is always matched to your uninsured motorist limit.`,
    NC: `${underinsured} Its limit is matched to your uninsured motorist limit when your limits are above $30,000/$60,000.`,
  },
  LOI: {
    MI: 'This coverage helps pay for lost income and replacement services due to an injury resulting from an auto accident.',
  },
  RSA: { VA: `${roadside} In Virginia it is provided as towing and labor costs coverage.` },
  VD: { ME: shrinkingDeductible('the Diminishing Deductible') },
};

/**
 * The order of the operands decides which text wins. LOI in MI finds the state's text, which
 * mentions replacement services; LOI in OH has no entry for the state and falls back to the
 * general text. UMBIOPTIONSHELPTEXT has texts for single states only, so GA gets one and OH ends
 * at the fixed sentence. The optional chaining is needed because most codes have no state table at
 * all. Code and state are compared exactly as given, so they have to arrive in capitals, and the
 * state as its two-letter abbreviation. Both may be left out.
 */
export const getCoverageDescription = ({ code = '', state = '' }: { code?: string; state?: string }): string =>
  stateVariants[code]?.[state] ?? descriptions[code] ?? 'Description unavailable at this time';
