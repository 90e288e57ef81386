/** What the lists need from the component kit, handed over by the activity screens. */
type ActivityServices = { tellRemovalFailed(): void };

const services: ActivityServices = { tellRemovalFailed: () => undefined };

export const activityServices: Readonly<ActivityServices> = services;

export const connectActivityServices = (connected: ActivityServices) => {
  Object.assign(services, connected);
};
