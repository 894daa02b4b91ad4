/*
 * Lets the customer choose between three kinds of new payment method on one page. The selected
 * index picks the tab, its form and the fields together, and the tab's type decides whether onCard
 * or onBank gets the entries. The fields are keyed by the index, so a switch mounts them afresh;
 * otherwise Checking and Savings, which share bankFields, would keep the same inputs.
 */
import { Fragment, type ReactNode, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { navigator } from '../../../base/navigator';
import { useVLForm } from '../../../vostrell_ui/forms/form';
import type { ResetDrag } from '../../../vostrell_ui/frame/drag_bar';
import { PlatformTabBar } from '../../../vostrell_ui/frame/platform_tab_bar';
import { MethodForm } from './method_form';
import { type MethodType, warnOfLimit } from './method_limit';

/**
 * Two tabs share the type EFT, so a limit on bank accounts blocks both.
 */
const tabs = [
  { caption: 'Credit / Debit', pageTitle: 'Credit / Debit card', type: 'CARD' },
  { caption: 'Checking', pageTitle: 'Checking account', type: 'EFT' },
  { caption: 'Savings', pageTitle: 'Savings account', type: 'EFT' },
] as const;

export type BankAccountKind = 'Checking' | 'Savings';

interface MethodTabsProps<Card, Bank> {
  cardFields: ReactNode;
  bankFields: ReactNode;
  onCard(entries: Card, resetDrag: ResetDrag): Promise<unknown>;
  onBank(entries: Bank, kind: BankAccountKind, resetDrag: ResetDrag): Promise<unknown>;
  /** Of which the customer cannot save another. */
  blockedType?: MethodType;
}

/** Takes a new card, checking account or savings account. Each tab keeps its own entries. */
export function MethodTabs<Card, Bank>({
  cardFields,
  bankFields,
  onCard,
  onBank,
  blockedType,
}: MethodTabsProps<Card, Bank>) {
  // One form for each tab, in the order of tabs. The calls are written out because React needs the
  // same hooks on each render.
  const forms = [useVLForm(), useVLForm(), useVLForm()];
  // Opens the first tab that is not blocked: Checking (1) when cards are full, otherwise the card
  // tab (0). Since one type at most is blocked, there is always a match.
  const [index, setIndex] = useState(tabs.findIndex(({ type }) => type !== blockedType));
  const tab = tabs[index];

  // With cards blocked the page opens on Checking, and this tells why. Blocked bank accounts need
  // no word until one of their tabs is tapped.
  useEffect(() => {
    if (blockedType === 'CARD') void warnOfLimit('CARD');
  }, [blockedType]);

  async function open(next: number) {
    // A blocked tab is never selected. The warning appears instead, and the page closes if it
    // resolves to a truthy value.
    if (tabs[next].type !== blockedType) setIndex(next);
    else if (await warnOfLimit(blockedType)) navigator.pop();
  }

  return (
    <MethodForm
      pageTitle={tab.pageTitle}
      form={forms[index]}
      onSubmit={(entries, resetDrag) =>
        tab.type === 'CARD' ? onCard(entries, resetDrag) : onBank(entries, tab.caption, resetDrag)
      }
      header={
        <View style={styles.tabs}>
          <PlatformTabBar tabs={tabs.map(({ caption }) => caption)} selectedIndex={index} onChanged={open} />
        </View>
      }
    >
      <Fragment key={index}>{tab.type === 'CARD' ? cardFields : bankFields}</Fragment>
    </MethodForm>
  );
}

const styles = StyleSheet.create({ tabs: { paddingHorizontal: 20 } });
