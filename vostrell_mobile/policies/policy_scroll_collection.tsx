import { useEffect } from 'react';
import { useBloc, useBlocState } from '../../base/bloc_react';
import { BaseScrollActionBar } from '../../vostrell_ui/frame/base_scroll_action_bar';
import { ContentSpinner } from '../../vostrell_ui/notices/content_spinner';
import { SystemDown } from '../../vostrell_ui/notices/system_error';
import { CollectionNotice } from '../common/collections/collection_notice';
import { ContextBloc } from '../common/collections/context_bloc';
import { ScrollCollectionsFooter } from '../common/collections/scroll_collections_footer';
import { WorkingOnIt } from '../common/collections/working_on_it';
import { AppRating } from '../common/rating/app_rating';
import { RsaLaunch } from '../roadside/entry/rsa_launch';
import { PoliciesBloc, PoliciesLoadData, ResetPolicyOrder } from '../services/policies/policies_bloc';
import { signedInCustomer } from '../services/signed_in_customer';
import { settings } from '../settings';
import { PolicyList } from './policy_list';
import { getReorderButtonConfigData } from './reorder/reorder_config';

const pageName = 'Policy scroll collection';

/** Everything that the customer has with the insurer: the middle page of the signed-in home. */
export function PolicyScrollCollection() {
  const policies = useBloc(PoliciesBloc);
  const state = useBlocState(policies);
  const { context } = useBlocState(useBloc(ContextBloc));
  const reorderConfig = useBlocState(policies, getReorderButtonConfigData);
  const isReorderOff = reorderConfig !== undefined && reorderConfig.isEnabled !== true;

  useEffect(() => {
    if (isReorderOff) policies.add(new ResetPolicyOrder(signedInCustomer().ecn));
  }, [policies, isReorderOff]);
  useEffect(() => {
    const timer = setTimeout(AppRating.show, 5000);
    return () => clearTimeout(timer);
  }, [state]);

  const onRefresh = () => {
    const { ecn, idToken } = signedInCustomer();
    void policies.submit(new PoliciesLoadData(ecn, 'true', idToken));
  };

  const { data, hasFailed } = state;
  if (!data && !hasFailed) return <ContentSpinner />;

  const isForCompanies = context === 'commercial' && data?.agreements !== undefined;
  if (isForCompanies || !data?.agreements?.length) {
    return (
      <CollectionNotice pageName={pageName} onRefresh={onRefresh} shortcuts={!isForCompanies && <RoadsideAlone />}>
        {isForCompanies ? <WorkingOnIt pageName={pageName} url={settings.web.commercialLogin} /> : <SystemDown />}
      </CollectionNotice>
    );
  }
  return (
    <PolicyList
      data={data}
      displayList={state.displayList}
      hasCustomOrder={state.hasCustomOrder}
      reorderConfig={reorderConfig}
      onRefresh={onRefresh}
      footer={<ScrollCollectionsFooter pageName={pageName} />}
    />
  );
}

/** Without the policies it offers the phone. */
const RoadsideAlone = () => (
  <BaseScrollActionBar>
    <RsaLaunch collection="Policy" />
  </BaseScrollActionBar>
);
