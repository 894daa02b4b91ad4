import { type ReactNode, useState } from 'react';
import { type LayoutChangeEvent, StyleSheet, View } from 'react-native';
import { clipped } from '../../../platform/screen/clipped';
import { DefaultPageScroll } from '../../../vostrell_ui/frame/page_scroll';
import { AppRating } from '../../common/rating/app_rating';
import { Reports } from '../../common/reports';
import type { IdCard } from '../../services/policies/id_card';
import { CtmEventRequest } from '../../telemetry/ctm_events_bloc';
import { IDCardItem } from './id_card_item';
import { reportIdCard } from './report_id_card';
import { shareIdCard } from './share_id_card';

interface StackedIdCardsListProps {
  idCards: readonly IdCard[];
  /** Whether a signed-in customer sees them. */
  isOnline: boolean;
  /** Keeps the card on the device, or no longer. */
  onStar(card: IdCard): void;
  /** What the page says at its top. */
  children: ReactNode;
}

/** A card keeps its key when another leaves the list, unless the two are alike. */
const keysOf = (cards: readonly IdCard[]) =>
  cards.map((card, index) => {
    const twinsBefore = cards.slice(0, index).filter(other => other.isLike(card)).length;
    return `${card.storageKey} ${card.policyNumber} ${twinsBefore}`;
  });

/** The cards lie fanned out at the foot of the page; a pressed one comes to the top and fills the page. */
export function StackedIdCardsList({ idCards, isOnline, onStar, children }: StackedIdCardsListProps) {
  const [height, measurePage] = useHeight();
  const [textHeight, measureText] = useHeight();
  const [first, setFirst] = useState<string>();
  const [isOpen, setIsOpen] = useState(false);
  const keys = keysOf(idCards);
  const inFront = keys.filter(key => key === first);
  const order = [...inFront, ...keys.filter(key => key !== first)];
  const open = isOpen ? inFront[0] : undefined;

  /** The closed cards leave the text in view, unless their titles need the room. */
  const each = (room: number) => (room - 20) / idCards.length;
  const closedGap = Math.min(58, each(height), Math.max(46, each(height - textHeight)));
  const gap = open ? 20 : closedGap;

  const toggle = (card: IdCard, key: string) => {
    setIsOpen(!open);
    if (!open) {
      setFirst(key);
      reportOpened(card, isOnline);
    } else if (isOnline) setFirst(undefined); // the card goes back to its place
  };

  return (
    <View style={[styles.page, clipped]} onLayout={measurePage}>
      <View style={[styles.page, idCards.length > 0 && { marginBottom: 20 + closedGap * idCards.length }]}>
        <DefaultPageScroll>
          <View onLayout={measureText}>{children}</View>
        </DefaultPageScroll>
      </View>
      {height > 0 &&
        idCards.map((card, index) => {
          const key = keys[index];
          const position = order.indexOf(key);
          return (
            <IDCardItem
              key={key}
              card={card}
              isOpen={key === open}
              position={position}
              top={key === open ? 0 : height - 20 - gap * (idCards.length - position)}
              height={key === open ? height : height - 100}
              onHeaderPressed={() => toggle(card, key)}
              onShare={() => share(card, isOnline)}
              onStar={() => onStar(card)}
            />
          );
        })}
    </View>
  );
}

/** A covered page has no height in a browser; the one before counts then. */
function useHeight() {
  const [height, setHeight] = useState(0);
  const measure = ({ nativeEvent }: LayoutChangeEvent) => setHeight(nativeEvent.layout.height || height);
  return [height, measure] as const;
}

function reportOpened(card: IdCard, isOnline: boolean) {
  reportIdCard('view_id_card', card, { offline: String(!isOnline) });
  if (!isOnline) return;
  Reports.submitCtmEvent(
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

const styles = StyleSheet.create({ page: { flex: 1 } });
