import type { ActionReducerMapBuilder, Draft } from '@reduxjs/toolkit';
import type { RequestFamily } from '@/core/store';
import { trackRequest } from './trackRequest';

/** By the switch's id: how many presses the server has yet to answer, and what it holds meanwhile. */
export type Presses = Record<string, { unanswered: number; isOn?: boolean }>;

type Switch<State, Extra extends object> = {
  turnOn: RequestFamily<unknown, Extra>;
  turnOff: RequestFamily<unknown, Extra>;
  idOf: (action: Extra) => string;
  pressesOf: (state: Draft<State>) => Presses;
  isOn: (state: Draft<State>, id: string) => boolean | undefined;
  show: (state: Draft<State>, id: string, isOn: boolean) => void;
  /** After the last answer. */
  settled?: (state: Draft<State>, id: string, isOn: boolean) => void;
};

/**
 * Shows each press at once, and after the last answer what the server holds: it may have refused any of them.
 * The presses must reach it one after another (`lineKey`).
 */
export const trackSwitch = <State extends object, Extra extends object>(
  builder: ActionReducerMapBuilder<State>,
  { turnOn, turnOff, idOf, pressesOf, isOn, show, settled }: Switch<State, Extra>,
) => {
  const answered = (state: Draft<State>, id: string, accepted?: boolean) => {
    const presses = pressesOf(state);
    const press = presses[id];
    if (!press) return;
    press.isOn = accepted ?? press.isOn;
    press.unanswered -= 1;
    if (press.unanswered > 0) return;
    delete presses[id];
    if (press.isOn === undefined) return;
    show(state, id, press.isOn);
    settled?.(state, id, press.isOn);
  };
  const track = (request: RequestFamily<unknown, Extra>, wanted: boolean) =>
    trackRequest(builder, request, {
      requested: (state, action) => {
        const id = idOf(action);
        const presses = pressesOf(state);
        presses[id] ??= { unanswered: 0, isOn: isOn(state, id) };
        presses[id].unanswered += 1;
        show(state, id, wanted);
      },
      succeeded: (state, action) => answered(state, idOf(action), wanted),
      failed: (state, action) => answered(state, idOf(action)),
    });
  track(turnOn, true);
  track(turnOff, false);
};
