export { createSerialExecutor } from '@/platform/serial-executor';
export { createDataSourceInvalidator } from './dataSourceInvalidator';
export { createEventEmitter } from './eventEmitter';
export { createObservableValue, type ObservableValue } from './observableValue';
export { oneAtATime } from './oneAtATime';
export { sleep } from './sleep';
export { createCallCollector, debounce, throttle } from './throttles';
