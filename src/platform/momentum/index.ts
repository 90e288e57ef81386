import type { MomentumProps } from './contract';

/** For a list: tells each time it is flung. */
export const momentumProps = (onBegin: () => void): MomentumProps => ({ onMomentumScrollBegin: onBegin });
