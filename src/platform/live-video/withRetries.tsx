import { type ComponentType, useEffect, useState } from 'react';
import type { PublisherProps } from './contract';

const PAUSE_MS = 1000;

/** A failed publisher is built anew `maxRetryAttempts` times before its error is told. */
export const withRetries = (OneAttempt: ComponentType<PublisherProps>) =>
  function Publisher({
    maxRetryAttempts = 0,
    eventHandlers,
    ...props
  }: PublisherProps & { maxRetryAttempts?: number }) {
    const [attempt, setAttempt] = useState(0);
    const [hasFailed, setHasFailed] = useState(false);

    useEffect(() => {
      if (!hasFailed) return;
      const timer = setTimeout(() => {
        setHasFailed(false);
        setAttempt((before) => before + 1);
      }, PAUSE_MS);
      return () => clearTimeout(timer);
    }, [hasFailed]);

    const handlers = attempt < maxRetryAttempts ? { ...eventHandlers, error: () => setHasFailed(true) } : eventHandlers;
    return <OneAttempt key={attempt} {...props} eventHandlers={handlers} />;
  };
