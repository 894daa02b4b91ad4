import { render, screen } from '@testing-library/react-native';
import { routeWith } from '../../../base/navigator';
import { featureRouter } from '../../feature_router';
import { Agreement } from '../../services/policies/agreement';
import { PolicyTile } from './policy_tile';

routeWith(featureRouter);

const policy = { number: 'P1', displayTitle: 'The title', endDate: '2031-05-15', system: 'POLICY_CENTER' };
const vehicles = (...models: string[]) => ({
  vehicleList: models.map(model => ({ fullMake: 'Ford', model, displayName: `2020 Ford ${model}` })),
});
const thisYear = new Date().getFullYear();

/** Whether the tile leads to the details, and its texts in their order. */
function drawn(json: object) {
  render(<PolicyTile agreement={Agreement.fromJson({ ...policy, ...json })} />);
  const hasDetails = screen.queryByRole('button', { name: 'Proceed to Policy Details' }) !== null;
  return [hasDetails, ...screen.getAllByText(/\w/).map(({ props }) => props.children)];
}
const insured = ['Policy number', 'P1', 'Effective through', 'May 15, 2031'];

test.each([
  [
    { agreementLabel: 'Auto', ...vehicles('Focus', 'Ranger', 'Puma') },
    [true, 'Ford Focus', 'and 2 more', ...insured, 'Vehicles', '2020 Ford Focus\n2020 Ford Ranger\n2020 Ford Puma'],
  ],
  [{ agreementLabel: 'Auto', system: 'OTHER' }, [false, ...insured]],
  [{ agreementLabel: 'Boat', lineOfBusiness: 'Powersports' }, [false, ...insured]],
  [{ agreementLabel: 'Condo', lineOfBusiness: 'Powersports' }, [true, ...insured]],
  [
    { agreementLabel: 'Auto', type: 'Commercial' },
    [true, 'Commercial', 'PAK number', 'P1', 'Effective through', 'May 15, 2031'],
  ],
  [
    { agreementLabel: 'IRA', number: null, cashValue: '$5', asOfDate: `June 30, ${thisYear}` },
    [true, '$5', 'Account balance'],
  ],
  [
    { agreementLabel: 'Annuity', cashValue: '$5', asOfDate: 'June 30, 2001' },
    [true, '$5', 'Balance as of June 30, 2001', 'Policy number', 'P1'],
  ],
  [
    { agreementLabel: 'Non-qualified', cashValue: '$5', asOfDate: `June 30, ${thisYear}` },
    [false, '$5', 'Account Balance', 'Policy number', 'P1', 'As of', 'June 30'],
  ],
])('draws %j', (json, [hasDetails, ...lines]) => {
  expect(drawn(json)).toEqual([hasDetails, 'The title', ...lines]);
});
