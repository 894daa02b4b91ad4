import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { DateFormatter } from '../../../base/date_formatter';
import { VLOutlineButton } from '../../../vostrell_ui/frame/buttons';
import { VLColors } from '../../../vostrell_ui/theme/colors';
import { Util } from '../../common/util';
import type { Agreement } from '../../services/policies/agreement';
import { settings } from '../../settings';
import { TileElements, TileHeader, TileSubheader, tileStyles } from './tile_parts';

/** All pets of the customer in one tile. */
export const PetPoliciesList = ({ pets }: { pets: readonly Agreement[] }) => (
  <View style={tileStyles.tile}>
    <TileHeader icon="pet" title={pets.length === 1 ? 'Pet policy' : 'Pet policies'} />
    {pets.map(({ number, description, endDate }, index) => (
      <Fragment key={index}>
        {index > 0 && <View style={styles.divider} />}
        <TileSubheader value={description} />
        <TileElements
          lines={[
            { label: 'Policy number', value: number },
            { label: 'Effective through', value: DateFormatter.longDate(endDate) },
          ]}
        />
      </Fragment>
    ))}
    <VLOutlineButton
      text={`Visit ${new URL(settings.web.petMembers).hostname}`}
      color={VLColors.white}
      onPressed={() => Util.launchURL(settings.web.petMembers)}
    />
  </View>
);

const styles = StyleSheet.create({ divider: { height: 1, backgroundColor: VLColors.blue50 } });
