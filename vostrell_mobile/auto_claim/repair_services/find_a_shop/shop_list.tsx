/*
 * Lets the customer search for a place, shows the repair shops found there on a map and in a
 * sortable list, and keeps the one that is tapped. A search has two stages: the search bar hands
 * over the look-up of a place, then a SearchShops event goes to the bloc, whose state supplies the
 * shops. Order, marked shop and the first stage of the search are local state, while the shops and
 * a failed place come from the claim. A tap on a map marker only marks a shop; a tap on its tile
 * stores the shop and opens the next step.
 */
import { useEffect, useRef, useState } from 'react';
import { Keyboard, StyleSheet, View, useWindowDimensions } from 'react-native';
import { useBloc, useBlocListener, useBlocState } from '../../../../base/bloc_react';
import { usePageIsGone, usePageIsOpen } from '../../../../base/place_in_stack';
import { showSnackBar } from '../../../../vostrell_ui/dialogs/snack_bar';
import { ActionView } from '../../../../vostrell_ui/frame/action_view';
import { LoadingSwitch } from '../../../../vostrell_ui/notices/loading_switch';
import { AppPicker } from '../../../../vostrell_ui/pickers/app_picker';
import { Copy } from '../../../../vostrell_ui/text/text';
import { VLColors } from '../../../../vostrell_ui/theme/colors';
import { homeAddressText } from '../../../claims/models/claim_location';
import { useSend } from '../../../common/use_send';
import { generalMessage } from '../../../settings';
import { AutoClaimBloc } from '../../auto_claim_bloc';
import { stepAfterShopList } from '../../next_step';
import { steps } from '../../steps';
import { shopTypeNames } from '../models/choices';
import type { RepairShop } from '../models/repair_shop';
import { TopBackButton } from '../service_page';
import { ShopMap } from '../shop_map';
import { KeepRepairAnswer, SearchShops } from '../state/services_events';
import { ShopsFoundState, howToSearch, noShopsMessage } from '../state/shop_search';
import { SearchBar, useSuggestions } from './search_bar';
import { type SearchedPlace, isSearchedShopNameNotListed } from './searched_place';
import { type ShopOrder, shopOrders, sortRepairShops } from './shop_order';
import { ShopTilePlaceholders, ShopTiles } from './shop_tiles';

