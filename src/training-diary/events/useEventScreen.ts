import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { trackEventForm } from '../event-form/trackEventForm';

/** Counts the screen as left and shown again whenever the kind of its event changes. */
export const useKindUsageEvents = (screen: 'add' | 'edit', isLoggedEvent: boolean) => {
  useEffect(() => {
    trackEventForm(isLoggedEvent, `${screen}_event_load`);
    return () => trackEventForm(isLoggedEvent, `${screen}_event_quit`);
  }, [screen, isLoggedEvent]);
};

/** The form keeps its values while something else is shown in its place. */
export const { hiddenForm } = StyleSheet.create({ hiddenForm: { display: 'none' } });
