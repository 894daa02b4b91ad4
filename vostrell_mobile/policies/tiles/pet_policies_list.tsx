import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { VLOutlineButton } from '../../../vostrell_ui/buttons/buttons';
import { VLColors } from '../../../vostrell_ui/theme/colors';
import { launchURL } from '../../common/links';
import type { Agreement } from '../../services/policies/agreement';
import { settings } from '../../settings';
import { insured } from './tile_lines';
import { TileElements, TileHeader, TileSubheader, tileStyles } from './tile_parts';

/** All pets of the customer in one tile. */
export const PetPoliciesList = ({ pets }: { pets: readonly Agreement[] }) => (
  <View style={tileStyles.tile}>
    <TileHeader icon="pet" title={pets.length === 1 ? 'Pet policy' : 'Pet policies'} />
    {pets.map((pet, index) => (
      <Fragment key={index}>
        {index > 0 && <View style={styles.divider} />}
        <TileSubheader value={pet.description} />
        <TileElements lines={insured(pet)} />
      </Fragment>
    ))}
    <VLOutlineButton
      text={`Visit ${new URL(settings.web.petMembers).hostname}`}
      color={VLColors.white}
      onPressed={() => launchURL(settings.web.petMembers)}
    />
  </View>
);

const styles = StyleSheet.create({ divider: { height: 1, backgroundColor: VLColors.blue50 } });
