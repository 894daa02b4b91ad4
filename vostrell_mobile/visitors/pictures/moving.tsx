import { Moving as Motion } from '../../../platform/moving';
import type { MovingProps } from '../../../platform/motion';
import { usePageInView } from '../../common/pager/pager';

/** Moves while its page is in view. */
export const Moving = (motion: Omit<MovingProps, 'isPaused'>) => <Motion {...motion} isPaused={!usePageInView()} />;
