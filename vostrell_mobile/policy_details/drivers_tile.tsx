import { View } from 'react-native';
import { toTitleCase } from '../../base/title_case';
import { VLOutlineButton } from '../../vostrell_ui/buttons/buttons';
import { Textify } from '../common/elements/textify';
import type { Driver } from '../services/policy_details/driver';
import { ButtonRow, Divided, Line } from './tile_elements';

interface DriversTileProps {
  drivers: readonly Driver[];
  canMakePolicyChange: boolean;
}

/** Who is on the policy; the changes of drivers start here. */
export function DriversTile({ drivers, canMakePolicyChange }: DriversTileProps) {
  return (
    <>
      {canMakePolicyChange && (
        <ButtonRow>
          <VLOutlineButton text="Add driver" />
        </ButtonRow>
      )}
      <Divided>
        {drivers.map((driver, index) => {
          const name = toTitleCase(driver.driverDisplayName ?? '');
          return (
            <View key={index} role="group" aria-label={name}>
              {Textify.headerStyleData(name, toTitleCase(driver.displayRelationToPNI))}
              <Line label="Date of birth" value={driver.dateOfBirth} />
              <Line label="Marital status" value={driver.displayMaritalStatus} />
              {driver.drives && <License driver={driver} />}
              {driver.drives && canMakePolicyChange && (
                <ButtonRow>
                  {!driver.isPrimaryNamedInsured && drivers.length > 1 && <VLOutlineButton text="Remove" />}
                  <VLOutlineButton text="Edit details" />
                </ButtonRow>
              )}
            </View>
          );
        })}
      </Divided>
    </>
  );
}

const License = ({ driver: { isInternationalLicense, licenseState, licenseNumber } }: { driver: Driver }) =>
  isInternationalLicense ? (
    <Line label="Driver's license type" value="International" />
  ) : (
    <>
      <Line label="Driver's license state" value={licenseState} />
      <Line label="Driver's license number" value={licenseNumber?.slice(-4).padStart(licenseNumber.length, '*')} />
    </>
  );
