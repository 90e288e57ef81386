import { type ComponentType, useEffect } from 'react';

/** A promise dialog that its caller can close, also while it still waits for its turn. */
export const decorateWithCloseMethod = <Props extends { onResolve(): void }>(Dialog: ComponentType<Props>) => {
  let isClosed = false;
  let resolve: (() => void) | undefined;

  const Closable = (props: Props) => {
    useEffect(() => {
      resolve = props.onResolve;
      if (isClosed) resolve();
    }, [props.onResolve]);
    return <Dialog {...props} />;
  };

  Closable.close = () => {
    isClosed = true;
    resolve?.();
  };
  return Closable;
};
