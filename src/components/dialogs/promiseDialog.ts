import { type ComponentType, createContext, createElement, type ReactElement } from 'react';
import { TokenStore } from '@/core/api/tokens/TokenStore';

type Settle<Value> = { onResolve(value: Value): void; onReject(error: unknown): void };

type Given<Props> = Omit<Props, keyof Settle<unknown>>;
type Arguments<Props> = Partial<Given<Props>> extends Given<Props> ? [props?: Given<Props>] : [props: Given<Props>];
type Answer<Props> = Props extends { onResolve(value: infer Value): void } ? Value : unknown;

/** Puts a dialog at the end of the queue; `draw` gives it the functions that answer it. */
export type Enqueue = <Value>(draw: (settle: Settle<Value>) => ReactElement) => Promise<Value | undefined>;

const showNothing: Enqueue = () => Promise.resolve(undefined);

let enqueue = showNothing;

/** Gives the operation that takes the host out again: from then on calls resolve at once, as before the first host. */
export const connectDialogHost = (hostEnqueue: Enqueue) => {
  enqueue = hostEnqueue;
  return () => {
    if (enqueue === hostEnqueue) enqueue = showNothing;
  };
};

/** Whoever has signed out hears no more of what was still under way. */
const comesTooLate = (component: object) => 'isForSignedIn' in component && TokenStore.isSignedOut();

/**
 * Shows a dialog when its turn comes and resolves with its answer, or with nothing when the sign-in ends first. Before
 * the app is drawn it resolves at once with nothing. A dialog that awaits another one has to answer first: the second
 * waits behind it.
 */
export const promiseDialog = <Props extends object>(component: ComponentType<Props>, ...[props]: Arguments<Props>) =>
  (comesTooLate(component) ? showNothing : enqueue)<Answer<Props>>((settle) =>
    createElement(component, { ...props, ...settle } as Props),
  );

/** Whether a dialog of the queue is waiting for its answer. */
export const IsAskingContext = createContext(false);
