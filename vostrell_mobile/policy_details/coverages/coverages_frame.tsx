import type { ReactNode } from 'react';
import { navigator, useBackGuard } from '../../../base/navigator';
import { TextButton } from '../../../vostrell_ui/buttons/text_button';
import { ActionView } from '../../../vostrell_ui/frame/action_view';
import { DefaultPageScroll } from '../../../vostrell_ui/frame/page_scroll';
import { VLColors } from '../../../vostrell_ui/theme/colors';
import { abandonChange, onBackButtonClick } from '../../policy_changes/leave_change';
import type { PendingChange } from '../../policy_changes/pending_change';

interface CoveragesFrameProps {
  pageTitle: string;
  statusBarBrightness: 'dark' | 'light';
  change: PendingChange;
  /** What the insurer is told when the customer gives the change up here. */
  pageName: string;
  bottomBar?: ReactNode;
  children: ReactNode;
}

/** A page of the coverages. Who has only looked leaves it without a question. */
export function CoveragesFrame({ change, pageName, children, ...bar }: CoveragesFrameProps) {
  useBackGuard(() => onBackButtonClick(change));
  const cancel = (
    <TextButton
      text="Cancel"
      color={bar.statusBarBrightness === 'dark' ? VLColors.white : VLColors.blue}
      onPressed={() => (change.policyChangeId ? abandonChange(change, pageName) : navigator.pop())}
    />
  );
  return (
    <ActionView {...bar} color={VLColors.blue} leading={cancel}>
      <DefaultPageScroll>{children}</DefaultPageScroll>
    </ActionView>
  );
}
