import {
  type ComponentType,
  createContext,
  type PropsWithChildren,
  useCallback,
  useContext,
  useLayoutEffect,
  useMemo,
  useState,
} from 'react';

/** In the order in which these pieces stand from the top of a screen: the top-most one that is shown owns the bar. */
export const StatusBarPriority = {
  ACCOUNT_REMINDER: 3,
  PHONE_NUMBER_SUGGESTION: 2,
  APP_HEADER: 1,
  REGULAR_HEADER: 0,
} as const;

type Registration = { priority: number; id: number };

type Scope = {
  ownerId: number | undefined;
  register: (registration: Registration) => void;
  unregister: (id: number) => void;
};

const ScopeContext = createContext<Scope | null>(null);

const findOwner = ([first, ...others]: Registration[]) =>
  others.reduce((owner, other) => (owner && other.priority > owner.priority ? other : owner), first)?.id;

/** Opens a scope in which one piece alone pads the top of the screen and sets the status bar. */
export const ShouldDrawStatusBarProvider = ({ children }: PropsWithChildren) => {
  const [registrations, setRegistrations] = useState<Registration[]>([]);
  const register = useCallback(
    (registration: Registration) => setRegistrations((current) => [...current, registration]),
    [],
  );
  const unregister = useCallback(
    (id: number) => setRegistrations((current) => current.filter((registration) => registration.id !== id)),
    [],
  );
  const scope = useMemo(
    () => ({ ownerId: findOwner(registrations), register, unregister }),
    [registrations, register, unregister],
  );
  return <ScopeContext.Provider value={scope}>{children}</ScopeContext.Provider>;
};

export const withShouldDrawStatusBarProvider = <Props extends object>(Component: ComponentType<Props>) => {
  const InOwnScope = (props: Props) => (
    <ShouldDrawStatusBarProvider>
      <Component {...props} />
    </ShouldDrawStatusBarProvider>
  );
  return InOwnScope;
};

let lastId = 0;
const nextId = () => {
  lastId += 1;
  return lastId;
};

/** Whether the caller owns the status bar; without a number as its priority it takes no part. */
export const useShouldDrawStatusBar = (priority?: number | false | null) => {
  const [id] = useState(nextId);
  const scope = useContext(ScopeContext);
  const register = scope?.register;
  const unregister = scope?.unregister;

  // Before the first drawing is seen, so that the header doesn't jump.
  useLayoutEffect(() => {
    if (typeof priority !== 'number') return undefined;
    register?.({ priority, id });
    return () => unregister?.(id);
  }, [register, unregister, priority, id]);

  return scope ? scope.ownerId === id : true;
};
