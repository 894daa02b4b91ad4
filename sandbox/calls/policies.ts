import { family, Refusal, signedIn } from './service';

/** What the customer has, and the steps that the app reports. */
export const policies = family()
  .get('/customers/:ecn/policies', signedIn, c => {
    const { policies, policiesFail } = c.var.customer;
    if (policiesFail) throw new Refusal(500, 'The policies are out of reach.');
    return c.json({ ...policies, agreements: policies.agreements.map(({ details: _, ...listed }) => listed) });
  })
  .post('/events', signedIn, c => c.body(null, 201));
