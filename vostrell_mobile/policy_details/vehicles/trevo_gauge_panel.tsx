/*
 * Draws the mileage section of a vehicle's details: a coloured disc with the miles driven, lines
 * about the period and the device, and a sentence that compares the driving with the estimate. The
 * data comes from the one `telematics` object handed in; only the clock time is taken here. Device
 * status and estimate are both read from the first program enrolment. When the estimate or the
 * direction of the trend is missing, the sentence drops out and the rest of the panel stays. The
 * colour rule is exported, so the list of vehicles can paint its dots like the disc.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { DateFormatter } from '../../../base/date_formatter';
import { VLOutlineButton } from '../../../vostrell_ui/buttons/buttons';
import { GlyphCircle } from '../../../vostrell_ui/choices/glyph_circle';
import { VLListDivider } from '../../../vostrell_ui/frame/list_divider';
import { Icon } from '../../../vostrell_ui/icons';
import { Copy, VLText } from '../../../vostrell_ui/text/text';
import { VLColors } from '../../../vostrell_ui/theme/colors';
import { Textify } from '../../common/elements/textify';
import { launchURL } from '../../common/links';
import type { Telematics } from '../../services/vehicles/vehicle_trailer_covered';
import { settings } from '../../settings';
import { ButtonRow, Line } from '../tile_elements';

const { greenAccent, yellowAccent, redAccent, neutralWarm, black, white } = VLColors;
/**
 * The keys are typed `unknown` so that a lookup accepts whatever the status holds, even undefined.
 * Matching is exact: 'Good' would not find 'good'.
 */
const colorOfStatus = new Map<unknown, string>([
  ['good', greenAccent],
  ['warned', yellowAccent],
  ['breach', redAccent],
]);
/**
 * A status that is absent or not in the map gives the neutral colour, so callers need no fallback
 * of their own.
 */
export const mileageColor = ({ mileageStatus }: Telematics) => colorOfStatus.get(mileageStatus) ?? neutralWarm;

/** How much a vehicle of the pay-per-mile program was driven. */
export function TrevoGaugePanel({ telematics }: { telematics: Telematics }) {
  // The initializer runs once per mount, so the time does not move when the panel renders again.
  const [now] = useState(() => new Date());
  // An empty list of enrolments gives undefined here, and then there is no check mark. The list
  // itself must exist.
  const deviceStatus = telematics.programEnrollments.at(0)?.deviceStatus;
  return (
    <>
      <VLListDivider indent={16} />
      {Textify.headerStyleData('TrevoGauge Data')}
      <View style={styles.row}>
        <View style={[styles.half, styles.centered]}>
          <View accessible style={[styles.gauge, styles.centered, { backgroundColor: mileageColor(telematics) }]}>
            <Copy text={String(telematics.milesDriven ?? '--')} fontSize={30} fontWeight="700" color={black} />
            <Copy text="miles" color={black} />
          </View>
        </View>
        <View style={styles.half}>
          <Line label="Current Period" value={telematics.currentPeriod} />
          <View style={styles.row}>
            <Line label="Device" value={deviceStatus} />
            {deviceStatus === 'Active' && (
              <GlyphCircle icon="check" size={22} color={white} fill={greenAccent} borderColor={greenAccent} />
            )}
          </View>
          <Line label="Last Updated" value={`Today at ${DateFormatter.format(now, 'h:mm a')}`} />
        </View>
      </View>
      <Trend telematics={telematics} />
      <ButtonRow isCentered>
        <VLOutlineButton text="More TrevoGauge Details" onPressed={() => launchURL(settings.web.trevoGauge)} />
      </ButtonRow>
    </>
  );
}

function Trend({ telematics }: { telematics: Telematics }) {
  // The default replaces undefined only. A delta of 0 shows no arrow, yet the sentence still
  // appears.
  const { trendDelta = 0, trendDirection, underEstimated, programEnrollments } = telematics;
  const estimate = programEnrollments.at(0)?.estimatedMileage;
  // Compared with undefined and not by truthiness, so that an estimate of 0 keeps its sentence.
  if (estimate === undefined || trendDirection === undefined) return null;
  // The comparison `trendDelta > 0` yields a boolean. A bare `trendDelta &&` would put the number
  // 0 straight into a View, which React Native does not allow outside a text element.
  return (
    <View style={[styles.row, styles.trend]}>
      {trendDelta > 0 && (
        <Icon name={underEstimated ? 'trendDown' : 'trendUp'} color={underEstimated ? greenAccent : redAccent} />
      )}
      <VLText style={styles.sentence}>
        <Copy text={String(trendDelta)} fontWeight="700" />
        {` ${trendDirection} your monthly miles estimated of `}
        <Copy text={String(estimate)} fontWeight="700" />
      </VLText>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  half: { flex: 1 },
  centered: { alignItems: 'center', justifyContent: 'center' },
  gauge: { width: 140, height: 140, borderRadius: 70 },
  trend: { justifyContent: 'center', gap: 8, padding: 16 },
  sentence: { flexShrink: 1 },
});
