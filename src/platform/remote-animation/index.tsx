import LottieView from 'lottie-react-native';
import type { RemoteAnimationProps } from './contract';

/** Plays in a loop. Built anew for each file, or the one from before would play until this one has come. */
export const RemoteAnimation = ({ uri, size, onError }: RemoteAnimationProps) => (
  <LottieView
    key={uri}
    source={{ uri }}
    autoPlay
    loop
    onAnimationFailure={onError}
    style={{ width: size, height: size }}
  />
);
