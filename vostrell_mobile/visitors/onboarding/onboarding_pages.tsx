import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '../../../vostrell_ui/icons';
import { Agent, Arrow, Auto, House, PolicyDocument } from '../pictures/drawings';
import { Moving } from '../pictures/moving';
import { GlyphOnStar, Layer, TurningStar } from '../pictures/star';
import { OnboardingPage } from './onboarding_page';

interface Place {
  x: number;
  y: number;
}
const at = ({ x, y }: Place) => [{ translateX: x }, { translateY: y }];

const revolving = { from: { transform: [{ rotate: '0deg' }] }, to: { transform: [{ rotate: '360deg' }] } };
const staysUpright = { from: { transform: [{ rotate: '0deg' }] }, to: { transform: [{ rotate: '-360deg' }] } };
const round = { duration: 13_000, delay: 200 };
const ring = [
  [Agent, 0, -1],
  [PolicyDocument, 1, 0],
  [Auto, 0, 1],
  [House, -1, 0],
] as const;

export const OnboardingPolicy = () => (
  <OnboardingPage
    text="Your policy information, all in one place."
    picture={side => (
      <>
        <TurningStar size={0.9 * side} />
        <Moving {...round} keyframes={revolving} style={styles.ring}>
          {ring.map(([Drawing, x, y], index) => (
            <Layer key={index}>
              <View style={{ transform: at({ x: 0.365 * x * side, y: 0.365 * y * side }) }}>
                <Moving {...round} keyframes={staysUpright}>
                  <Drawing size={0.27 * side} />
                </Moving>
              </View>
            </Layer>
          ))}
        </Moving>
      </>
    )}
  />
);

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
  ring: { position: 'absolute', inset: 0 },
  mirrored: { transform: [{ scaleX: -1 }] },
});
