/*
 * Draws the claims tab's tiles: one for each claim worth showing, and a separate one that opens
 * the accident checklist. ClaimTiles drops the general claims, sorts the rest and hands them to
 * ClaimTile, which looks up the icon and title by type. Both sorts of tile share TileTitle and the
 * same styles, so they line up.
 */
import { StyleSheet, View } from 'react-native';
import { DateFormatter } from '../../../base/date_formatter';
import { FadingButton } from '../../../vostrell_ui/buttons/fading_button';
import { Icon, type IconName } from '../../../vostrell_ui/icons';
import { Copy } from '../../../vostrell_ui/text/text';
import { VLColors } from '../../../vostrell_ui/theme/colors';
import type { Claim } from '../models/claim';
import { claimsPages } from '../pages';

interface Title {
  icon: IconName;
  text: string;
}

/**
 * A type that is not listed here, such as BOAT, still gets a tile with its details, but without a
 * title row.
 */
const titles = new Map<string | undefined, Title>([
  ['PROPERTY', { icon: 'home', text: 'Property claim' }],
  ['AUTO', { icon: 'car', text: 'Auto claim' }],
  ['GLASS', { icon: 'glass', text: 'Glass claim' }],
]);

/**
 * Compares the numbers as text. With a = '200' and b = '100' it gives 0 - 1 = -1, so '200' comes
 * first; equal numbers give 0 and keep their order.
 */
const highestNumberFirst = ({ claimNumber: a = '' }: Claim, { claimNumber: b = '' }: Claim) =>
  Number(a < b) - Number(a > b);

/**
 * The filter has to come before the sort: it returns a new array, so sorting in place leaves the
 * caller's list as it was.
 */
export const ClaimTiles = ({ claims }: { claims: readonly Claim[] }) => (
  <View role="list">
    {claims
      .filter(({ type }) => type !== 'GENERAL')
      .sort(highestNumberFirst)
      .map((claim, index) => (
        <ClaimTile key={index} claim={claim} />
      ))}
  </View>
);

function ClaimTile({ claim: { type, claimNumber = 'N/A', incidentDate } }: { claim: Claim }) {
  const title = titles.get(type);
  return (
    <View role="listitem" style={styles.tile}>
      {title && (
        <View style={styles.row}>
          <TileTitle {...title} role="heading" />
        </View>
      )}
      <View style={styles.details}>
        <Detail label="Claim number" value={claimNumber} align="left" />
        <Detail label="Incident date" value={DateFormatter.appDate(incidentDate)} align="right" />
      </View>
    </View>
  );
}

const openAccidentChecklist = () => claimsPages.open('/accidentalDots');

export const AccidentChecklist = () => (
  <View style={styles.tile}>
    <FadingButton onPressed={openAccidentChecklist} style={styles.row}>
      <TileTitle icon="checklist" text="Accident Checklist" />
      <Icon name="forward" size={30} />
    </FadingButton>
  </View>
);

const TileTitle = ({ icon, text, role }: Title & { role?: 'heading' }) => (
  <>
    <Icon name={icon} size={60} />
    <Copy text={text} fontSize={20} fontWeight="700" maxFontSizeMultiplier={1.2} role={role} style={styles.fill} />
  </>
);

/**
 * Being accessible as a whole, the label and its value are read out together as one element.
 */
const Detail = ({ label, value, align }: { label: string; value: string; align: 'left' | 'right' }) => (
  <View accessible style={styles.fill}>
    <Copy text={label} color={VLColors.blueMutedAccent} fontSize={14} style={{ textAlign: align }} />
    <Copy text={value} fontSize={14} style={{ textAlign: align }} />
  </View>
);

const styles = StyleSheet.create({
  tile: { padding: 20, gap: 10, borderBottomWidth: StyleSheet.hairlineWidth, borderColor: VLColors.teal50 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  details: { flexDirection: 'row', gap: 10 },
  fill: { flex: 1 },
});
