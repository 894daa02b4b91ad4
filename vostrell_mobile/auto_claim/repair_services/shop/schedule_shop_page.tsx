import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { VLFormState } from '../../../../vostrell_ui/forms/form_state';
import { Copy } from '../../../../vostrell_ui/text/text';
import { VLColors } from '../../../../vostrell_ui/theme/colors';
import { DragToSubmit } from '../../../claims/wizard/drag_to_submit';
import { backButton } from '../../../common/pages/wizard_page';
import { useAutoClaim } from '../../wizard/auto_claim_page';
import { RepairShop } from '../models/repair_shop';
import { hasRentalCarOffering } from '../offering_rules';
import { ServicePage, TopBackButton } from '../service_page';
import { ShopMap } from '../shop_map';
import { ShopContact } from './shop_contact';

/** Once the claim is given up, pages that still fade out show an empty shop. */
const noShop = new RepairShop({});

export const useChosenShop = () => useAutoClaim().repair?.serviceProvider ?? noShop;

interface ScheduleShopPageProps<Values> {
  form: VLFormState<Values>;
  /** Where a rental car is offered, the page leads on. */
  onContinue(): unknown;
  /** Where none is, it ends the claim. */
  onSubmit(): unknown;
  canBeBooked?: boolean;
  children: ReactNode;
}

/** The chosen shop, above what has to be known to book it. */
export function ScheduleShopPage<Values>(props: ScheduleShopPageProps<Values>) {
  const { form, onContinue, onSubmit, canBeBooked = true, children } = props;
  const shop = useChosenShop();
  const leadsOn = hasRentalCarOffering(useAutoClaim()) && canBeBooked;
  const checkAndSubmit = async () => {
    if (await form.validate()) await onSubmit();
  };
  const ways = leadsOn
    ? { onContinue, secondaryButton: backButton }
    : { leading: <TopBackButton />, bottomBar: canBeBooked ? <DragToSubmit onSubmit={checkAndSubmit} /> : undefined };
  return (
    <ServicePage pageTitle="Schedule shop" form={form} insets={styles.page} {...ways}>
      <ShopMap repairShops={[shop]} height={300} zoom={17} />
      <View style={styles.head}>
        <Copy text={shop.shopName ?? ''} role="heading" fontSize={20} fontWeight="700" style={styles.name} />
        <Copy text={shop.proximateDistance ?? ''} />
      </View>
      <ShopContact shop={shop} />
      {children}
    </ServicePage>
  );
}

/** One matter of the page, under a rule. */
export const ShopSection = ({ children }: { children: ReactNode }) => <View style={styles.section}>{children}</View>;

const styles = StyleSheet.create({
  page: { paddingBottom: 20 },
  head: { flexDirection: 'row', alignItems: 'baseline', gap: 15, padding: 20, paddingBottom: 10 },
  name: { flex: 1 },
  section: {
    marginTop: 10,
    marginHorizontal: 20,
    paddingTop: 20,
    borderTopWidth: 1,
    borderColor: VLColors.neutralCool2,
  },
});
