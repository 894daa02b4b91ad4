import { useState } from 'react';
import { View } from 'react-native';
import type { Loadable } from '../../../base/bloc';
import { LoadingSwitch } from '../../../vostrell_ui/notices/loading_switch';
import { AppExpansionTile, useAccordion } from '../../../vostrell_ui/sections/expansion_tile';
import { type SummaryRow, SummaryRows } from '../../../vostrell_ui/sections/summary_rows';
import { Copy } from '../../../vostrell_ui/text/text';
import { VLColors } from '../../../vostrell_ui/theme/colors';
import { Example } from './example';

const answers: Record<string, SummaryRow[]> = {
  'Incident details': [
    { label: 'Cause of incident', value: 'Hail' },
    { label: 'What happened', value: 'A storm passed over the parking lot while we were at work.', isLong: true },
    { label: 'Police notified', value: undefined, otherwise: 'N/A' },
  ],
  'Contact details': [
    { label: 'Reported by', value: 'Ann Sample' },
    { label: 'Mobile phone', value: '217-555-0142' },
  ],
};

export function Summaries() {
  const section = useAccordion('Incident details');
  return (
    <>
      <Example of="Sections of which one is open">
        <View>
          {Object.entries(answers).map(([title, rows]) => (
            <AppExpansionTile
              key={title}
              title={<Copy text={title} fontSize={18} fontWeight="500" />}
              expandedColor={VLColors.neutralCool}
              {...section(title)}
            >
              <SummaryRows rows={rows} />
            </AppExpansionTile>
          ))}
        </View>
      </Example>
      <Example of="What comes at the second try">
        <SecondTry />
      </Example>
    </>
  );
}

function SecondTry() {
  const [state, setState] = useState<Loadable<SummaryRow[]>>({ hasFailed: true });
  const retry = () => {
    setState({});
    setTimeout(() => setState({ data: [{ label: 'Minimum due', value: '$142.35' }] }), 1000);
  };
  return (
    <LoadingSwitch state={state} onRetry={retry}>
      {rows => <SummaryRows rows={rows} />}
    </LoadingSwitch>
  );
}
