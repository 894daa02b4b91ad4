import { ActionView } from '../../../vostrell_ui/frame/action_view';
import { SystemError } from '../../../vostrell_ui/notices/system_error';
import { VLColors } from '../../../vostrell_ui/theme/colors';

/** Takes the place of a page that could not be drawn; its arrow leads back. */
export const FailedPage = () => (
  <ActionView pageTitle="Vostrell" statusBarBrightness="dark" color={VLColors.blue}>
    <SystemError />
  </ActionView>
);
