import { createObservableValue } from '@/core/events';

const isAvailable = createObservableValue(true);

/** What the uploader believes of the network, from its own calls alone. */
export const UploadingNetworkStatus = {
  isAvailable,
  setNetworkIsGone: () => isAvailable.set(false),
  setNetworkIsBack: () => isAvailable.set(true),

  sleepUntilNetworkIsBack: (timeoutMillis: number) =>
    new Promise<boolean>((resolve) => {
      const wake = () => {
        clearTimeout(timer);
        stopListening();
        resolve(isAvailable.get());
      };
      const timer = setTimeout(wake, timeoutMillis);
      const stopListening = isAvailable.eventEmitter.addListener((isBack) => isBack && wake());
    }),
};
