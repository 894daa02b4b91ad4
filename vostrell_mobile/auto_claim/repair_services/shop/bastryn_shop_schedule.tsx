/*
 * Adds a tow question and the facility's hours to the common page for a chosen shop. The tow
 * answer starts in the form and is kept in the claim's bloc before either way out, to the rental
 * page or to the submission, because both go on from the claim and not from this form.
 */
import { StyleSheet, View } from 'react-native';
import { useBloc } from '../../../../base/bloc_react';
import { VLCheckbox } from '../../../../vostrell_ui/choices/checkbox';
import { type YesNo, VLYesNo } from '../../../../vostrell_ui/choices/yes_no';
import { useFieldValue, useVLForm } from '../../../../vostrell_ui/forms/form';
import { Label } from '../../../../vostrell_ui/forms/label';
import { Copy } from '../../../../vostrell_ui/text/text';
import { useSend } from '../../../common/use_send';
import { AutoClaimBloc } from '../../auto_claim_bloc';
import { steps } from '../../steps';
import { useAutoClaim } from '../../wizard/auto_claim_page';
import { reportsOf } from '../../wizard/reports';
import { hasTowOffering } from '../offering_rules';
import { KeepRepairAnswer } from '../state/services_events';
import { useServices } from '../use_services';
import { FacilityHours } from './facility_hours';
import { ScheduleShopPage, ShopSection, useChosenShop } from './schedule_shop_page';

const report = reportsOf(steps.screenOf('/autoClaimServiceBastrynShopSchedule'));

/** Books a shop of the repair network, with a tow to it where one is offered. */
export function BastrynShopSchedule() {
  const form = useVLForm<{ towing?: YesNo; isTowAuthorized?: boolean }>();
  // This is false while the question is unanswered and also where no tow is offered, so
  // permissionToTow is then kept as false and not left undefined.
  const needsTowing = useFieldValue('towing', form) === 'yes';
  const offersTow = hasTowOffering(useAutoClaim());
  const shop = useChosenShop();
  const send = useSend(useBloc(AutoClaimBloc));
  const services = useServices();

  // The rental page reads permissionToTow from the claim to choose its report, so the answer must
  // be kept before that page opens.
  const onContinue = async () => {
    await send(new KeepRepairAnswer({ permissionToTow: needsTowing }));
    await services.openRentalPage();
  };
  // ScheduleShopPage calls this only once the form is valid. With "yes" to the tow, that includes
  // the required authorization box, which is shown only then. The box serves as a condition and is
  // not kept; permissionToTow comes from the yes or no alone.
  const onSubmit = async () => {
    await send(new KeepRepairAnswer({ permissionToTow: needsTowing }));
    if (offersTow) report(needsTowing ? 'BASTRYNShopTowAndAutoClaimSubmit' : 'BASTRYNShopAndAutoClaimSubmit');
    await services.submitWithServices(report);
  };
  return (
    <ScheduleShopPage form={form} onContinue={onContinue} onSubmit={onSubmit}>
      {offersTow && (
        <ShopSection>
          <Label labelText="Do you need a tow?" margin={15}>
            <VLYesNo {...form.field('towing')} />
          </Label>
          {needsTowing && (
            <View style={styles.tow}>
              <Copy text="You'll receive a call from a third party towing service to schedule a time to move the vehicle. If the vehicle's location is more than 100 miles away, your claims associate may follow up with you." />
              <VLCheckbox
                {...form.field('isTowAuthorized')}
                text="I authorize Vostrell's towing service to move my vehicle"
                isRequired
              />
            </View>
          )}
        </ShopSection>
      )}
      <ShopSection>
        <FacilityHours shop={shop} />
      </ShopSection>
    </ScheduleShopPage>
  );
}

const styles = StyleSheet.create({ tow: { gap: 10 } });
