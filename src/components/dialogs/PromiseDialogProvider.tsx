import {
  Fragment,
  type PropsWithChildren,
  type ReactElement,
  useCallback,
  useEffect,
  useEffectEvent,
  useLayoutEffect,
  useState,
} from 'react';
import { AuthEvents } from '@/state/session';
import { connectDialogHost, type Enqueue, IsAskingContext } from './promiseDialog';

type Entry = { dialogId: number; dialog: ReactElement; withdraw(): void };

let nextDialogId = 1;

/** Stands once around the app and shows the queued dialogs one at a time. */
export const PromiseDialogProvider = ({ children }: PropsWithChildren) => {
  const [queue, setQueue] = useState<readonly Entry[]>([]);

  const enqueue: Enqueue = useCallback(
    (draw) =>
      new Promise((resolve, reject) => {
        const dialogId = nextDialogId++;
        // By its id: a second press on a dialog that has answered must not take the next one away.
        const leave = () => setQueue((entries) => entries.filter((entry) => entry.dialogId !== dialogId));
        const answer = (value?: Parameters<typeof resolve>[0]) => {
          resolve(value);
          leave();
        };
        const dialog = draw({
          onResolve: answer,
          onReject: (error) => {
            reject(error);
            leave();
          },
        });
        setQueue((entries) => [...entries, { dialogId, dialog, withdraw: answer }]);
      }),
    [],
  );

  // A layout effect, so that dialogs can show before the screens' own effects run: those may open one.
  useLayoutEffect(() => connectDialogHost(enqueue), [enqueue]);

  // What was asked of the person who has left is for nobody else to read or to answer.
  const withdrawAll = useEffectEvent(() => {
    for (const { withdraw } of queue) withdraw();
  });
  useEffect(() => AuthEvents.signedOut.addListener(() => withdrawAll()), []);

  const [head] = queue;
  return (
    <>
      <IsAskingContext.Provider value={head !== undefined}>{children}</IsAskingContext.Provider>
      {head && <Fragment key={head.dialogId}>{head.dialog}</Fragment>}
    </>
  );
};
