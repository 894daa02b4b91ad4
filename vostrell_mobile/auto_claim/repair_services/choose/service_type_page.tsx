/*
 * Shows the shop types it is given plus "decide later", and carries out the choice. A shop type
 * leads to a search for shops. Deciding later is recorded first, and then leads to the rental page
 * or, where the claim offers no rental, to submitting the claim. In that last case a drag bar
 * takes over the bottom of the page, and it runs through the same path as "Continue".
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { VLRadioGroup, type VLRadioOption } from '../../../../vostrell_ui/choices/radio_group';
import { useFieldValue, useVLForm } from '../../../../vostrell_ui/forms/form';
import { Label } from '../../../../vostrell_ui/forms/label';
import { ReadMoreLessText } from '../../../../vostrell_ui/text/read_more_less_text';
import { Copy } from '../../../../vostrell_ui/text/text';
import { VLColors } from '../../../../vostrell_ui/theme/colors';
import { DragToSubmit } from '../../../claims/wizard/drag_to_submit';
import { useAutoClaim } from '../../wizard/auto_claim_page';
import type { Report } from '../../wizard/reports';
import { type ServiceType, type ShopType, shopTypeNames } from '../models/choices';
import { hasRentalCarOffering } from '../offering_rules';
import { ServicePage } from '../service_page';
import { useServices } from '../use_services';

export const estimatesTitle = 'Estimates & repairs';

const icons = { bastrynAuto: 'repairShop', driveIn: 'driveIn', decideLater: 'decideLater' } as const;

/**
 * Shown below the options once a type is chosen. "decideLater" has no entry, so nothing appears
 * for it.
 */
const explanations: Partial<Record<ServiceType, ReactNode>> = {
  bastrynAuto: (
    <ReadMoreLessText
      text={
        'We can recommend a repair facility through our network and the repair facility can provide you with an appraisal.  If you choose a Bastryn® repair shop, the workmanship on appraised and completed repairs is guaranteed for as long as you own or lease your vehicle*\n*Guarantee covers repair or replacement of any defective alternative parts identified on appraisal and used in repair for as long as you own or lease your repaired vehicle.  Also work performed at a Bastryn® Auto Repair Center includes a guarantee on the workmanship of the appraised and completed repairs for as long as you own or lease your vehicle.'
      }
    />
  ),
  driveIn: <Copy text="You can receive a written appraisal at one of our drive-ins." />,
};

interface ServiceTypePageProps {
  introduction: string;
  shopTypes: readonly ShopType[];
  decideLaterLabel: string;
  report: Report;
  /** What analytics calls each choice. */
  choiceReports?: Record<ServiceType, string>;
}

/** Asks for a type of shop. Who wants none goes on to the rental car, or submits the claim here. */
export function ServiceTypePage(props: ServiceTypePageProps) {
  const { introduction, shopTypes, decideLaterLabel, report, choiceReports } = props;
  const form = useVLForm<{ type: ServiceType }>();
  const chosen = useFieldValue('type', form);
  const offersRental = hasRentalCarOffering(useAutoClaim());
  const services = useServices();

  const onContinue = async ({ type }: { type: ServiceType }) => {
    // Pages that pass no names, such as OwnShopEstimateChoice, don't report the choice itself.
    if (choiceReports) report(choiceReports[type]);
    // A shop type ends here; everything below is for a customer who decides later.
    if (type !== 'decideLater') return services.findShops(type);
    // Has to finish before the next step, so that the rental page or the submission follows a
    // recorded decision.
    await services.decideLater();
    await (offersRental ? services.openRentalPage() : services.submitClaimAlone(report));
  };
  // The bar shows only while "decideLater" is chosen, so that type can be passed without reading
  // the form. On the general choice page one drag reports "AutoClaimOnlySubmitted" and then
  // "WorkWithAssociateSelected", before the claim is submitted.
  const onSubmit = () => {
    report('AutoClaimOnlySubmitted');
    return onContinue({ type: 'decideLater' });
  };

  const labels = { ...shopTypeNames, decideLater: decideLaterLabel };
  // "decideLater" comes last, and is there even if no shop type is offered. For ['driveIn'] the
  // customer sees two options: the drive-in and the page's own label for deciding later.
  const options = [...shopTypes, 'decideLater' as const].map((value): VLRadioOption<ServiceType> => ({
    value,
    label: labels[value],
    icon: icons[value],
    color: VLColors.teal,
  }));
  // The drag bar needs both conditions: with a rental offering there is still a page to come, and
  // with a shop type the shops have to be found first. Before any choice ServicePage gets no bar
  // from here.
  return (
    <ServicePage
      pageTitle={estimatesTitle}
      form={form}
      onContinue={onContinue}
      bottomBar={chosen === 'decideLater' && !offersRental ? <DragToSubmit onSubmit={onSubmit} /> : undefined}
    >
      <Introduction text={introduction} />
      <Label labelText="Please select the shop type you’d like to use:" margin={25}>
        <VLRadioGroup {...form.field('type')} isRequired gridColumns={2} options={options} />
      </Label>
      {chosen && explanations[chosen]}
    </ServicePage>
  );
}

export const Introduction = ({ text }: { text: string }) => <Copy text={text} style={styles.introduction} />;

const styles = StyleSheet.create({ introduction: { marginBottom: 30 } });
