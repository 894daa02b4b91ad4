/*
 * Shows how to reach one repair shop: a tile with its address that opens the place in maps, and a
 * tile that calls it. Each tile depends on its own data, so a shop may show both, one or neither.
 * Maps gets the real street even where firstLine replaces it in the title.
 */
import { joined } from '../../../../base/joined';
import { VLColors } from '../../../../vostrell_ui/theme/colors';
import { CallTile, ContactTile } from '../../../common/elements/contact_tile';
import { showInMaps } from '../../../common/places/show_in_maps';
import type { RepairShop } from '../models/repair_shop';

interface ShopContactProps {
  shop: RepairShop;
  /** The first line of the address; the street unless given. */
  firstLine?: string;
}

/** The way to a shop, and its phone. */
export function ShopContact({ shop, firstLine }: ShopContactProps) {
  const { addressLine1, city, state, postalCode, latitude, longitude } = shop.primaryAddress ?? {};
  // Five characters of the postal code are enough here: 17101-2345 reads 17101.
  const town = joined(', ', city, joined(' ', state, postalCode?.slice(0, 5)));
  const address = joined(', ', addressLine1, town);
  return (
    <>
      {address !== '' && (
        <ContactTile
          icon="place"
          title={joined('\n', firstLine ?? addressLine1, town)}
          color={VLColors.teal}
          onPressed={() => showInMaps({ title: shop.shopName, latitude, longitude, address })}
        />
      )}
      {!!shop.workNumber && <CallTile title="Phone number" phone={shop.workNumber} color={VLColors.teal} />}
    </>
  );
}
