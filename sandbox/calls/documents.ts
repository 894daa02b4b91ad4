import { idCard } from '../data/id_cards';
import { family, Refusal, signedIn } from './service';

/** A paper that no feature has answered for, and the card for the time until a new one is printed. */
export const documents = family()
  .get('/documents/:id', signedIn, () => {
    throw new Refusal(404, 'This document is not in the archive.');
  })
  .post('/documents/idCards', signedIn, c => {
    const { vehicleList } = c.var.body;
    const [{ year, fullMake, model }] = vehicleList;
    return c.json({ idCards: [{ ...idCard('temporary'), title: `${year} ${fullMake} ${model}` }] });
  });
