/**
 * What the state needs from the screens above it, which it may not import. They hand over all of it by a call; using it
 * before that is an error.
 */
export const createHandOver = <Services>(name: string) => {
  let services: Services | undefined;
  const get = () => {
    if (!services) throw new Error(`The ${name} services are not connected.`);
    return services;
  };
  const connect = (connected: Services) => {
    services = connected;
  };
  return [get, connect] as const;
};
