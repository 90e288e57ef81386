/** What the lists need from the component kit, handed over by the activity screens. */
type ActivityServices = { tellRemovalFailed(): Promise<unknown> };

const services: ActivityServices = { tellRemovalFailed: async () => undefined };

export const activityServices: Readonly<ActivityServices> = services;

export const connectActivityServices = (connected: ActivityServices) => {
  Object.assign(services, connected);
};
