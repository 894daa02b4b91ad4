import { useEffect, useState } from 'react';
import { Animated, Easing, Image, Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { IconButton } from '../../../vostrell_ui/buttons/icon_button';
import { ShareButton } from '../../../vostrell_ui/buttons/share_button';
import { Icon, type IconName } from '../../../vostrell_ui/icons';
import { useMotion } from '../../../vostrell_ui/motion';
import { Copy } from '../../../vostrell_ui/text/text';
import { VLColors } from '../../../vostrell_ui/theme/colors';
import { type IdCard, IdCardPolicyType } from '../../services/policies/id_card';

const icons: Record<IdCardPolicyType, IconName> = {
  [IdCardPolicyType.auto]: 'car',
  [IdCardPolicyType.pet]: 'pet',
};

interface IDCardItemProps {
  card: IdCard;
  isOpen: boolean;
  /** In the stack; the first lies lowest. */
  position: number;
  /** Where the card stands; it glides there. */
  top: number;
  height: number;
  onHeaderPressed(): void;
  onShare(): void;
  /** Keeps the card on the device, or no longer. */
  onStar(): void;
}

export function IDCardItem({ card, isOpen, position, top, height, ...on }: IDCardItemProps) {
  const { title = '', policyType, savedOffline, isTemporary } = card;
  const place = { top: useMotion(top, 300, easeIn), height: useMotion(height, 300, easeIn) };
  return (
    <Animated.View style={[styles.card, place, { zIndex: position }]}>
      <View style={styles.header}>
        <Pressable role="button" aria-expanded={isOpen} onPress={on.onHeaderPressed} style={styles.title}>
          <Icon name={icons[policyType]} size={37} color={VLColors.white} />
          <Copy
            text={title}
            color={VLColors.white}
            maxFontSizeMultiplier={1.2}
            numberOfLines={1}
            style={styles.titleText}
          />
        </Pressable>
        <ShareButton onPressed={on.onShare} />
        {!isTemporary && (
          <IconButton
            icon={savedOffline ? 'star' : 'starOutline'}
            semanticLabel={savedOffline ? 'Remove from offline viewing' : 'Save for offline viewing'}
            size={30}
            color={VLColors.white}
            onPressed={on.onStar}
          />
        )}
      </View>
      <ScrollView style={styles.body}>{isOpen && <Picture card={card} />}</ScrollView>
    </Animated.View>
  );
}

/** The whole card, as wide as the screen. */
function Picture({ card: { title = '', encodedImage } }: { card: IdCard }) {
  const uri = `data:image/png;base64,${encodedImage}`;
  const [aspectRatio, setAspectRatio] = useState(1.6);
  useEffect(() => {
    Image.getSize(
      uri,
      (width, height) => setAspectRatio(width / height),
      () => {},
    );
  }, [uri]);
  return (
    <Image source={{ uri }} accessible aria-label={`ID card ${title}`} style={[styles.picture, { aspectRatio }]} />
  );
}

const easeIn = Easing.in(Easing.ease);

const styles = StyleSheet.create({
  card: {
    position: 'absolute',
    left: 5,
    right: 5,
    borderTopLeftRadius: 10,
    borderTopRightRadius: 10,
    boxShadow: '0 -1px 5px #0008',
  },
  header: {
    height: 70,
    flexDirection: 'row',
    alignItems: 'center',
    paddingRight: 8,
    borderTopLeftRadius: 10,
    borderTopRightRadius: 10,
    backgroundColor: VLColors.blueDark,
  },
  title: { flex: 1, height: '100%', flexDirection: 'row', alignItems: 'center', gap: 10, paddingLeft: 12 },
  titleText: { flex: 1 },
  body: { flex: 1, padding: 5, backgroundColor: VLColors.white },
  picture: { width: '100%' },
});
