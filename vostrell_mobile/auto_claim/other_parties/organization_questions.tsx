/*
 * Renders the name and phone questions for an owner that is an organization, bound to fields of
 * the caller's form. It keeps no state of its own: the entries stay in the form under the names
 * from OwnerAnswers, where ownerIn later reads them.
 */
import { StyleSheet, View } from 'react-native';
import { type TextInputFormatter, phoneTextFormatter } from '../../../vostrell_ui/formatters';
import type { VLFormState } from '../../../vostrell_ui/forms/form_state';
import { Label } from '../../../vostrell_ui/forms/label';
import { VLTextInput } from '../../../vostrell_ui/forms/text_input';
import { Validators } from '../../common/validators';
import { TextQuestion } from '../wizard/questions';
import type { OwnerAnswers } from './owner_answers';

interface Props {
  form: VLFormState<OwnerAnswers>;
  phoneLabel: string;
  /**
   * Left out by the other vehicle's page, which then gives the extension input no formatter; the
   * property page passes one.
   */
  extensionFormatters?: readonly TextInputFormatter[];
}

/** An owner that is no person. Its phone row has no type. */
export const OrganizationQuestions = ({ form, phoneLabel, extensionFormatters }: Props) => (
  <>
    <TextQuestion
      {...form.field('organizationName')}
      text="Organization/company name"
      isRequired
      validator={Validators.companyName}
    />
    <Label labelText={phoneLabel}>
      <View style={styles.row}>
        <View style={styles.number}>
          <VLTextInput
            {...form.field('businessPhone')}
            keyboardType="phone-pad"
            inputFormatters={phoneTextFormatter}
            validator={Validators.usPhone}
            clearInput
          />
        </View>
        <View style={styles.extension}>
          <VLTextInput
            {...form.field('businessPhoneExtension')}
            semanticLabel="Extension"
            hintText="Ext"
            maxLength={9}
            keyboardType="phone-pad"
            inputFormatters={extensionFormatters}
            clearInput
          />
        </View>
      </View>
    </Label>
  </>
);

/**
 * Both inputs share a line from a width of 320 (180 + 120 + the gap of 20); below that the
 * extension wraps. Spare width is split 2 to 1, so a row of 380 gives 220 and 140.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 20 },
  number: { flexGrow: 2, flexBasis: 180 },
  extension: { flexGrow: 1, flexBasis: 120 },
});
