export { createSerialExecutor, type SerialExecutor } from '@/platform/serial-executor';
export { createDataSourceInvalidator } from './dataSourceInvalidator';
export { createEventEmitter, type EventEmitter } from './eventEmitter';
export { createObservableValue, type ObservableValue } from './observableValue';
export { oneAtATime } from './oneAtATime';
export { sleep } from './sleep';
export { createCallCollector, debounce, ignoreRepeats, type Throttled, throttle } from './throttles';
