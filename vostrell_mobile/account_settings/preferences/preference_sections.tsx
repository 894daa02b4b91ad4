/*
 * Lays out the preferences page for insurance and for retirement from the record.
 * InsuranceSections shows billing accounts, insurance documents and ID cards, leaving out a
 * section that has no data; RetirementSections shows one delivery choice for each eligible
 * account. BillingAccount and AutoIdCard also watch the form, so that the mobile number appears as
 * soon as a text notice is ticked. Part and Documents give the sections their common frame.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useFieldValue } from '../../../vostrell_ui/forms/form';
import { VLListDivider } from '../../../vostrell_ui/frame/list_divider';
import { Copy, Heading } from '../../../vostrell_ui/text/text';
import { VLColors } from '../../../vostrell_ui/theme/colors';
import { type Choices, billingNumberOnFile, fieldsOf, insuranceDocumentsField } from './choices';
import { DeliveryChoice, MobileNumber, Tick, Ticks } from './preference_fields';
import type { AgreementPreference, PreferencesResponse } from './preferences_response';

export function InsuranceSections({ record: { insurance } }: { record: PreferencesResponse }) {
  // Also the case while the page still works with an empty record.
  if (!insurance) return null;
  const { billingAgreements, eNotifyPreference: documents, ineligibleAgreementNumbers, idCardPolicies } = insurance;
  return (
    <>
      {billingAgreements.length > 0 && (
        <Part title="Insurance billing">
          {billingAgreements.map(account => (
            <BillingAccount key={account.agreementNumber} account={account} />
          ))}
        </Part>
      )}
      {documents && (
        <Documents title="Insurance Documents" ineligible={ineligibleAgreementNumbers}>
          <DeliveryChoice
            caption="Auto and property insurance documents"
            name={insuranceDocumentsField(documents)}
            held={documents}
          />
        </Documents>
      )}
      {idCardPolicies.length > 0 && (
        <Part title="Auto ID cards">
          {idCardPolicies.map(policy => (
            <AutoIdCard key={policy.agreementNumber} policy={policy} />
          ))}
        </Part>
      )}
    </>
  );
}

/**
 * Without financial data the children are undefined, so Documents leaves out the eligible heading
 * and shows no ineligible numbers.
 */
export const RetirementSections = ({ record: { financial } }: { record: PreferencesResponse }) => (
  <Documents title="Documents" ineligible={financial?.ineligibleAgreementNumbers ?? []}>
    {financial?.eligibleAgreements.map(account => (
      <DeliveryChoice
        key={account.agreementNumber}
        caption={account.agreementNumber}
        name={fieldsOf(account).documents}
        held={account.documents}
      />
    ))}
  </Documents>
);

/**
 * A component of its own because it calls hooks: run inside the `map` of InsuranceSections, their
 * number would change with the number of accounts, which React forbids. The email reminder is
 * offered only where the record has that preference, while the other boxes are shown regardless.
 */
function BillingAccount({ account }: { account: AgreementPreference }) {
  const fields = fieldsOf(account);
  // Read from the form, not the record, so the number field follows the boxes while the customer
  // edits. Receipts and reminders share one number, and ticking either is enough to show it.
  const textsReceipts = useFieldValue<Choices>(fields.receiptByText);
  const textsReminders = useFieldValue<Choices>(fields.reminderByText);
  return (
    <View role="group" aria-label={`Billing account ${account.agreementNumber}`}>
      <View style={styles.band}>
        <Copy text="Billing account" fontSize={14} />
        <Copy text={account.agreementNumber} fontSize={18} fontWeight="600" />
      </View>
      <DeliveryChoice
        caption="Billing statements"
        name={fields.paperlessBill}
        held={account.preference('paperlessBill')}
      />
      <Ticks caption="Payment receipts">
        <Tick text="Email" of={account} kind="receiptByEmail" />
        <Tick text="Text" of={account} kind="receiptByText" />
      </Ticks>
      <Ticks caption="Payment reminders">
        {account.preference('reminderByEmail') && <Tick text="Email" of={account} kind="reminderByEmail" />}
        <Tick text="Text" of={account} kind="reminderByText" />
      </Ticks>
      {Boolean(textsReceipts || textsReminders) && (
        <MobileNumber name={fields.mobile} onFile={billingNumberOnFile(account)} />
      )}
    </View>
  );
}

/**
 * Each policy has its own number field, unlike a billing account, where two notices share one. It
 * starts with the number held for the ID card, or with none if there is no contact point.
 */
function AutoIdCard({ policy }: { policy: AgreementPreference }) {
  const fields = fieldsOf(policy);
  const texts = useFieldValue<Choices>(fields.idCardByText);
  return (
    <>
      <Ticks caption={policy.agreementNumber}>
        <Tick text="Text" of={policy} kind="idCardByText" />
      </Ticks>
      {texts === true && (
        <MobileNumber name={fields.mobile} onFile={policy.preference('idCardByText')?.contactPoint?.displayNumber} />
      )}
    </>
  );
}

interface DocumentsProps {
  title: string;
  /**
   * The numbers double as React keys, so they should not repeat within one list.
   */
  ineligible: readonly string[];
  /** The choices of the eligible accounts. */
  children: ReactNode;
}

/**
 * The headings depend on what there is to list: "Eligible Accounts" needs children and "Ineligible
 * Accounts" at least one number.
 */
const Documents = ({ title, ineligible, children }: DocumentsProps) => (
  <Part title={title}>
    {children && <Subheading text="Eligible Accounts" />}
    {children}
    {ineligible.length > 0 && (
      <View style={styles.ineligible}>
        <Subheading text="Ineligible Accounts" />
        {ineligible.map(number => (
          <Copy key={number} text={number} />
        ))}
      </View>
    )}
  </Part>
);

/**
 * Level 3 places it below the heading of its Part for screen readers.
 */
const Subheading = ({ text }: { text: string }) => (
  <View style={styles.band}>
    <Copy text={text} fontSize={18} fontWeight="600" role="heading" aria-level={3} />
  </View>
);

/**
 * The divider comes after the children, so it closes each section, including the last one on the
 * page.
 */
const Part = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={styles.part}>
    <Heading text={title} />
    {children}
    <VLListDivider indent={0} />
  </View>
);

/**
 * The band's margin of -20 widens it by 20 on each side, and the padding of 20 moves its text back
 * in, so the colour reaches further out while the text stays in line with the rest.
 */
const styles = StyleSheet.create({
  part: { marginBottom: 25 },
  band: {
    marginHorizontal: -20,
    marginBottom: 20,
    paddingHorizontal: 20,
    paddingVertical: 10,
    backgroundColor: VLColors.blue25,
  },
  ineligible: { marginBottom: 25 },
});
