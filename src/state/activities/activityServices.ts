import { createHandOver } from '../handOver';

/** What the lists need from the component kit, handed over by the activity screens. */
type ActivityServices = { tellRemovalFailed(): Promise<unknown> };

export const [activityServices, connectActivityServices] = createHandOver<ActivityServices>('activity');
