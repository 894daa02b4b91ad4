/*
 * Shows how a plan's balance is invested: a sentence for a single asset, or a legend beside a
 * donut chart for several. Legend and chart walk the same list and take their colours by position,
 * which is what ties a slice to its label.
 */
import { arc, pie } from 'd3-shape';
import { Animated, StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { useRun } from '../../../vostrell_ui/motion';
import { Copy, HelperText, VLText } from '../../../vostrell_ui/text/text';
import { VLColors } from '../../../vostrell_ui/theme/colors';
import type { AssetBreakdown } from './retirement_plan_details';
import { AccountItem, Section } from './section';

interface Assets {
  assets: readonly AssetBreakdown[];
}

const { tealAccent, teal25, blue75, blue50, blueAccent, teal50, teal, yellowAccent, blueDark, tealDark } = VLColors;
const palette = [tealAccent, teal25, blue75, blue50, blueAccent, teal50, teal, yellowAccent, blueDark, tealDark];
/**
 * Colours repeat after the tenth asset: index 10 gives 10 % 10 = 0, the first colour again.
 */
const colorAt = (index: number) => palette[index % palette.length];

/**
 * Expects at least one asset, since an empty list would pass undefined to the message; the page
 * leaves the section out in that case.
 */
export const InvestmentsSection = ({ assets }: Assets) => (
  <Section title="Investments">
    {assets.length > 1 ? <MultiInvestments assets={assets} /> : <FullyInvestedMessage asset={assets[0]} />}
  </Section>
);

const FullyInvestedMessage = ({ asset }: { asset: AssetBreakdown }) => (
  <View accessible>
    <VLText>
      You are <Copy text="100%" fontWeight="700" /> invested in:
    </VLText>
    <Copy text={asset.fundName ?? asset.assetClass ?? ''} fontWeight="600" />
  </View>
);

const MultiInvestments = ({ assets }: Assets) => (
  <>
    <View style={styles.chart}>
      <View style={styles.legend}>
        {assets.map(({ assetClass = '', percentageOfTotalBalance: share = 0 }, index) => (
          <AccountItem key={index} label={assetClass} value={`${share}%`} color={colorAt(index)} />
        ))}
      </View>
      <InvestmentsDonutChart assets={assets} />
    </View>
    <HelperText text="Note: Because of rounding, percentages may not total 100%." />
  </>
);

/**
 * The ring runs from 90 - 25 = 65 to 90 units from the centre.
 */
const size = 180;
const radius = size / 2;
const ringWidth = 25;

function InvestmentsDonutChart({ assets }: Assets) {
  const entrance = useRun({ duration: 400 });
  const rotate = entrance.interpolate({ inputRange: [0, 1], outputRange: ['-90deg', '0deg'] });
  // By default d3 lays out the largest value first; null keeps the slices in the legend's order.
  // Angles follow each share of the sum, so rounded shares such as 33, 33 and 33 still close the
  // ring.
  const slices = pie().sortValues(null).padAngle(0.015)(assets.map(asset => asset.percentageOfTotalBalance ?? 0));
  // Arcs are drawn around the origin, so the viewBox starts at -90 on both axes to put the centre
  // in the middle.
  return (
    <Animated.View
      role="img"
      accessible
      aria-label="Chart of your investments"
      style={{ opacity: entrance, transform: [{ rotate }] }}
    >
      <Svg width={size} height={size} viewBox={`${-radius} ${-radius} ${size} ${size}`}>
        {slices.map((slice, index) => (
          <Path
            key={index}
            d={arc()({ ...slice, innerRadius: radius - ringWidth, outerRadius: radius }) ?? ''}
            fill={colorAt(index)}
          />
        ))}
      </Svg>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  chart: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'center', gap: 16 },
  legend: { flexGrow: 1, flexBasis: 150, gap: 10 },
});
