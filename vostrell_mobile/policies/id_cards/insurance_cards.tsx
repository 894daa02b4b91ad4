import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { BlocProvider, useBloc, useBlocState } from '../../../base/bloc_react';
import { VLOutlineButton } from '../../../vostrell_ui/buttons/buttons';
import { Copy } from '../../../vostrell_ui/text/text';
import { VLColors } from '../../../vostrell_ui/theme/colors';
import { claimsPages } from '../../claims/pages';
import { LoadSavedIdCards, OfflineIdCardsBloc, RemoveOfflineCardFromStorage } from './offline_id_cards_bloc';
import { StackedIdCardsList } from './stacked_id_cards_list';

/** The ID cards kept on the device, for a visitor who isn't signed in: a page of the signed-out home. */
export const InsuranceCards = () => (
  <BlocProvider holders={[[OfflineIdCardsBloc, () => new OfflineIdCardsBloc().add(new LoadSavedIdCards())]]}>
    <SavedCards />
  </BlocProvider>
);

const openAccidentChecklist = () => claimsPages.open('/accidentalDots');

function SavedCards() {
  const bloc = useBloc(OfflineIdCardsBloc);
  const { data: idCards = [] } = useBlocState(bloc);
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.page, { marginBottom: bottom }]}>
      <StackedIdCardsList
        idCards={idCards}
        isOnline={false}
        onStar={card => bloc.submit(new RemoveOfflineCardFromStorage(card))}
      >
        <View style={styles.texts}>
          <Copy text="Insurance ID cards" color={VLColors.white} fontSize={24} role="heading" />
          <View style={styles.hints}>
            <Copy text="Don't see your ID card?" color={VLColors.white} fontWeight="500" />
            <Copy text="•  You may not have saved an ID card" color={VLColors.white} />
            <Copy text="•  Some policy types don't have ID cards" color={VLColors.white} />
          </View>
          <VLOutlineButton
            text="Go to the Accident Checklist"
            icon="list"
            color={VLColors.white}
            onPressed={openAccidentChecklist}
          />
        </View>
      </StackedIdCardsList>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  texts: { paddingHorizontal: 20, paddingBottom: 20, gap: 20 },
  hints: { gap: 5 },
});