/** The shops of the chosen type, on a map and in a list. */
export function ShopList() {
  const bloc = useBloc(AutoClaimBloc);
  const claim = useBlocState(bloc);
  const send = useSend(bloc);
  const { showNotice, closeNotice } = useNotice();
  const suggestions = useSuggestions();
  const pageIsGone = usePageIsGone();
  const mapHeight = useWindowDimensions().height >= 690 ? 350 : 250;
  const [order, setOrder] = useState<ShopOrder>('Distance');
  const [markedShopID, setMarkedShopID] = useState<string>();
  // Covers the look-up of the place, of which the bloc knows nothing yet; isBusy joins it with the
  // bloc's own search.
  const [isSearching, setIsSearching] = useState(false);

  // Whatever is not 'bastrynAuto', a missing repair included, is searched as 'driveIn'.
  const type = claim.repair?.type === 'bastrynAuto' ? 'bastrynAuto' : 'driveIn';
  const shops = claim.repair?.repairShops ?? [];
  const isBusy = isSearching || Boolean(claim.repair?.isSearching);
  const failedPlace = claim.repair?.failedPlace;

  // Serves the picker and the arrival of new shops. The mark is dropped, and the changed order,
  // being the key of ShopTiles, mounts the list anew at its top.
  const sortBy = (chosen: ShopOrder) => {
    suggestions.close();
    setOrder(chosen);
    setMarkedShopID(undefined);
  };
  // Listening to the bloc rather than to the result of send also covers a search begun by onRetry.
  // Only an empty list brings the notice, not a missing one.
  useBlocListener(bloc, state => {
    if (!(state instanceof ShopsFoundState)) return;
    sortBy('Distance');
    if (state.repair?.repairShops?.length === 0) showNotice(noShopsMessage(type), 7);
  });

  const searchAround = async (place: SearchedPlace) => {
    const { repair } = await send(new SearchShops(type, place.location), {
      spinner: false,
      showFailure({ message }) {
        // These are the shops of the render in which the search began.
        if (shops.length > 0) showNotice(message, 7); // else it stands in place of the list
      },
      onFailure: () => setIsSearching(false),
    });
    // Reads the shops from the state that send returned, because the variable shops still holds
    // the earlier render's list. An empty result is left to the listener, which has its own notice
    // for it.
    const found = repair?.repairShops ?? [];
    if (found.length > 0 && isSearchedShopNameNotListed(place, found)) {
      showNotice(`This shop is not a part of the ${shopTypeNames[type]}`, 5);
    }
  };
  const onSearch = async (lookUp: Promise<SearchedPlace | undefined>) => {
    closeNotice();
    setIsSearching(true);
    // Folds three outcomes into one value: a place, the advice howToSearch when nothing was found,
    // or the general message when the look-up failed. A string thus means a notice and no search
    // for shops.
    const found = await lookUp.then(place => place ?? howToSearch).catch(() => generalMessage);
    // The customer may leave during the look-up; then neither a notice nor a search may follow.
    if (pageIsGone()) return;
    if (typeof found === 'string') showNotice(found, found === howToSearch ? 3 : 7);
    else await searchAround(found);
    setIsSearching(false);
  };

  const onShopTap = async (shop: RepairShop) => {
    Keyboard.dismiss();
    suggestions.close();
    // The mark stays only if it is on the tapped shop, so that list and map do not highlight a
    // different one from the shop chosen.
    if (shop.shopID !== markedShopID) setMarkedShopID(undefined);
    // Awaited, so that the next step does not open before the choice has been handled.
    await send(new KeepRepairAnswer({ serviceProvider: shop }));
    steps.open(stepAfterShopList(type));
  };

  return (
    <ActionView
      pageTitle="Find a repair shop"
      statusBarBrightness="light"
      color={VLColors.teal}
      progress={100}
      leading={<TopBackButton />}
      resizeToAvoidBottomInset={false}
    >
      <View style={styles.sortRow}>{!isBusy && <SortBy order={order} onSelected={sortBy} />}</View>
      <View style={[styles.mapArea, { height: mapHeight }]}>
        <View style={isBusy && styles.faded}>
          <ShopMap
            repairShops={sortRepairShops(shops, 'Distance')}
            address={homeAddressText(claim.autoClaimFnol.insuredHomeAddress)}
            height={mapHeight}
            zoom={10}
            chosenShopID={markedShopID}
            onMarkerTap={setMarkedShopID}
          />
        </View>
        <SearchBar suggestions={suggestions} isBusy={isBusy} onSearch={onSearch} />
      </View>
      <LoadingSwitch
        state={isBusy ? {} : { data: sortRepairShops(shops, order), hasFailed: !!failedPlace && shops.length === 0 }}
        placeholder={<ShopTilePlaceholders />}
        failure={<Copy text={generalMessage} style={styles.failure} />}
        onRetry={() => failedPlace && bloc.submit(new SearchShops(type, failedPlace))}
      >
        {sorted => <ShopTiles key={order} shops={sorted} markedShopID={markedShopID} onTap={onShopTap} />}
      </LoadingSwitch>
    </ActionView>
  );
}

/** One notice at a time. It ends with the page, lest it cover the foot of the next one. */
function useNotice() {
  const close = useRef<() => unknown>(undefined);
  const isOpen = usePageIsOpen();
  // The cleanup runs when isOpen changes and when the page unmounts. It reads the ref only then,
  // and so closes the latest notice, not the one present when the effect ran.
  useEffect(() => () => void close.current?.(), [isOpen]);
  return {
    showNotice(message: string, seconds: number) {
      close.current = showSnackBar({ message, color: VLColors.teal25, duration: seconds * 1000 });
    },
    closeNotice: () => close.current?.(),
  };
}

/**
 * ShopList leaves this out while busy, so it is mounted anew after a search and gives the picker
 * the order then in force.
 */
const SortBy = ({ order, onSelected }: { order: ShopOrder; onSelected(order: ShopOrder): void }) => (
  <>
    <Copy text="Sort by:" />
    <View style={styles.select}>
      <AppPicker
        semanticLabel="Sort by"
        initialValue={order}
        options={shopOrders.map(value => ({ value }))}
        style={styles.order}
        onSelected={onSelected}
      />
    </View>
  </>
);

/**
 * The minimum height of sortRow keeps the map from jumping up while the picker is absent.
 */
const styles = StyleSheet.create({
  sortRow: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: 10,
    minHeight: 56,
    paddingHorizontal: 20,
  },
  select: { minWidth: 125 },
  order: { fontSize: 16 },
  mapArea: { backgroundColor: VLColors.neutralCool1 },
  failure: { paddingTop: 20, paddingHorizontal: 20 },
  faded: { opacity: 0.25 },
});
