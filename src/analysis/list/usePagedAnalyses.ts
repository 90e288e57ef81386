import { useEffect, useState } from 'react';
import { useObservablePart, useObservableValue } from '@/components/hooks/useObservableValue';
import { createObservableValue } from '@/core/events';
import { AuthEvents } from '@/state/session';
import { createPagedAnalyses, type PagedAnalyses } from './paging/pagedAnalyses';

type Published = { owner: object; sharedWith: string | null; list: PagedAnalyses };

const myAnalytics = createObservableValue<Published>();
const studentAnalytics = createObservableValue<Published>();

const slotOf = (studentId: string | null) => (studentId ? studentAnalytics : myAnalytics);

AuthEvents.signedOut.addListener(() => {
  myAnalytics.set(undefined);
  studentAnalytics.set(undefined);
});

/** `sharedWith` of the first drawing counts. */
export const usePagedAnalyses = (sharedWith: string | null = null) => {
  const [owner] = useState(() => ({ sharedWith, ...createPagedAnalyses(sharedWith) }));

  useEffect(() => {
    const slot = slotOf(owner.sharedWith);
    let mayTakeSlot = true;
    const leave = () => {
      mayTakeSlot = false;
    };
    const publish = (list: PagedAnalyses) => {
      if (mayTakeSlot || slot.get()?.owner === owner) slot.set({ owner, sharedWith: owner.sharedWith, list });
    };
    // Never removed: the progress screen may go on paging a list whose own screen has closed.
    owner.state.eventEmitter.addListener(publish);
    const stops = [AuthEvents.signedOut.addListener(leave), owner.follow(), leave];
    return () => {
      for (const stop of stops) stop();
    };
  }, [owner]);

  return useObservableValue(owner.state);
};

/** The list of the analyses screen that the progress was opened from; none where that was not this person's. */
export const usePagedAnalysesFromProgressScreen = (studentId: string | null = null) =>
  useObservablePart(slotOf(studentId), (published) =>
    published?.sharedWith === studentId ? published.list : undefined,
  );
