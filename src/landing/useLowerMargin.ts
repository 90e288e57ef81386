import { space } from '@/components/design';
import { useSafeAreaInsets } from '@/platform/safe-area';

/** What stays free at the screen's lower edge, where many phones have a bar of their own. */
export const useLowerMargin = () => Math.max(useSafeAreaInsets().bottom, space.small);
