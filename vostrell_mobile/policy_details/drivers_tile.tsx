/*
 * Lists the people on a policy with their personal data and, for those who drive, their licence.
 * Adding, editing and removing all go through one start function, which receives the kind of
 * change and, except for adding, the driver concerned. Without permission to change the policy the
 * buttons disappear and the data stays. Removing is further limited: the primary named insured
 * cannot be removed, nor can the last remaining person.
 */
import { View } from 'react-native';
import { toTitleCase } from '../../base/title_case';
import { VLOutlineButton } from '../../vostrell_ui/buttons/buttons';
import { Textify } from '../common/elements/textify';
import { useStartDriverChange } from '../driver_changes/use_start_driver_change';
import type { Driver } from '../services/policy_details/driver';
import { ButtonRow, Divided, Line } from './tile_elements';

interface DriversTileProps {
  drivers: readonly Driver[];
  canMakePolicyChange: boolean;
}

/** Who is on the policy; the changes of drivers start here. */
export function DriversTile({ drivers, canMakePolicyChange }: DriversTileProps) {
  const start = useStartDriverChange();
  return (
    <>
      {canMakePolicyChange && (
        <ButtonRow>
          <VLOutlineButton text="Add driver" onPressed={() => start('ADD_DRIVER')} />
        </ButtonRow>
      )}
      <Divided>
        {drivers.map((driver, index) => {
          // Names may come in capitals: 'ANN LEE' becomes 'Ann Lee'. The same text is the heading
          // and the label of the group, by which the tests find a driver.
          const name = toTitleCase(driver.driverDisplayName ?? '');
          return (
            <View key={index} role="group" aria-label={name}>
              {Textify.headerStyleData(name, toTitleCase(driver.displayRelationToPNI))}
              <Line label="Date of birth" value={driver.dateOfBirth} />
              <Line label="Marital status" value={driver.displayMaritalStatus} />
              {driver.drives && <License driver={driver} />}
              {driver.drives && canMakePolicyChange && (
                <ButtonRow>
                  {!driver.isPrimaryNamedInsured && drivers.length > 1 && (
                    <VLOutlineButton text="Remove" onPressed={() => start('REMOVE_DRIVER', driver)} />
                  )}
                  <VLOutlineButton text="Edit details" onPressed={() => start('EDIT_DRIVER', driver)} />
                </ButtonRow>
              )}
            </View>
          );
        })}
      </Divided>
    </>
  );
}

/**
 * An international licence shows its type alone, leaving out state and number even if they are
 * present.
 */
const License = ({ driver: { isInternationalLicense, licenseState, maskedLicenseNumber } }: { driver: Driver }) =>
  isInternationalLicense ? (
    <Line label="Driver's license type" value="International" />
  ) : (
    <>
      <Line label="Driver's license state" value={licenseState} />
      <Line label="Driver's license number" value={maskedLicenseNumber} />
    </>
  );
