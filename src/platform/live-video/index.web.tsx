import { BrowserPublisher } from './browser/Publisher.web';
import { withRetries } from './withRetries';

export { Session } from './browser/Session.web';
export { Subscriber } from './browser/Subscriber.web';
export type * from './contract';

export const Publisher = withRetries(BrowserPublisher);
