import { useEffectEvent, useLayoutEffect } from 'react';
import { logUnhandled } from '@/core/log';
import type { ScreenProps } from '@/navigator/routeParams';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { allTrainers, changeName, search, selectCompetence } from '@/state/trainers';

/** When the screen is built: the search that a link asks for, else all trainers. */
export const useFirstSearch = ({ route, navigation }: ScreenProps<'TrainersHome'>) => {
  const dispatch = useAppDispatch();
  const competences = useAppSelector(({ shared }) => shared.competences);

  const start = useEffectEvent(() => {
    const { trainer, competence } = route.params ?? {};
    // A link carries every value as text.
    const skill = competences?.find(({ id }) => String(id) === String(competence));
    if (!trainer && !skill) return dispatch(allTrainers());
    const name = String(trainer ?? '').replaceAll("'", '');
    dispatch(changeName(name));
    dispatch(selectCompetence(skill));
    navigation.setParams({ trainer: '', competence: null });
    return dispatch(search(name, skill));
  });

  // Before the first frame, which would say that nobody was found.
  useLayoutEffect(() => {
    start().catch(logUnhandled('TrainersHome'));
  }, []);
};
