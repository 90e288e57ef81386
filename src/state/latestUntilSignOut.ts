import type { Task } from 'redux-saga';
import { cancel, fork, take } from 'redux-saga/effects';
import { type AppAction, isolated } from '@/core/store';
import { LOGOUT } from './session/login';

/**
 * A workflow of which only the latest run goes on, unless the newer action merely repeats the one at work. A sign-out
 * ends it too: what one person started must not be carried out in the name of the next.
 */
export const latestUntilSignOut = <Action extends AppAction>(
  type: string,
  run: (action: Action) => Generator<unknown, void, never>,
  isRepeated: (running: Action, next: Action) => boolean = () => false,
) =>
  function* watch(): Generator<unknown, void, never> {
    let current: { action: Action; task: Task } | undefined;
    for (;;) {
      const action: Action = yield take([type, LOGOUT]);
      const isWork = action.type === type;
      if (isWork && current?.task.isRunning() && isRepeated(current.action, action)) continue;
      if (current) yield cancel(current.task);
      current = isWork ? { action, task: yield fork(isolated(run), action) } : undefined;
    }
  };
