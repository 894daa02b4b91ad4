/*
 * Shows the page of one vehicle or trailer: name, garaging address, interested companies, VIN, and
 * the mileage panel if there is telematics. The arguments mix two things: flags that decide what
 * is visible, and the data that a change needs to start. The flags are split off first, and the
 * remainder goes unchanged to replacing, editing or removing.
 */
import { Fragment } from 'react';
import { VLOutlineButton } from '../../../vostrell_ui/buttons/buttons';
import { Textify } from '../../common/elements/textify';
import { formatAddressData } from '../../services/accounts/address_text';
import type { VehicleTrailerCovered } from '../../services/vehicles/vehicle_trailer_covered';
import { type VehicleToChange, editVehicle, removeVehicle, replaceVehicle } from '../../vehicle_changes/start_change';
import { DetailsFrame } from '../details_frame';
import { ButtonRow, Line } from '../tile_elements';
import { TrevoGaugePanel } from './trevo_gauge_panel';

export interface VehicleDetailsArguments extends VehicleToChange {
  /** Else it is a trailer. */
  isVehicle: boolean;
  canMakePolicyChange: boolean;
  /**
   * Has an effect only together with `canMakePolicyChange`, because the Remove button sits inside
   * that row.
   */
  canRemoveVehicle: boolean;
}

/** One vehicle or trailer; the changes of a vehicle start here. */
export function VehicleDetails({
  isVehicle,
  canMakePolicyChange,
  canRemoveVehicle,
  ...start
}: VehicleDetailsArguments) {
  // `start` is what is left after the three flags. A field added to `VehicleToChange` therefore
  // reaches the change functions without an edit here.
  const { vehicle } = start;
  const { displayName, garageLocation, vin, telematics } = vehicle;
  return (
    <DetailsFrame pageTitle="Vehicle details">
      {Textify.headerStyleData(displayName)}
      <Line label="Garaging address" value={garageLocation && formatAddressData(garageLocation)} />
      {isVehicle && <Holders vehicle={vehicle} />}
      <Line label="VIN" value={vin} />
      {canMakePolicyChange && (
        <ButtonRow isCentered>
          <VLOutlineButton text="Replace" onPressed={() => replaceVehicle(start)} />
          <VLOutlineButton text="Edit details" onPressed={() => editVehicle(start)} />
          {canRemoveVehicle && <VLOutlineButton text="Remove" onPressed={() => removeVehicle(start)} />}
        </ButtonRow>
      )}
      {telematics && <TrevoGaugePanel telematics={telematics} />}
    </DetailsFrame>
  );
}

/**
 * Entries without a company name and those of type 'AdditionalInsured_Ext' are dropped. The filter
 * compares the type exactly, the headings ignore case: 'Lien' gets the lien heading, while
 * 'Lessor' gets the lease heading only on an 'auto'. Other types show just name and address.
 */
const Holders = ({ vehicle: { additionalInterests = [], vehicleType } }: { vehicle: VehicleTrailerCovered }) =>
  additionalInterests
    .filter(({ companyName, additionalInterestType: type }) => companyName && type !== 'AdditionalInsured_Ext')
    .map(({ companyName, additionalInterestType: type, address }, index) => (
      <Fragment key={index}>
        {type?.toUpperCase() === 'LIEN' && Textify.headerStyleData('Lien holder:')}
        {type?.toUpperCase() === 'LESSOR' && vehicleType === 'auto' && Textify.headerStyleData('Lease holder:')}
        <Line label={companyName} value={formatAddressData(address)} />
      </Fragment>
    ));
