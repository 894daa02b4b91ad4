import { StyleSheet, View } from 'react-native';
import { FadingButton } from '../../../vostrell_ui/buttons/fading_button';
import { Icon, type IconName } from '../../../vostrell_ui/icons';
import { Copy, breakable } from '../../../vostrell_ui/text/text';
import { VLColors } from '../../../vostrell_ui/theme/colors';
import { callNumber } from '../call_number';
import { type LinkOptions, launchURL } from '../links';

interface ContactTileProps {
  icon: IconName;
  title: string;
  subtitle?: string;
  color?: string;
  onPressed(): void;
}

/** One way to reach somebody. */
export const ContactTile = ({ icon, title, subtitle, color = VLColors.blue, onPressed }: ContactTileProps) => (
  <FadingButton onPressed={onPressed} style={styles.contact}>
    <View style={[styles.badge, { backgroundColor: color }]}>
      <Icon name={icon} size={28} color={VLColors.white} />
    </View>
    <View style={styles.text}>
      <Copy text={title} fontWeight="500" />
      {subtitle && <Copy text={subtitle} fontSize={14} color={VLColors.neutralCool10} />}
    </View>
  </FadingButton>
);

type Looks = Partial<Pick<ContactTileProps, 'title' | 'color'>>;

export const CallTile = ({ phone, title = 'Phone', color, ...report }: { phone: string } & Looks & LinkOptions) => (
  <ContactTile icon="phone" title={title} subtitle={phone} color={color} onPressed={() => callNumber(phone, report)} />
);

export const MailTile = ({ email, title = 'Email', color, ...report }: { email: string } & Looks & LinkOptions) => (
  <ContactTile
    icon="mail"
    title={title}
    subtitle={breakable(email)}
    color={color}
    onPressed={() => launchURL(`mailto:${email}`, report)}
  />
);

const styles = StyleSheet.create({
  contact: { flexDirection: 'row', alignItems: 'center', gap: 15, paddingVertical: 10, paddingHorizontal: 20 },
  badge: {
    width: 50,
    height: 50,
    borderRadius: 25,
    alignItems: 'center',
    justifyContent: 'center',
  },
  text: { flex: 1, gap: 2 },
});
