import { useWindowDimensions } from 'react-native';
import { isIOS } from '@/core/settings';
import { useSafeAreaInsets } from '@/platform/safe-area';
import { useLowerMargin } from './useLowerMargin';

/** Where the horse walks, as a share of the clip's height. */
const TURF = 0.56;
/** From the register button to the version; an iPhone has one provider more. */
const BUTTONS_HEIGHT = isIOS ? 352 : 292;
const WORDMARK_HEIGHT = 80;
const RIDER_HEIGHT = 100;

/**
 * Keeps the first panel clear of horse and rider: the clip rises above high buttons, the wordmark above the rider. Half a
 * phone's screen has only room for the buttons.
 */
export const useSceneFit = () => {
  const { height } = useWindowDimensions();
  const footerHeight = BUTTONS_HEIGHT + useLowerMargin();
  const freeHeight = height - useSafeAreaInsets().top - footerHeight - WORDMARK_HEIGHT;
  const buttonsAboveTurf = Math.round(footerHeight - height * (1 - TURF));
  return {
    clipLift: Math.max(0, buttonsAboveTurf),
    hasWordmark: freeHeight >= RIDER_HEIGHT,
    roomBelowWordmark: Math.min(Math.abs(buttonsAboveTurf), freeHeight),
  };
};
