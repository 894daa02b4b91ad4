/*
 * Writes an address as text in two layouts that differ only in what follows the city.
 */
import { capitalized } from '../../../base/title_case';
import type { UIDisplayAddress } from './ui_display_address';

/**
 * Each part brings its own separator, so a missing part leaves none behind; join writes undefined
 * as nothing.
 */
const addressText = (address: UIDisplayAddress | undefined, afterCity: string) =>
  [
    address?.addressLine1 && `${address.addressLine1}\n`,
    address?.addressLine2 && `${capitalized(address.addressLine2)}\n`,
    address?.city && capitalized(address.city) + afterCity,
    address?.state && `${address.state} `,
    address?.postalCode,
  ].join('');

export const formatAddressData = (address: UIDisplayAddress | undefined) => addressText(address, ', ');

/** For an address offered as a choice. */
export const formatAddressForOption = (address: UIDisplayAddress | undefined) => addressText(address, ',\n ');
