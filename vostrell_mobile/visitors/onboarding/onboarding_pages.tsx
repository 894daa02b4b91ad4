import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '../../../vostrell_ui/icons';
import { Copy } from '../../../vostrell_ui/text/text';
import { VLColors } from '../../../vostrell_ui/theme/colors';
import { Agent, Arrow, Auto, House, Phone, PolicyDocument } from '../pictures/drawings';
import { IllustratedPage } from '../pictures/illustrated_page';
import { Moving } from '../pictures/moving';
import { GlyphOnStar, Layer, TurningStar } from '../pictures/star';

const OnboardingPage = ({ text, picture }: { text: string; picture(side: number): ReactNode }) => (
  <View style={styles.page}>
    <IllustratedPage wordsHeight={40} picture={picture}>
      <Copy text={text} fontSize={30} fontWeight="300" maxFontSizeMultiplier={1.6} style={styles.words} />
    </IllustratedPage>
  </View>
);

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
            <Copy text={title} fontSize={0.05 * side} numberOfLines={1} allowFontScaling={false} />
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

const revolving = { from: { transform: [{ rotate: '0deg' }] }, to: { transform: [{ rotate: '360deg' }] } };
const staysUpright = { from: { transform: [{ rotate: '0deg' }] }, to: { transform: [{ rotate: '-360deg' }] } };
const round = { duration: 13_000, delay: 200 };

export const OnboardingPolicy = () => (
  <OnboardingPage
    text="Your policy information, all in one place."
    picture={side => (
      <>
        <TurningStar size={0.9 * side} />
        <Moving {...round} keyframes={revolving} style={styles.ring}>
          {[Agent, PolicyDocument, Auto, House].map((Drawing, index) => (
            <View key={index} style={[styles.ringPlace, { transform: [{ rotate: `${90 * index}deg` }] }]}>
              <View style={{ transform: [{ rotate: `${-90 * index}deg` }] }}>
                <Moving {...round} keyframes={staysUpright}>
                  <Drawing size={0.27 * side} />
                </Moving>
              </View>
            </View>
          ))}
        </Moving>
      </>
    )}
  />
);

interface Place {
  x: number;
  y: number;
}
const at = ({ x, y }: Place) => [{ translateX: x }, { translateY: y }];

/** Appears while it slides to its place; both are counted from the middle of the picture. */
function ComingOut({ from, to, children }: { from: Place; to: Place; children: ReactNode }) {
  const end = { opacity: 1, transform: at(to) };
  return (
    <Layer>
      <Moving
        keyframes={{ from: { opacity: 0, transform: at(from) }, to: end }}
        duration={300}
        delay={300}
        once
        style={end}
      >
        {children}
      </Moving>
    </Layer>
  );
}

export const OnboardingBill = () => (
  <OnboardingPage
    text="Enjoy a simplified bill pay experience."
    picture={side => (
      <>
        <GlyphOnStar icon="premium" size={0.4 * side} starSize={0.8 * side} />
        <ComingOut from={{ x: -0.2 * side, y: 0 }} to={{ x: -0.3 * side, y: 0 }}>
          <View style={styles.mirrored}>
            <Arrow size={0.16 * side} />
          </View>
        </ComingOut>
        <ComingOut from={{ x: 0.2 * side, y: 0 }} to={{ x: 0.3 * side, y: 0 }}>
          <Arrow size={0.16 * side} />
        </ComingOut>
      </>
    )}
  />
);

export const OnboardingClaims = () => (
  <OnboardingPage
    text="Submit and track claims, quick and easy."
    picture={side => (
      <>
        <GlyphOnStar icon="claim" size={0.58 * side} starSize={0.65 * side} />
        <ComingOut from={{ x: 0.3 * side, y: -0.25 * side }} to={{ x: 0.3 * side, y: -0.35 * side }}>
          <Icon name="repair" size={0.3 * side} />
        </ComingOut>
        <ComingOut from={{ x: -0.3 * side, y: 0.25 * side }} to={{ x: -0.3 * side, y: 0.35 * side }}>
          <Icon name="car" size={0.3 * side} />
        </ComingOut>
      </>
    )}
  />
);

const styles = StyleSheet.create({
  page: { flex: 1, paddingHorizontal: 20 },
  words: { paddingTop: 30, textAlign: 'center' },
  ring: { position: 'absolute', inset: 0 },
  ringPlace: { position: 'absolute', inset: 0, alignItems: 'center' },
  screen: { position: 'absolute', left: '16%', top: '23%', width: '68%', height: '77%', overflow: 'hidden' },
  titles: { position: 'absolute', top: 0, flexDirection: 'row' },
  title: { alignItems: 'center' },
  mirrored: { transform: [{ scaleX: -1 }] },
  tile: { width: '86%', borderRadius: 6, backgroundColor: '#FFFFFF26' },
});
