/*
 * Registers the two quick quote pages and settles who owns their blocs. The vehicle route creates
 * the quote, VIN and choice blocs; the summary route creates none and shares the quote bloc it
 * receives as an argument.
 */
import { BlocProvider, sharing } from '../../base/bloc_react';
import type { Route, RouteTables } from '../../base/routes';
import { VinBloc } from '../common/vin/vin_bloc';
import { LoadVehicleYears, VehicleChoiceBloc } from './new_vehicle/vehicle_choice_bloc';
import { QuickQuoteBloc, type Quote } from './quick_quote_bloc';
import { QuickQuoteSummaryPage } from './quick_quote_summary_page';
import { QuickQuoteVehicle } from './quick_quote_vehicle';
import type { QuickQuoteArguments } from './quoted_policy';

interface QuickQuoteRoutes {
  '/quickQuoteVehicle': Route<'policies', QuickQuoteArguments>;
  /** The page shows its quote until it has closed, and the holder drops it before that. */
  '/quickQuoteVehicleSummary': Route<'policies', { flow: QuickQuoteBloc; quote: Quote }>;
}
/**
 * Merges these names and their argument types into the app-wide `Routes`. It affects types only;
 * the pages themselves are registered by the table below.
 */
declare module '../../base/routes' {
  interface Routes extends QuickQuoteRoutes {}
}

/**
 * Provides an existing bloc, so that `useBloc(QuickQuoteBloc)` on the summary finds the one that
 * opened the policy change.
 */
const withQuotes = sharing(QuickQuoteBloc);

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
    '/quickQuoteVehicleSummary': ({ flow, quote }) => withQuotes(flow, <QuickQuoteSummaryPage {...quote} />),
  },
};
