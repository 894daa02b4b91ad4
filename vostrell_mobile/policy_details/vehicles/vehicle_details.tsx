import { Fragment } from 'react';
import { VLOutlineButton } from '../../../vostrell_ui/buttons/buttons';
import { Textify } from '../../common/elements/textify';
import { formatAddressData } from '../../services/accounts/address_text';
import type { VehicleTrailerCovered } from '../../services/vehicles/vehicle_trailer_covered';
import { DetailsFrame } from '../details_frame';
import { ButtonRow, Line } from '../tile_elements';
import { TrevoGaugePanel } from './trevo_gauge_panel';

export interface VehicleDetailsArguments {
  vehicle: VehicleTrailerCovered;
  /** Else it is a trailer. */
  isVehicle: boolean;
  canMakePolicyChange: boolean;
  canRemoveVehicle: boolean;
}

/** One vehicle or trailer; the changes of a vehicle start here. */
export function VehicleDetails({ vehicle, isVehicle, canMakePolicyChange, canRemoveVehicle }: VehicleDetailsArguments) {
  const { displayName, garageLocation, vin, telematics } = vehicle;
  return (
    <DetailsFrame pageTitle="Vehicle details">
      {Textify.headerStyleData(displayName)}
      <Line label="Garaging address" value={garageLocation && formatAddressData(garageLocation)} />
      {isVehicle && <Holders vehicle={vehicle} />}
      <Line label="VIN" value={vin} />
      {canMakePolicyChange && (
        <ButtonRow isCentered>
          <VLOutlineButton text="Replace" />
          <VLOutlineButton text="Edit details" />
          {canRemoveVehicle && <VLOutlineButton text="Remove" />}
        </ButtonRow>
      )}
      {telematics && <TrevoGaugePanel telematics={telematics} />}
    </DetailsFrame>
  );
}

const Holders = ({ vehicle: { additionalInterests = [], vehicleType } }: { vehicle: VehicleTrailerCovered }) =>
  additionalInterests
    .filter(({ companyName, additionalInterestType: type }) => companyName && type !== 'AdditionalInsured_Ext')
    .map(({ companyName, additionalInterestType: type, address }, index) => (
      <Fragment key={index}>
        {type === 'LIEN' && Textify.headerStyleData('Lien holder:')}
        {type === 'LESSOR' && vehicleType === 'auto' && Textify.headerStyleData('Lease holder:')}
        <Line label={companyName} value={formatAddressData(address)} />
      </Fragment>
    ));
