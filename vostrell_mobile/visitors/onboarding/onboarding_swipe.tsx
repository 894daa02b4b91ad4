import { StyleSheet, View } from 'react-native';
import { Icon } from '../../../vostrell_ui/icons';
import { Copy } from '../../../vostrell_ui/text/text';
import { VLColors } from '../../../vostrell_ui/theme/colors';
import { Phone } from '../pictures/drawings';
import { Moving } from '../pictures/moving';
import { OnboardingPage } from './onboarding_page';

export const OnboardingSwipe = () => (
  <OnboardingPage
    text="Swipe left and right to access Claims, Bills and Policies."
    picture={side => (
      <>
        <PhoneScreen side={side} />
        <Phone size={side} />
        <Finger side={side} />
      </>
    )}
  />
);

/** The way through a cycle of six steps: a title slides in, rests as long, and the next one follows. */
const cycle = <Frame,>(frame: (title: number) => Frame) =>
  Object.fromEntries(
    ['0%', '16.667%', '33.333%', '50%', '66.667%', '83.333%', '100%'].map((part, step) => [
      part,
      frame(Math.ceil(step / 2)),
    ]),
  );
const swipes = { duration: 4800, delay: 100, easing: 'ease-in-out' } as const;
const titles = ['Claims', 'Policies', 'Bills'];
const screenColors = [VLColors.blueDark, VLColors.greenDark, VLColors.tealDark, VLColors.blueDark];
const changingColor = cycle(title => ({ backgroundColor: screenColors[title] }));

/** The home of a signed-in customer, in small. */
function PhoneScreen({ side }: { side: number }) {
  const width = 0.35 * side;
  return (
    <Moving {...swipes} keyframes={changingColor} style={{ ...styles.screen, backgroundColor: screenColors[0] }}>
      <Moving
        {...swipes}
        keyframes={cycle(title => ({ transform: [{ translateX: -width * title }] }))}
        style={{ ...styles.titles, left: -0.185 * side }}
      >
        {[...titles, ...titles].map((title, index) => (
          <View key={index} style={[styles.title, { width, gap: 0.04 * side, paddingTop: 0.04 * side }]}>
            <Copy text={title} fontSize={0.05 * side} numberOfLines={1} maxFontSizeMultiplier={1} />
            <View style={[styles.tile, { height: 0.2 * side }]} />
            <View style={[styles.tile, { height: 0.2 * side }]} />
          </View>
        ))}
      </Moving>
    </Moving>
  );
}

/** Strokes to the left, and is lifted on its way back. */
const Finger = ({ side }: { side: number }) => (
  <Moving
    keyframes={{
      '0%': { transform: [{ translateX: 0 }, { scale: 1 }] },
      '50%': { transform: [{ translateX: -0.35 * side }, { scale: 1 }] },
      '75%': { transform: [{ translateX: -0.175 * side }, { scale: 1.1 }] },
      '100%': { transform: [{ translateX: 0 }, { scale: 1 }] },
    }}
    duration={1600}
    delay={100}
    easing="ease-in-out"
    style={{ position: 'absolute', top: 0.3 * side, left: 0.5 * side }}
  >
    <Icon name="tap" size={0.4 * side} />
  </Moving>
);

const styles = StyleSheet.create({
  screen: { position: 'absolute', left: '16%', top: '23%', width: '68%', height: '77%', overflow: 'hidden' },
  titles: { position: 'absolute', top: 0, flexDirection: 'row' },
  title: { alignItems: 'center' },
  tile: { width: '86%', borderRadius: 6, backgroundColor: '#FFFFFF26' },
});
