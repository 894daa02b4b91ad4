import { StyleSheet, View } from 'react-native';
import { links } from '../../../platform/phone/links';
import { showActionSheet } from '../../../vostrell_ui/dialogs/action_sheet';
import { ActionView } from '../../../vostrell_ui/frame/action_view';
import { DefaultPageScroll } from '../../../vostrell_ui/frame/page_scroll';
import { Copy } from '../../../vostrell_ui/text/text';
import { VLColors } from '../../../vostrell_ui/theme/colors';
import { CallTile, ContactTile, MailTile } from '../../common/elements/contact_tile';
import { launchMap, launchURL } from '../../common/links';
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
        {phone && <CallTile phone={phone} />}
        {email && <MailTile email={email} />}
        {place && (
          <ContactTile icon="place" title="Address" subtitle={String(address)} onPressed={() => launchMap(place)} />
        )}
        {website && (
          <ContactTile
            icon="website"
            title="Visit Website"
            subtitle={website}
            onPressed={() => links.open(withScheme(website))} // unasked: Android answers for https alone
          />
        )}
        {socialMedia && <ContactTile icon="socialMedia" title="Social Media" onPressed={() => choose(socialMedia)} />}
      </DefaultPageScroll>
    </ActionView>
  );
}

const withScheme = (website: string) => (/^https?:\/\//.test(website) ? website : `http://${website}`);

/** The sheet stays open when the network cannot be opened. */
const choose = (socialMedia: readonly SocialMedia[]) =>
  showActionSheet(
    socialMedia.map(({ domainType = '', url = '' }) => ({
      text: domainType,
      async onPressed(close) {
        await launchURL(url);
        close();
      },
    })),
  );

const styles = StyleSheet.create({ name: { padding: 20, gap: 5 } });
