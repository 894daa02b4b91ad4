/*
 * Shows the personal rate of return for the period chosen in a tab bar, or a text saying when it
 * will be available. The selected index is the only state, and it picks both the period's wording
 * and its figures. A help button in the heading explains how the rate is meant.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { IconButton } from '../../../vostrell_ui/buttons/icon_button';
import { showAlert } from '../../../vostrell_ui/dialogs/platform_alert_dialog';
import { PlatformTabBar } from '../../../vostrell_ui/frame/platform_tab_bar';
import { Copy } from '../../../vostrell_ui/text/text';
import { VLColors } from '../../../vostrell_ui/theme/colors';
import type { PeriodReturn } from './retirement_plan_details';
import { Section, grey } from './section';

/**
 * Matched to the returns by position, so the order must stay that of the service's list: the year
 * to date first, then the last year.
 */
const periods = [
  { tab: 'YTD', tooEarly: 'Your personal rate of return will be available once you reach three months of investing.' },
  {
    tab: '1 Year',
    tooEarly: 'Your personal rate of return will be available once you hit the one-year mark of your investing.',
  },
];

/**
 * Serves both as the heading of the alert and as the spoken label of the help button.
 */
const title = 'Rate of Return Information';
const explanation = [
  'Your personal rate of return* is an estimate of the return of your defined contribution account for the period shown. It considers your balance at the start of the period, your contributions and withdrawals, the growth or decline of the assets in your account, and your ending balance.',
  'It is net of fees, and leaves out outstanding participant loans and self-directed brokerage assets. Past performance does not guarantee future performance.',
  '* An annualized rate of return is a hypothetical rate that, had it been earned constantly each year, would have produced the same result over the whole period.',
].join('\n\n');

/** The personal rate of return. */
export function RateOfReturnSection({ returns }: { returns: readonly PeriodReturn[] }) {
  const [index, setIndex] = useState(0);
  // The list may be shorter than the tabs. With one period, at(1) is undefined, the empty object
  // leaves all three fields undefined, and the tooEarly text is shown.
  const { gainLoss, dateStart, dateEnd } = returns.at(index) ?? {};
  const explain = () => showAlert({ title, message: explanation, dismissible: false });
  return (
    <Section
      title="Rate of return"
      action={<IconButton icon="help" semanticLabel={title} color={VLColors.blue} onPressed={explain} />}
    >
      <View accessible style={styles.period}>
        {gainLoss && dateStart && dateEnd ? (
          <>
            <Copy text={percent(gainLoss)} color={gainLoss < 0 ? VLColors.redAccent : VLColors.green} fontSize={40} />
            <Copy text={`${dateStart} - ${dateEnd}`} color={grey} />
          </>
        ) : (
          <Copy text={periods[index].tooEarly} color={grey} />
        )}
      </View>
      <PlatformTabBar tabs={periods.map(({ tab }) => tab)} selectedIndex={index} onChanged={setIndex} />
    </Section>
  );
}

/**
 * Whole numbers get one decimal and others stay as they are: 5 becomes '+5.0 %', 3.25 becomes
 * '+3.25 %' and -2 becomes '-2.0 %', its minus coming from the number itself.
 */
const percent = (rate: number) => `${rate > 0 ? '+' : ''}${Number.isInteger(rate) ? rate.toFixed(1) : rate} %`;

/**
 * The minimum height limits how far the tab bar below moves when figures and text change places.
 */
const styles = StyleSheet.create({ period: { minHeight: 80, alignItems: 'center', justifyContent: 'center' } });
