import { Fragment, type PropsWithChildren, type ReactElement, useCallback, useLayoutEffect, useState } from 'react';
import { connectDialogHost, type Enqueue, IsAskingContext } from './promiseDialog';

type Entry = { dialogId: number; dialog: ReactElement };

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
        const dialog = draw({
          onResolve: (value) => {
            resolve(value);
            leave();
          },
          onReject: (error) => {
            reject(error);
            leave();
          },
        });
        setQueue((entries) => [...entries, { dialogId, dialog }]);
      }),
    [],
  );

  // A layout effect, so that dialogs can show before the screens' own effects run: those may open one.
  useLayoutEffect(() => connectDialogHost(enqueue), [enqueue]);

  const [head] = queue;
  return (
    <>
      <IsAskingContext.Provider value={head !== undefined}>{children}</IsAskingContext.Provider>
      {head && <Fragment key={head.dialogId}>{head.dialog}</Fragment>}
    </>
  );
};
