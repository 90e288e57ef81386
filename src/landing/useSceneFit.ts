import { useWindowDimensions } from 'react-native';
import { isIOS } from '@/core/settings';
import { useLowerMargin } from './useLowerMargin';

/** Where the horse walks, as a share of the clip's height. */
const TURF = 0.56;
/** From the register button to the version; an iPhone has one provider more. */
const BUTTONS_HEIGHT = isIOS ? 352 : 292;

/** Keeps the first panel clear of horse and rider: the clip rises above high buttons, the wordmark above the rider. */
export const useSceneFit = () => {
  const { height } = useWindowDimensions();
  const buttonsAboveTurf = Math.round(BUTTONS_HEIGHT + useLowerMargin() - height * (1 - TURF));
  return { clipLift: Math.max(0, buttonsAboveTurf), roomBelowWordmark: Math.abs(buttonsAboveTurf) };
};
