export type RemoteAnimationProps = {
  /** The address of a Lottie file. */
  uri: string;
  /** The side of its square, which stays empty when the file can't be played. */
  size: number;
  onError(error: unknown): void;
};
