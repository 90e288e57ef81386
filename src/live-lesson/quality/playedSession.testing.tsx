import { act, fireEvent, screen } from '@testing-library/react';
import { useEffect } from 'react';
import type { PublisherProps, SessionProps, SubscriberProps } from '@/platform/live-video';

/** What the screen has drawn of the live-video service just now. */
export const drawn: { session?: SessionProps; publisher?: PublisherProps; subscriber?: SubscriberProps } = {};

const useDrawn = <Part extends keyof typeof drawn>(part: Part, props: (typeof drawn)[Part]) =>
  useEffect(() => {
    drawn[part] = props;
    return () => {
      drawn[part] = undefined;
    };
  });

export const Session = (props: SessionProps) => {
  useDrawn('session', props);
  return props.children;
};

export const Publisher = (props: PublisherProps) => {
  useDrawn('publisher', props);
  return null;
};

export const Subscriber = (props: SubscriberProps) => {
  useDrawn('subscriber', props);
  return null;
};

export const pass = (milliseconds = 0) => act(() => jest.advanceTimersByTimeAsync(milliseconds));

export const press = (name: string) => {
  fireEvent.click(screen.getByRole('button', { name }));
  return pass();
};

/** One report of each medium, after so many seconds at 1600 and 28 kilobits a second without a loss. */
export const tellStats = (seconds: number) =>
  act(() => {
    const { audioNetworkStats, videoNetworkStats } = drawn.subscriber?.eventHandlers ?? {};
    const packets = 50 * (seconds + 1);
    videoNetworkStats?.({
      videoStats: { videoBytesReceived: seconds * 200 * 1024, videoPacketsLost: 0, videoPacketsReceived: packets },
    });
    audioNetworkStats?.({
      audioStats: { audioBytesReceived: seconds * 3.5 * 1024, audioPacketsLost: 0, audioPacketsReceived: packets },
    });
  });
