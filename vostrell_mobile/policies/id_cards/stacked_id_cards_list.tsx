import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppRating } from '../../common/rating/app_rating';
import { Util } from '../../common/util';
import type { IdCard } from '../../services/policies/id_card';
import { CtmEventRequest } from '../../telemetry/ctm_events_bloc';
import { IdCardItem } from './id_card_item';
import { reportIdCard } from './report_id_card';
import { shareIdCard } from './share_id_card';

interface StackedIdCardsListProps {
  idCards: readonly IdCard[];
  /** Whether a signed-in customer sees them. */
  isOnline: boolean;
  /** Keeps the card on the device, or no longer. */
  onStar(card: IdCard): void;
}

const keyOf = ({ storageKey, policyNumber }: IdCard) => `${storageKey} ${policyNumber}`;

/** The cards lie fanned out at the foot of the page; a pressed one comes to the top and fills the page. */
export function StackedIdCardsList({ idCards, isOnline, onStar }: StackedIdCardsListProps) {
  const [height, setHeight] = useState(0);
  const [first, setFirst] = useState<string>();
  const [isOpen, setIsOpen] = useState(false);
  const keys = idCards.map(keyOf);
  const order = first && keys.includes(first) ? [first, ...keys.filter(key => key !== first)] : keys;
  const open = isOpen && order[0] === first ? first : undefined;
  const gap = open ? 20 : Math.min(58, (height - 20) / idCards.length);

  const toggle = (card: IdCard) => {
    setIsOpen(!open);
    if (!open) {
      setFirst(keyOf(card));
      reportOpened(card, isOnline);
    } else if (isOnline) setFirst(undefined); // the card goes back to its place
  };

  return (
    <View
      style={styles.stack}
      pointerEvents="box-none"
      onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height || height)}
    >
      {height > 0 &&
        idCards.map(card => {
          const key = keyOf(card);
          const position = order.indexOf(key);
          const place =
            key === open
              ? { top: 0, height }
              : { top: height - 20 - gap * (idCards.length - position), height: height - 100 };
          return (
            <View key={key} style={[styles.stack, { zIndex: position }]} pointerEvents="box-none">
              <IdCardItem
                {...place}
                card={card}
                isOpen={key === open}
                onHeaderPressed={() => toggle(card)}
                onShare={() => share(card, isOnline)}
                onStar={() => onStar(card)}
              />
            </View>
          );
        })}
    </View>
  );
}

function reportOpened(card: IdCard, isOnline: boolean) {
  reportIdCard('view_id_card', card, { offline: String(!isOnline) });
  if (!isOnline) return;
  Util.submitCtmEvent(
    new CtmEventRequest({
      agreementNumber: card.policyNumber,
      ctmEventType: 'VIEW_ID_CARDS_OR_POLICY_DOCS',
      actionCaptured: card.isTemporary ? 'Temporary Insurance ID Card' : 'Insurance ID Cards',
    }),
  );
}

function share(card: IdCard, isOnline: boolean) {
  AppRating.arm('RMA_Share_ID');
  reportIdCard('share_id_card', card, { offline: !isOnline });
  return shareIdCard(card);
}

const styles = StyleSheet.create({
  stack: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0, overflow: 'hidden' },
});
