/*
 * Looks up a shop's opening hours by its name and town, once the page is shown, and lists them in
 * two columns. A failed search and a place without hours end in the same short message, so the
 * rest of the page never depends on the search.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Copy } from '../../../../vostrell_ui/text/text';
import { VLColors } from '../../../../vostrell_ui/theme/colors';
import { formatLinearLocationAddress } from '../../../claims/models/claim_location';
import type { RepairShop } from '../models/repair_shop';
import { PlaceSearch } from '../place_search';

/** When the shop is open, as far as the place search knows. */
export function FacilityHours({ shop }: { shop: RepairShop }) {
  const { city, state, postalCode } = shop.primaryAddress ?? {};
  // State keeps the query of the first render. If the claim is given up and the shop turns into
  // the empty one, no second search starts.
  const [query] = useState(
    formatLinearLocationAddress({ streetAddress: shop.shopName, city, state, zipCode: postalCode }),
  );
  // An empty list means that the search is still running and shows nothing; undefined means that
  // no hours were found and brings the message.
  const [hours, setHours] = useState<readonly string[] | undefined>([]);
  useEffect(() => {
    const search = PlaceSearch.details(query).catch(() => undefined);
    void search.then(place => setHours(place?.openingHours?.weekdayText));
  }, [query]);
  return (
    <>
      <Copy text="Facility hours" role="heading" color={VLColors.teal} fontSize={20} fontWeight="600" />
      <View style={styles.days}>
        {hours?.map(day => <Copy key={day} text={day.replaceAll(': ', '\n')} fontSize={14} style={styles.day} />) ?? (
          <Copy text="Cannot load hours for this establishment." />
        )}
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  days: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 12, marginTop: 12 },
  day: { width: '50%' },
});
