import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { VLTertiaryButton } from '../../../vostrell_ui/buttons/buttons';
import { ContextSwitcher } from '../../../vostrell_ui/context_switcher';
import { VLDragButton } from '../../../vostrell_ui/drag_to_confirm';
import { Copy } from '../../../vostrell_ui/text/text';
import { VLColors } from '../../../vostrell_ui/theme/colors';
import { Example } from './example';

export const Confirming = () => (
  <>
    <Payment />
    <Example of="Disabled">
      <VLDragButton dragText="Drag to confirm" buttonText="Submit" disabled />
    </Example>
    <Example of="A switch between two contexts">
      <Switch />
    </Example>
  </>
);

function Payment() {
  const [payments, setPayments] = useState(0);
  const [reset, setReset] = useState<() => void>();
  const pay = (resetButton: () => void) => {
    setPayments(payments + 1);
    setReset(() => resetButton);
  };
  return (
    <Example of="Dragged to the end it confirms once">
      <VLDragButton dragText="Drag to Pay" buttonText="Submit payment" onConfirm={pay} />
      <Copy text={`Payments: ${payments}`} aria-live="polite" />
      <VLTertiaryButton text="Reset" isDisabled={!reset} onPressed={reset} />
    </Example>
  );
}

function Switch() {
  const [selected, select] = useState('Personal');
  return (
    <View style={styles.strip}>
      <ContextSwitcher
        firstLabel="Personal"
        secondLabel="Commercial"
        selected={selected}
        activeColor={VLColors.blue}
        inactiveColor={VLColors.blueDark}
        onChanged={select}
      />
    </View>
  );
}

const styles = StyleSheet.create({ strip: { padding: 15, alignItems: 'center', backgroundColor: VLColors.blue } });
