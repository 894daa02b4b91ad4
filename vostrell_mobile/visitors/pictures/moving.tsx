import { usePageInView } from '../../../base/place_in_stack';
import { Moving as Motion } from '../../../platform/screen/moving';
import type { MovingProps } from '../../../platform/screen/moving_props';

/** Moves while its page is in view. */
export const Moving = (motion: Omit<MovingProps, 'isPaused'>) => <Motion {...motion} isPaused={!usePageInView()} />;
