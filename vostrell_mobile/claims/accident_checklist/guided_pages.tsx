/*
 * Holds the content of the guided checklist as ready-made elements, one entry for each page. The
 * shell shows them in this order and uses their positions as the count of steps done, so the order
 * has to agree with the steps of the list view. The last page has no step of its own there: it is
 * where a driver lands with all six ticked. Each name ends up in an analytics event with its
 * spaces turned into underscores, so a new wording changes the event, whereas the headings can
 * change freely.
 */
import type { ReactElement, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Copy, VLText } from '../../../vostrell_ui/text/text';
import { VLColors } from '../../../vostrell_ui/theme/colors';
import { Bullets } from '../wizard/bullets';
import { Call911Button, FinishButton, TakePhotosButton } from './checklist_buttons';

/**
 * Has to stand above guidedPages. The elements there are created while the module loads and read
 * columns and finish at once, so a later const would not be initialized yet and the import would
 * throw. The same goes for the small components below.
 */
const styles = StyleSheet.create({
  advice: { fontSize: 18 },
  columns: { flexDirection: 'row', justifyContent: 'space-between', gap: 10 },
  finish: { alignSelf: 'center', minWidth: 200, marginTop: 30 },
});

/**
 * Adds no view around its parts, so the heading and the children lie side by side in the page,
 * where the spacing of the page can fall between them.
 */
const Step = ({ heading, children }: { heading: string; children: ReactNode }) => (
  <>
    <Copy text={heading} color={VLColors.teal} fontSize={24} fontWeight="600" role="heading" />
    {children}
  </>
);
/**
 * Takes children instead of a single text, which lets a sentence mix plain words with Bold.
 */
const Advice = ({ children }: { children: ReactNode }) => <VLText style={styles.advice}>{children}</VLText>;
/**
 * A space at the end of the text matters, as in "Stick to facts ": JSX drops the line break after
 * the element, and the words would run together.
 */
const Bold = ({ text }: { text: string }) => <Copy text={text} fontWeight="700" />;

/** In their order, each with the name that analytics know it by. */
export const guidedPages: readonly { name: string; content: ReactElement }[] = [
  {
    name: 'Is anyone injured',
    content: (
      <Step heading="Is anyone injured?">
        <Advice>If you or anyone else requires medical attention, call 911.</Advice>
        <Call911Button />
      </Step>
    ),
  },
  {
    name: 'Your safety is important',
    content: (
      <Step heading="Your safety is important.">
        <Advice>{"Please move out of harm's way, but don't leave the scene of the accident"}</Advice>
      </Step>
    ),
  },
  {
    name: 'Report the accident',
    content: (
      <Step heading="Report the accident to law enforcement if it has not been reported already.">
        <Advice>{"Even if it's a minor accident, it's a good idea to notify the police."}</Advice>
        <Call911Button />
      </Step>
    ),
  },
  {
    name: 'Other people involved',
    content: (
      <Step heading="Other people involved in the accident? Collect information.">
        <Advice>
          Try to get these <Bold text="common items:" />
        </Advice>
        <View style={styles.columns}>
          <Bullets items={['Names', "Driver's license\nnumber", 'License plates']} />
          <Bullets items={['Phone numbers', 'Vehicle descriptions', 'Insurance details']} />
        </View>
        <Advice>
          <Bold text="Stick to facts " />
          {"- don't offer opinions about the accident"}
        </Advice>
        <Advice>Only discuss accident details with:</Advice>
        <Bullets items={['The Police', 'Your insurance agent', 'Your Vostrell claims associate']} />
      </Step>
    ),
  },
  {
    name: 'Take pictures',
    content: (
      <Step heading="If it's safe, take pictures of the accident scene and any damage.">
        <Advice>
          Our app currently cannot upload photos, so hold on to them. Your claims associate may ask for them later.
        </Advice>
        <TakePhotosButton />
      </Step>
    ),
  },
  {
    name: 'Do not leave the scene',
    content: (
      <Step heading="Do not leave the scene">
        <Advice>Stay on site until law enforcement informs you that you may leave.</Advice>
      </Step>
    ),
  },
  {
    name: 'Start a claim',
    content: (
      <Step heading="Start a claim.">
        <Advice>
          It is important to file a claim for any accident in which you are involved, even if the accident is not your
          fault.
        </Advice>
        <Advice>If you would like, you may start filing your Vostrell claim now.</Advice>
        <View style={styles.finish}>
          <FinishButton />
        </View>
      </Step>
    ),
  },
];
