import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useBloc, useBlocState } from '../../../base/bloc_react';
import { loadedLater } from '../../../base/loaded_later';
import { navigator, useBackGuard } from '../../../base/navigator';
import { announce } from '../../../platform/accessibility/screen_reader';
import type * as Sortable from '../../../platform/screen/sortable_list';
import { VLPrimaryButton, VLSecondaryButton } from '../../../vostrell_ui/buttons/buttons';
import { TextButton } from '../../../vostrell_ui/buttons/text_button';
import { showSuccess } from '../../../vostrell_ui/dialogs/confirmation_modal';
import { ActionView } from '../../../vostrell_ui/frame/action_view';
import { BottomActionBar } from '../../../vostrell_ui/frame/bottom_action_bar';
import { Copy } from '../../../vostrell_ui/text/text';
import { VLColors } from '../../../vostrell_ui/theme/colors';
import { confirmLeaving } from '../../common/elements/cancel_wizard';
import { AppRating } from '../../common/rating/app_rating';
import { Reports } from '../../common/reports';
import { useSend } from '../../common/use_send';
import { PoliciesBloc, ResetPolicyOrder, SavePolicyOrder } from '../../services/policies/policies_bloc';
import { PolicyPosition, PolicyReorderUserPreference } from '../../services/policies/saved_policy_order';
import { goBackTo } from '../../services/session';
import { signedInCustomer } from '../../services/signed_in_customer';
import { type Entry, entriesOf } from '../policy_groups';
import { ReorderCard } from './reorder_card';
import { getReorderButtonConfigData } from './reorder_config';

/** Its library is as large as the whole app. */
const SortableList = loadedLater(
  async () => (await import('../../../platform/screen/sortable_list')).SortableList,
) as typeof Sortable.SortableList;

const standardInstruction = 'Press and hold the tile to activate drag and drop to move your accounts. Then press Save.';

interface Card {
  key: string;
  entry: Entry;
}

/** Lets customers put their policies in an order of their own. */
export function PolicyReorderableDisplay() {
  const policies = useBloc(PoliciesBloc);
  const send = useSend(policies);
  const { displayList = [] } = useBlocState(policies);
  const [cards, setCards] = useState<Card[]>(() =>
    entriesOf(displayList).map((entry, index) => ({ key: String(index), entry })),
  );
  const [instruction] = useState(() => getReorderButtonConfigData()?.helperContent ?? standardInstruction);

  useBackGuard(mayLeave);

  const move = (card: Card, by: number) => {
    const from = cards.indexOf(card);
    const to = from + by;
    if (to < 0 || to >= cards.length) return;
    const others = cards.filter(other => other !== card);
    setCards([...others.slice(0, to), card, ...others.slice(to)]);
    announce(`Position ${to + 1} of ${cards.length}`);
  };

  async function store(event: SavePolicyOrder | ResetPolicyOrder) {
    const { hasCustomOrder } = await send(event, { spinner: false });
    if (hasCustomOrder) AppRating.arm('RMA_Dig_Exp_Policy_Order');
    if (await showSuccess({ color: VLColors.vostrellBlue, seconds: 1.5 })) goBackTo();
  }
  const reset = () => {
    report('Reset');
    void store(new ResetPolicyOrder(signedInCustomer().ecn));
  };
  const save = () => {
    const preferredList = cards
      .flatMap(({ entry }) => entry)
      .map(({ tileType, reference }, index) => new PolicyPosition({ tileType, reference, order: index + 1 }));
    report('Save', { Tile_order: preferredList.map(({ tileType = '' }) => tileType).join(', ') });
    const userEcn = signedInCustomer().ecn;
    void store(new SavePolicyOrder(new PolicyReorderUserPreference({ userEcn, preferredList })));
  };

  return (
    <ActionView
      pageTitle="Reorder your policies"
      statusBarBrightness="dark"
      color={VLColors.blue}
      leading={<TextButton text="Cancel" color={VLColors.white} onPressed={cancel} />}
      bottomBar={
        <BottomActionBar>
          <VLSecondaryButton text="Reset" onPressed={reset} />
          <VLPrimaryButton text="Save" onPressed={save} />
        </BottomActionBar>
      }
    >
      <SortableList
        items={cards}
        draw={card => <ReorderCard entry={card.entry} onMove={by => move(card, by)} />}
        onSorted={setCards}
        header={<Copy text={instruction} style={styles.instruction} />}
        insets={styles.page}
      />
    </ActionView>
  );
}

const report = (button: string, more = {}) =>
  Reports.fireAnalyticsEvent('Reorder_policies', { parameters: { Button_select: button, ...more } });

function cancel() {
  report('Cancel');
  void navigator.back();
}

const mayLeave = () => confirmLeaving({ title: '', cancelText: 'GO BACK', confirmText: 'OK' });

const styles = StyleSheet.create({
  page: { padding: 15, gap: 15 },
  instruction: { paddingBottom: 15, borderBottomWidth: 1, borderColor: VLColors.neutralCool2 },
});
