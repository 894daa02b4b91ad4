import { type ReactNode, createContext, useId, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '../icons';
import { HelperText, VLText } from '../text/text';
import { useTheme } from '../theme/theme';
import { useFieldError } from './form';

interface LabelledField {
  name: string;
  isRequired: boolean;
}
/** What a caption tells the fields in it, and hears from them. */
interface Scope {
  labelText?: string;
  helperText?: string;
  helperId: string;
  adopt(field: LabelledField): () => void;
}
export const LabelScope = createContext<Scope | undefined>(undefined);

interface LabelProps {
  labelText?: string;
  helperText?: string;
  bottomHelperText?: string;
  /** The field whose error the caption shows; the one that stands in it unless said otherwise. */
  forField?: string;
  /** Whether " (optional)" follows the caption; what the field says unless said otherwise. */
  isOptional?: boolean;
  /** The space below. */
  margin?: number;
  /** Follows the caption; a `VLText` of another style. */
  textSpan?: ReactNode;
  /** A button at the end of the caption's line. */
  trailing?: ReactNode;
  children?: ReactNode;
}

/** Caption, help and error mark around a field. */
export function Label({
  labelText,
  helperText,
  bottomHelperText,
  forField,
  isOptional,
  margin = 50,
  textSpan,
  trailing,
  children,
}: LabelProps) {
  const { primary, error } = useTheme();
  const helperId = useId();
  const [field, setField] = useState<LabelledField>();
  const hasError = useFieldError(forField ?? field?.name ?? '') !== undefined;
  const color = hasError ? error : primary;
  /** The first field counts where several stand under one caption. */
  const [adopt] = useState(() => (adopted: LabelledField) => {
    setField(known => known ?? adopted);
    return () => setField(known => (known === adopted ? undefined : known));
  });
  return (
    <View>
      <View style={styles.caption}>
        {hasError && <Icon name="fault" size={18} color={error} />}
        {labelText !== undefined && (
          <VLText style={[styles.label, { color }]}>
            {labelText}
            {(isOptional ?? field?.isRequired === false) && <VLText style={styles.optional}> (optional)</VLText>}
            {textSpan}
          </VLText>
        )}
        {trailing ? <View style={styles.trailing}>{trailing}</View> : null}
      </View>
      {helperText !== undefined && (
        <View nativeID={helperId}>
          <HelperText text={helperText} />
        </View>
      )}
      <View style={styles.gap} />
      {children !== undefined && (
        <View style={{ marginBottom: margin }}>
          <LabelScope value={{ labelText, helperText, helperId, adopt }}>{children}</LabelScope>
          {bottomHelperText !== undefined && <HelperText text={bottomHelperText} />}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  caption: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  label: { flexShrink: 1, minWidth: 0, fontSize: 20, fontWeight: '600' },
  trailing: { marginLeft: 'auto', marginRight: -10, marginVertical: -10 },
  optional: { fontSize: 16 },
  gap: { height: 12 },
});
