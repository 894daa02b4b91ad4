import { StyleSheet, View } from 'react-native';
import { Model, flag, number, text } from '../../../base/model';
import { ask } from '../../../base/overlay';
import { readFirst } from '../../../platform/accessibility/screen_reader';
import { reportError } from '../../../platform/outside_services/crash_reporting';
import { storeReview } from '../../../platform/phone/store_review';
import { AdaptiveModal } from '../../../vostrell_ui/dialogs/adaptive_modal';
import { Copy } from '../../../vostrell_ui/text/text';
import { VLColors } from '../../../vostrell_ui/theme/colors';
import { AppSettingsProvider } from '../../services/app_settings';
import { tokenStore } from '../../services/client/token_store';
import { feedbackLink } from '../feedback_link';
import { launchURL } from '../links';
import { remoteSetting } from '../remote_setting';
import { Reports } from '../reports';

/** What a customer may have finished before the app asks for a rating; each is a key of the remote configuration. */
type TriggerPoint =
  'RMA_Make_Payment' | 'RMA_Save_ID' | 'RMA_Share_ID' | 'RMA_View_Policy_Docs' | 'RMA_Dig_Exp_Policy_Order';

export class AppRatingRemoteConfig extends Model({
  /** Whether to ask again after an earlier answer. */
  rmaEnabled: flag,
  shouldShowOpinionLab: flag,
  shouldShowAppStore: flag,
  /** Whole days between an answer and the next question. */
  remindDays: number,
  featureName: text,
  iosAlertTitle: text,
  iosAlertMessage: text,
  androidAlertTitle: text,
  androidAlertMessage: text,
  /** The most seconds that a payment may have taken for the app to ask. */
  completionTime: number,
}) {}

/** Counts only in its own session: the next customer has finished nothing yet. */
let armed: { trigger: TriggerPoint; session: number } | undefined;
const armedTrigger = () => (armed?.session === tokenStore.session ? armed.trigger : undefined);

/** Asks the customer to rate the app after something that went well. */
export const AppRating = {
  /** The next `show` may ask. */
  arm: (trigger: TriggerPoint) => void (armed = { trigger, session: tokenStore.session }),

  /** A configuration that cannot be read asks nothing. */
  initRMAVariables: (trigger: TriggerPoint): AppRatingRemoteConfig =>
    remoteSetting(trigger, json => AppRatingRemoteConfig.fromJson(json)) ?? new AppRatingRemoteConfig({}),

  /** For the pages of the signed-in home; asks if something armed the question and it is time for it. */
  async show() {
    const trigger = armedTrigger();
    if (!trigger) return;
    try {
      const config = AppRating.initRMAVariables(trigger);
      const words = wordsOf(config);
      if (!words || !(await mayAskAgain(config)) || armedTrigger() !== trigger) return;
      armed = undefined;
      const answer = await askForRating({ ...words, config });
      if (answer) Reports.fireAnalyticsEvent(`rma_${answer}_clicked`, { parameters: { page: 'App Rating' } });
      Reports.fireAnalyticsEvent(`rma_fired_from_${trigger}`);
      if (answer) await follow(answer, config);
    } catch (error) {
      reportError(error);
    }
  },
};

function wordsOf(config: AppRatingRemoteConfig) {
  const { store } = storeReview;
  const title = store && config[`${store}AlertTitle`];
  const message = store && config[`${store}AlertMessage`];
  return title && message ? { title, message } : undefined;
}

async function mayAskAgain({ rmaEnabled, remindDays = 0 }: AppRatingRemoteConfig): Promise<boolean> {
  const answered = await AppSettingsProvider.getValue('dateOfLastReview');
  if (!answered) return true;
  const days = (Date.now() - Date.parse(answered)) / 86_400_000;
  return rmaEnabled === true && !(days < remindDays);
}

type Answer = 'rate_us_button' | 'feedback_button' | 'not_now_button';

async function follow(answer: Answer, { featureName = '' }: AppRatingRemoteConfig) {
  await AppSettingsProvider.saveValue('dateOfLastReview', new Date().toISOString());
  if (answer === 'rate_us_button') await storeReview.request();
  if (answer === 'feedback_button') await launchURL(feedbackLink({ trigger: featureName }));
}

interface Question {
  title: string;
  message: string;
  config: AppRatingRemoteConfig;
}

/** Only a button closes it. */
export const askForRating = (question: Question) =>
  ask<Answer>(choose => <RatingDialog {...question} choose={choose} />, {});

const RatingDialog = ({ title, message, config, choose }: Question & { choose(answer: Answer): void }) => (
  <AdaptiveModal
    actions={[
      ...(config.shouldShowAppStore
        ? [{ text: 'Rate us', color: VLColors.vostrellBlue, onPressed: () => choose('rate_us_button') }]
        : []),
      ...(config.shouldShowOpinionLab
        ? [{ text: 'Feedback', color: VLColors.blueAccent, onPressed: () => choose('feedback_button') }]
        : []),
      { text: 'Not now', color: VLColors.red, onPressed: () => choose('not_now_button') },
    ]}
  >
    <View style={styles.content}>
      <Copy {...readFirst} text={title} fontSize={20} fontWeight="700" role="heading" />
      <Copy text={message} fontSize={18} />
    </View>
  </AdaptiveModal>
);

const styles = StyleSheet.create({ content: { gap: 10 } });
