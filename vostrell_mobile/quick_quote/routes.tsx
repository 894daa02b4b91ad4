import { BlocProvider } from '../../base/bloc_react';
import type { Route, RouteTables } from '../../base/routes';
import { FetchVehicleYearsEvent, VehicleChoiceBloc } from '../vehicle_changes/catalogue/vehicle_choice_bloc';
import { VinBloc } from '../vehicle_changes/catalogue/vin_bloc';
import type { QuickQuoteArguments } from './open_quick_quote';
import { QuickQuoteBloc } from './quick_quote_bloc';
import { QuickQuoteSummaryPage, type QuoteInFlow } from './quick_quote_summary_page';
import { QuickQuoteVehicle } from './quick_quote_vehicle';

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
          [VehicleChoiceBloc, () => new VehicleChoiceBloc().add(new FetchVehicleYearsEvent())],
        ]}
      >
        <QuickQuoteVehicle />
      </BlocProvider>
    ),
    '/quickQuoteVehicleSummary': quoted => <QuickQuoteSummaryPage {...quoted} />,
  },
};
