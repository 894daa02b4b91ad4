import { BlocProvider, sharing } from '../../base/bloc_react';
import type { Route, RouteTables } from '../../base/routes';
import { placesHolders } from '../common/places/holders';
import { VinBloc } from '../common/vin/vin_bloc';
import { type PolicyChoice, RsaPolicySelect } from './entry/rsa_policy_select';
import { RsaContactInformation } from './questions/rsa_contact_information';
import { RsaGettingStarted } from './questions/rsa_getting_started';
import { RsaVehicleInfo } from './questions/rsa_vehicle_info';
import { RsaBloc } from './rsa_bloc';
import { RsaConfirmation } from './summary/rsa_confirmation';
import { RsaSummary } from './summary/rsa_summary';

interface RoadsideRoutes {
  '/rsaPolicySelect': Route<'claims', PolicyChoice>;
  '/rsaGettingStarted': Route<'claims', RsaBloc>;
  '/rsaVehicleInfo': Route<'claims', RsaBloc>;
  '/rsaContactInformation': Route<'claims', RsaBloc>;
  '/rsaSummary': Route<'claims', RsaBloc>;
  '/rsaConfirmation': Route<'claims'>;
}
declare module '../../base/routes' {
  interface Routes extends RoadsideRoutes {}
}

const withRequest = sharing(RsaBloc);

export const roadsideRoutes: RouteTables<RoadsideRoutes> = {
  claims: {
    '/rsaPolicySelect': choice => <RsaPolicySelect {...choice} />,
    '/rsaGettingStarted': request =>
      withRequest(
        request,
        <BlocProvider holders={placesHolders}>
          <RsaGettingStarted />
        </BlocProvider>,
      ),
    '/rsaVehicleInfo': request =>
      withRequest(
        request,
        <BlocProvider holders={[...placesHolders, [VinBloc, () => new VinBloc()]]}>
          <RsaVehicleInfo />
        </BlocProvider>,
      ),
    '/rsaContactInformation': request => withRequest(request, <RsaContactInformation />),
    '/rsaSummary': request => withRequest(request, <RsaSummary />),
    '/rsaConfirmation': () => <RsaConfirmation />,
  },
};
