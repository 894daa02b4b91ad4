import { BlocProvider } from '../../base/bloc_react';
import type { Route, RouteTables } from '../../base/routes';
import { VinBloc } from '../common/vin/vin_bloc';
import { LoadVehicleYears, VehicleChoiceBloc } from './new_vehicle/vehicle_choice_bloc';
import { QuickQuoteBloc } from './quick_quote_bloc';
import { QuickQuoteSummaryPage, type QuoteInFlow } from './quick_quote_summary_page';
import { QuickQuoteVehicle } from './quick_quote_vehicle';
import type { QuickQuoteArguments } from './quoted_policy';

interface QuickQuoteRoutes {
  '/quickQuoteVehicle': Route<'policies', QuickQuoteArguments>;
  '/quickQuoteVehicleSummary': Route<'policies', QuoteInFlow>;
}
declare module '../../base/routes' {
  interface Routes extends QuickQuoteRoutes {}
}

export const quickQuoteRoutes: RouteTables<QuickQuoteRoutes> = {
  policies: {
    '/quickQuoteVehicle': start => (
      <BlocProvider
        holders={[
          [QuickQuoteBloc, () => new QuickQuoteBloc(start)],
          [VinBloc, () => new VinBloc()],
          [VehicleChoiceBloc, () => new VehicleChoiceBloc().add(new LoadVehicleYears())],
        ]}
      >
        <QuickQuoteVehicle />
      </BlocProvider>
    ),
    '/quickQuoteVehicleSummary': quoted => <QuickQuoteSummaryPage {...quoted} />,
  },
};
