import LottieView from 'lottie-react-native';
import type { RemoteAnimationProps } from './contract';

/** Plays in a loop. */
export const RemoteAnimation = ({ uri, size, onError }: RemoteAnimationProps) => (
  <LottieView source={{ uri }} autoPlay loop onAnimationFailure={onError} style={{ width: size, height: size }} />
);
