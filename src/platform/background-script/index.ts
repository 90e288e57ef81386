import { requireOptionalNativeModule } from 'expo';
import { AppRegistry } from 'react-native';

/** `modules/background-script`; only Android has it, and only Android needs it. */
const native = requireOptionalNativeModule<{ hold(taskName: string): void; release(): void }>('BackgroundScript');

const TASK = 'background-script';

// The module ends the task; one that settled here would be over at once.
if (native) AppRegistry.registerHeadlessTask(TASK, () => () => new Promise(() => undefined));

/** Android stops the app's timers when it leaves the front. While held, they run on. */
export const backgroundScript = {
  hold: () => native?.hold(TASK),
  release: () => native?.release(),
};
