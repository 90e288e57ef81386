import { createEventEmitter, type EventEmitter } from './eventEmitter';

export type ObservableValue<Value> = {
  get(): Value;
  set(value: Value): void;
  eventEmitter: EventEmitter<Value>;
};

export function createObservableValue<Value>(initial: Value): ObservableValue<Value>;
export function createObservableValue<Value>(): ObservableValue<Value | undefined>;
export function createObservableValue<Value>(initial?: Value): ObservableValue<Value | undefined> {
  const eventEmitter = createEventEmitter<Value | undefined>();
  let held = initial;

  return {
    eventEmitter,
    get: () => held,
    set: (value) => {
      if (Object.is(value, held)) return;
      held = value;
      eventEmitter.emitEvent(value);
    },
  };
}
