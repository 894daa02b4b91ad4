/*
 * Lists coverages under a title, each row with its name, cost and current value. A row starts from
 * the coverage as the policy has it and looks up by key whether the pending change has chosen or
 * rated it. Opening a row hands on the policy's version, not the rated one, because the details
 * page compares the two itself.
 */
import { StyleSheet, View } from 'react-native';
import { Copy } from '../../../vostrell_ui/text/text';
import { VLColors } from '../../../vostrell_ui/theme/colors';
import type { Coverage } from '../../services/policy_details/coverage';
import { Divided, LinkRow } from '../tile_elements';
import type { ViewManageCoveragesState } from './view_manage_coverages_bloc';

interface Rows {
  change: ViewManageCoveragesState;
  onOpen(coverage: Coverage): void;
}

export const CoverageList = ({
  title,
  coverages,
  ...rows
}: Rows & { title: string; coverages: readonly Coverage[] }) => (
  <>
    <Copy text={title} color={VLColors.blue} fontSize={24} fontWeight="700" role="heading" style={styles.title} />
    <Divided indent={0}>
      {coverages.map((coverage, index) => (
        <CoverageRow key={index} listed={coverage} {...rows} />
      ))}
    </Divided>
  </>
);

const costOf = (coverage: Coverage | undefined) => coverage?.coverageCost.at(0)?.actualTermAmount?.amount;

/** Bold is what the change has touched: the customer's choice, and a cost that has moved. */
function CoverageRow({ listed, change, onOpen }: Rows & { listed: Coverage }) {
  const rated = change.ratedCoverages.get(listed.key);
  const isChosen = change.chosenCoverages.has(listed.key);
  // A rated coverage without any cost entry doesn't count as moved; otherwise the missing amount
  // would differ from the listed one and the row would turn bold.
  const hasNewCost = !!rated?.coverageCost.length && costOf(rated) !== costOf(listed);
  // A choice that costs the same still shows its rated version, so the new value appears. A choice
  // that has not been rated shows the listed values.
  const shown = rated && (isChosen || hasNewCost) ? rated : listed;
  const fontWeight = isChosen ? '700' : undefined;
  return (
    <LinkRow onPressed={() => onOpen(listed)}>
      <View style={styles.line}>
        <Copy text={shown.name ?? ''} color={VLColors.blue} fontSize={18} fontWeight={fontWeight} style={styles.name} />
        <Copy
          text={shown.monthlyCoverageAmount ?? listed.monthlyCoverageAmount ?? ''}
          fontWeight={hasNewCost ? '700' : undefined}
        />
      </View>
      <Copy
        text={shown.coverageDetail ?? shown.selectedValue.at(0)?.description ?? ''}
        fontSize={14}
        fontWeight={fontWeight}
      />
    </LinkRow>
  );
}

const styles = StyleSheet.create({
  title: { paddingTop: 20, paddingBottom: 6, paddingHorizontal: 16 },
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: 10 },
  name: { flexGrow: 1, flexBasis: '60%' },
});
