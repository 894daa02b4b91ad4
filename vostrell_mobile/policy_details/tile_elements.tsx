/*
 * Small layout pieces shared by the policy pages: labelled values, rules between items, link rows
 * and button rows. For the rules, children that are null, false or plain text are dropped first
 * and the rest are counted afterwards, so the first one shown has no rule above it. The children
 * also get their keys in that step.
 */
import { Children, Fragment, isValidElement, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { FadingButton } from '../../vostrell_ui/buttons/fading_button';
import { VLListDivider } from '../../vostrell_ui/frame/list_divider';
import { Icon } from '../../vostrell_ui/icons';
import { Copy } from '../../vostrell_ui/text/text';
import { VLColors } from '../../vostrell_ui/theme/colors';
import { Textify } from '../common/elements/textify';

/** A value under its label; nothing where there is no value. */
export const Line = ({ label, value }: { label?: string; value: string | undefined }) =>
  value === undefined ? null : Textify.bodyStyleData(label, value);

/** Puts a rule between those of its children that show. */
export const Divided = ({ indent = 16, children }: { indent?: number; children: ReactNode }) =>
  Children.toArray(children)
    .filter(isValidElement)
    .map((child, index) => (
      <Fragment key={child.key}>
        {index > 0 && <VLListDivider indent={indent} />}
        {child}
      </Fragment>
    ));

/**
 * A row can do without a title and carry just its children, as both are optional; the forward icon
 * is there either way.
 */
interface LinkRowProps {
  title?: string;
  leading?: ReactNode;
  /** What stands under the title. */
  children?: ReactNode;
  onPressed(): void;
}

/** A row of a list that opens a page. */
export const LinkRow = ({ title, leading, children, onPressed }: LinkRowProps) => (
  <FadingButton onPressed={onPressed} style={styles.link}>
    {leading}
    <View style={styles.texts}>
      {title !== undefined && <Copy text={title} color={VLColors.blue} fontSize={20} />}
      {children}
    </View>
    <Icon name="forward" color={VLColors.accessibleGray} />
  </FadingButton>
);

/**
 * Buttons stand at the end of the row unless isCentered is set, and wrap onto a new line when they
 * don't fit.
 */
export const ButtonRow = ({ isCentered, children }: { isCentered?: boolean; children: ReactNode }) => (
  <View style={[styles.buttons, { justifyContent: isCentered ? 'center' : 'flex-end' }]}>{children}</View>
);

/**
 * The texts take up the free width, which pushes the forward icon to the row's end.
 */
const styles = StyleSheet.create({
  link: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 56,
    paddingVertical: 10,
    paddingHorizontal: 16,
  },
  texts: { flex: 1, gap: 4 },
  buttons: { flexDirection: 'row', flexWrap: 'wrap', gap: 10, paddingVertical: 10, paddingHorizontal: 16 },
});
