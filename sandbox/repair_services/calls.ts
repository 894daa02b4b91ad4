/*
 * Lets a customer look for repair shops and book services for the incident of a claim. Both calls
 * first find the claim, which must be the customer's own and match the incident in the path. A
 * booking is checked against what the claim offers and then kept by incident in the sandbox state.
 */
import type { Context } from 'hono';
import { type Feature, type Service, family, Refusal, signedIn } from '../calls/service';
import { ClaimRecords } from '../claims/claim_records';
import { places } from '../data/places';
import { failingTown, repairSamples, townWithoutShops } from './samples';
import { shopsAround, sites } from './shops';

type Offering = Record<string, any>;

export class BookedOfferings {
  /** The list that came last. */
  readonly byIncident = new Map<string, Offering[]>();
}

/** What an offering needs to be booked. */
const isComplete: Record<string, (offering: Offering) => unknown> = {
  // A result only has to be truthy. Each type that a claim can offer needs an entry here, since
  // canBeBooked calls it without looking whether there is one.
  bastrynAuto: ({ serviceProvider }) => serviceProvider?.shopID,
  secondaryTow: ({ pickupAddress, destinationAddress }) => pickupAddress && destinationAddress,
  // Checks the form of date and time, not whether they exist: 2030-01-15 9:30 AM passes, 14:30
  // without AM or PM doesn't.
  driveIn: ({ serviceProvider, appointmentDate, appointmentTime }) =>
    serviceProvider?.shopID && /^\d{4}-\d\d-\d\d \d\d?:\d\d [AP]M$/.test(`${appointmentDate} ${appointmentTime}`),
  rentalCar: ({ preferredAddress }) => preferredAddress?.postalCode,
};

const incident = '/customers/:ecn/claims/:claimNumber/incidents/:incidentId';

const offeringCalls = family()
  .get(`${incident}/repair-shops`, signedIn, c => {
    // Called for its refusal alone; the claim itself isn't needed.
    claimOf(c);
    const { city, type } = c.req.query();
    // Comes before the failing town, so a wrong or missing type gives 400 there too.
    if (!Object.hasOwn(sites, type)) throw new Refusal(400, 'There are no shops of this type.');
    if (city === failingTown) throw new Refusal(500, 'The search for shops is out of order.');
    // The town without shops is passed over and ends like an unknown city, with an empty list and
    // no error.
    const town = places.find(({ locality }) => locality === city && city !== townWithoutShops);
    return c.json({ data: town ? shopsAround(town, type) : [] });
  })

  .put(`${incident}/service-offerings`, signedIn, c => {
    const { incidentId, serviceOfferings } = claimOf(c);
    const { body, state } = c.var;
    const canBeBooked = (offering: Offering) =>
      serviceOfferings.some(({ type }: Offering) => type === offering?.type) && isComplete[offering.type](offering);
    // One bad service refuses the whole list, and nothing is stored. An empty list passes and
    // replaces the former booking with nothing.
    if (!Array.isArray(body) || !body.every(canBeBooked)) throw new Refusal(400, 'These services cannot be booked.');
    state.of(BookedOfferings).byIncident.set(incidentId, body);
    return c.json({ message: 'The services have been requested.' });
  });

function claimOf(c: Context<Service>) {
  const { claimNumber, incidentId } = c.req.param();
  const claim = c.var.state.of(ClaimRecords).find(c.var.customer.ecn, claimNumber);
  // An unknown claim and a wrong incident give the same answer.
  if (!claim || claim.incidentId !== incidentId) throw new Refusal(404, 'We could not find this incident.');
  return claim;
}

export const repairServices: Feature = { calls: [offeringCalls], samples: repairSamples };
