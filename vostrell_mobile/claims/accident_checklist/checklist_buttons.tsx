/*
 * Supplies the buttons that the checklist places in its pages and bottom bar: one to call for
 * help, one to take a photo and one to finish. The first two share the look of RoundButton and
 * differ in what a tap starts. The finishing button depends on AuthBloc for what it offers and on
 * PoliciesBloc for what it hands to the claim.
 */
import { StyleSheet } from 'react-native';
import { useBloc, useBlocState } from '../../../base/bloc_react';
import { navigator } from '../../../base/navigator';
import { takePicture } from '../../../platform/phone/camera';
import { saveToGallery } from '../../../platform/phone/gallery';
import { VLPrimaryButton } from '../../../vostrell_ui/buttons/buttons';
import { FadingButton } from '../../../vostrell_ui/buttons/fading_button';
import { GlyphCircle } from '../../../vostrell_ui/choices/glyph_circle';
import { showAlert } from '../../../vostrell_ui/dialogs/platform_alert_dialog';
import type { IconName } from '../../../vostrell_ui/icons';
import { Copy } from '../../../vostrell_ui/text/text';
import { VLColors } from '../../../vostrell_ui/theme/colors';
import { callNumber } from '../../common/call_number';
import { AuthBloc } from '../../services/auth_bloc';
import { PoliciesBloc } from '../../services/policies/policies_bloc';
import { isAutoOrProperty, startClaim } from '../start/start_claim';

export const Call911Button = () => <RoundButton icon="phone" text="Call 911" onPressed={() => callNumber('911')} />;

export const TakePhotosButton = () => <RoundButton icon="camera" text="Take photos now?" onPressed={takePhoto} />;

async function takePhoto() {
  const picture = await takePicture().catch(() => undefined); // a customer who refuses the camera goes on without
  // Without a picture nothing is saved and nothing is said. A failed save does speak up, since the
  // customer would otherwise believe that the photo is in the gallery.
  if (picture) await saveToGallery(picture).catch(() => showAlert({ message: notSaved }));
}

const notSaved =
  "Your photo could not be saved. Please take it again with your phone's own camera app, or allow this app to add photos in your phone's settings.";

/** Leads a signed-in customer into a claim, and anybody else out of the checklist. */
export function FinishButton() {
  // Selects a plain yes or no from the state, as the button needs to know that there is an
  // identity but not whose.
  const isSignedIn = useBlocState(useBloc(AuthBloc), ({ identity }) => identity !== undefined);
  const policies = useBloc(PoliciesBloc);
  if (!isSignedIn) return <VLPrimaryButton text="Done" onPressed={() => navigator.pop()} />;
  // The policies are read at the tap, so those that arrive after the button was drawn still count.
  // While there are none, startClaim gets undefined, and the customer sees a general message and
  // stays on the checklist.
  const start = () =>
    startClaim(policies.state.data?.agreements?.filter(isAutoOrProperty), 'Claims Auto FNOL _ Select policy');
  return <VLPrimaryButton text="Start a claim" onPressed={start} />;
}

const RoundButton = ({ icon, text, onPressed }: { icon: IconName; text: string; onPressed(): void }) => (
  <FadingButton onPressed={onPressed} style={styles.round}>
    <GlyphCircle icon={icon} borderColor={VLColors.teal} size={100} />
    <Copy text={text} color={VLColors.teal} fontSize={18} fontWeight="600" />
  </FadingButton>
);

const styles = StyleSheet.create({ round: { alignSelf: 'center', alignItems: 'center', gap: 10, marginTop: 30 } });
