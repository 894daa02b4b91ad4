import { StyleSheet, View } from 'react-native';
import { links } from '../../../platform/phone/links';
import { FadingButton } from '../../../vostrell_ui/buttons/fading_button';
import { showActionSheet } from '../../../vostrell_ui/dialogs/action_sheet';
import { ActionView } from '../../../vostrell_ui/frame/action_view';
import { DefaultPageScroll } from '../../../vostrell_ui/frame/page_scroll';
import { Icon, type IconName } from '../../../vostrell_ui/icons';
import { Copy, breakable } from '../../../vostrell_ui/text/text';
import { VLColors } from '../../../vostrell_ui/theme/colors';
import { Util } from '../../common/util';
import type { Agreement, SocialMedia } from '../../services/policies/agreement';
import { VLGoogleMaps } from './vl_google_maps';

/** How to reach an insurance agent. */
export function AgentDetail({ agent }: { agent: Agreement }) {
  const { fullName, phone, email, address, socialMedia } = agent;
  const website = agent.website?.toLowerCase();
  const place = address?.toStringNoLineBreaks();
  return (
    <ActionView pageTitle="Agent Information" statusBarBrightness="dark" color={VLColors.blue}>
      <DefaultPageScroll>
        {place && <VLGoogleMaps address={place} />}
        <View style={styles.name}>
          {fullName && <Copy text={fullName} fontSize={30} fontWeight="300" role="heading" />}
          <Copy text="Insurance Agent" />
        </View>
        {phone && <Contact icon="phone" title="Phone" subtitle={phone} onPressed={() => call(phone)} />}
        {email && (
          <Contact
            icon="mail"
            title="Email"
            subtitle={breakable(email)}
            onPressed={() => Util.launchURL(`mailto:${email}`)}
          />
        )}
        {place && (
          <Contact icon="place" title="Address" subtitle={String(address)} onPressed={() => Util.launchMap(place)} />
        )}
        {website && (
          <Contact
            icon="website"
            title="Visit Website"
            subtitle={website}
            onPressed={() => links.open(`http://${website}`)} // unasked: Android answers for https alone
          />
        )}
        {socialMedia && <Contact icon="socialMedia" title="Social Media" onPressed={() => choose(socialMedia)} />}
      </DefaultPageScroll>
    </ActionView>
  );
}

/** Agents' numbers often come without the country's 1. */
function call(phone: string) {
  const digits = Util.unformatPhoneNumber(phone);
  return Util.launchURL(`tel:+${digits.length === 10 ? '1' : ''}${digits}`);
}

/** The sheet stays open when the network cannot be opened. */
const choose = (socialMedia: readonly SocialMedia[]) =>
  showActionSheet(
    socialMedia.map(({ domainType = '', url = '' }) => ({
      text: domainType,
      async onPressed(close) {
        await Util.launchURL(url);
        close();
      },
    })),
  );

interface ContactProps {
  icon: IconName;
  title: string;
  subtitle?: string;
  onPressed(): void;
}

const Contact = ({ icon, title, subtitle, onPressed }: ContactProps) => (
  <FadingButton onPressed={onPressed} style={styles.contact}>
    <View style={styles.badge}>
      <Icon name={icon} size={28} color={VLColors.white} />
    </View>
    <View style={styles.text}>
      <Copy text={title} fontWeight="500" />
      {subtitle && <Copy text={subtitle} fontSize={14} color={VLColors.neutralCool10} />}
    </View>
  </FadingButton>
);

const styles = StyleSheet.create({
  name: { padding: 20, gap: 5 },
  contact: { flexDirection: 'row', alignItems: 'center', gap: 15, paddingVertical: 10, paddingHorizontal: 20 },
  badge: {
    width: 50,
    height: 50,
    borderRadius: 25,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: VLColors.blue,
  },
  text: { flex: 1, gap: 2 },
});
