import { useEffect } from 'react';
import { type Form, useForm } from '@/components/inputs/form';
import type { HorseEventRecord } from '@/core/api';
import { type EventDefaults, type EventValues, rulesOf, startingValues } from './eventValues';

export type EventForm = Form<EventValues>;

type Setting = { isLoggedEvent: boolean; isReadOnly: boolean; event?: HorseEventRecord; defaultValues?: EventDefaults };

export const useEventForm = ({ isLoggedEvent, isReadOnly, event, defaultValues }: Setting): EventForm => {
  const form = useForm(() => startingValues(event, defaultValues), rulesOf(isLoggedEvent), { isReadOnly });

  // A ride may be completed, and get its length, after its event was opened.
  const duration = event?.duration;
  useEffect(() => {
    if (duration) form.fillIn({ duration });
  }, [form, duration]);

  // What was planned without a time is logged once its day is over, and shows at once that it lacks one.
  useEffect(() => form.touch('startTime'), [form]);

  return form;
};
