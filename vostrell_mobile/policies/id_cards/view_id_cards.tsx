import { StyleSheet, View } from 'react-native';
import { useBloc, useBlocListener, useBlocState } from '../../../base/bloc_react';
import { navigator } from '../../../base/navigator';
import { usePageIsGone } from '../../../base/place_in_stack';
import { showAlert } from '../../../vostrell_ui/dialogs/platform_alert_dialog';
import { showSnackBar } from '../../../vostrell_ui/dialogs/snack_bar';
import { LoadingSpinner } from '../../../vostrell_ui/dialogs/spinner';
import { ActionView } from '../../../vostrell_ui/frame/action_view';
import { Copy, HelperText } from '../../../vostrell_ui/text/text';
import { VLColors } from '../../../vostrell_ui/theme/colors';
import { AppRating } from '../../common/rating/app_rating';
import { useSend } from '../../common/use_send';
import type { IdCard } from '../../services/policies/id_card';
import { generalMessage } from '../../settings';
import { IdCardsBloc, RemoveIdCardFromOfflineStorage, SaveIdCardToOfflineStorage } from './id_cards_bloc';
import { reportIdCard } from './report_id_card';
import { StackedIdCardsList } from './stacked_id_cards_list';

/** A signed-in customer's ID cards, of which each can be kept on the device. */
export function ViewIDCards() {
  const bloc = useBloc(IdCardsBloc);
  const send = useSend(bloc);
  const { data: idCards, hasFailed } = useBlocState(bloc);
  const pageIsGone = usePageIsGone();
  useBlocListener(bloc, async state => {
    if (state.hasFailed) {
      await showAlert({ message: generalMessage });
      if (!pageIsGone()) navigator.pop(); // to where the card can be asked for again
    }
  });

  async function star(card: IdCard) {
    const savedOffline = !card.savedOffline;
    if (savedOffline) AppRating.arm('RMA_Save_ID');
    const event = savedOffline ? new SaveIdCardToOfflineStorage(card) : new RemoveIdCardFromOfflineStorage(card);
    await send(event, { spinner: false });
    reportStored(card.copyWith({ savedOffline }));
  }

  return (
    <ActionView pageTitle="ID Cards" statusBarBrightness="dark" color={VLColors.blue}>
      <StackedIdCardsList idCards={idCards ?? []} isOnline onStar={star}>
        <View style={styles.texts}>
          <Copy text="See your ID cards without logging in" fontSize={24} />
          <Copy text="Tap the star icon at the top right of each card to save that card for offline viewing." />
          <HelperText text="Note: Not all ID cards may be available for saving or sharing." />
        </View>
        {!idCards && !hasFailed && <LoadingSpinner color={VLColors.blue} />}
      </StackedIdCardsList>
    </ActionView>
  );
}

function reportStored(card: IdCard) {
  const { title = '', policyType, savedOffline } = card;
  showSnackBar({
    message: `${title} \n ${policyType} ID card has been ${savedOffline ? 'saved for' : 'removed from'} offline viewing.`,
    color: savedOffline ? '#7CB342' : '#FFF59D',
  });
  if (savedOffline) reportIdCard('save_id_card', card);
}

const styles = StyleSheet.create({ texts: { padding: 20, gap: 15 } });
