import { useEffect, useState } from 'react';
import { ErrorScreen, LoadingScreen } from '@/components/screen-states';
import { logUnhandled } from '@/core/log';
import type { ScreenProps } from '@/navigator/routeParams';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { getMyHorseById, loadMyHorses } from '@/state/training-diary';
import { HorseEditorView } from './HorseEditorView';

type Props = ScreenProps<'EditHorse'>;

/** Another tab may open this screen for another horse while it stands: that horse gets a form of its own. */
export default function EditHorse(screen: Props) {
  const horseId = screen.route.params?.horseId ?? undefined;
  const [opening, setOpening] = useState<{ count: number; horseId?: string; createdId?: string }>({
    count: 0,
    horseId,
  });
  if (opening.horseId !== horseId) {
    const isJustCreated = horseId !== undefined && horseId === opening.createdId;
    setOpening({ count: opening.count + (isJustCreated ? 0 : 1), horseId });
    if (!isJustCreated) return null;
  }

  const keepCreated = (createdId: string) => {
    setOpening((current) => ({ ...current, createdId }));
    screen.navigation.setParams({ horseId: createdId });
  };
  return <OpenedHorse key={opening.count} {...screen} onCreated={keepCreated} />;
}

const OpenedHorse = (props: Props & { onCreated: (horseId: string) => void }) => {
  const [horseId] = useState(props.route.params?.horseId);
  const { horse, hasFailed, tryAgain } = useOpenedHorse(horseId);
  if (!horseId || horse) return <HorseEditorView {...props} openedHorse={horse} />;
  return hasFailed ? <ErrorScreen showHeader onTryAgain={tryAgain} /> : <LoadingScreen size="large" />;
};

/** An empty form would overwrite the horse: one that the store lacks is fetched first. */
const useOpenedHorse = (horseId: string | null | undefined) => {
  const dispatch = useAppDispatch();
  const stored = useAppSelector(getMyHorseById(horseId));
  const [horse, setHorse] = useState(stored);
  const [hasAsked, setAsked] = useState(false);
  if (stored && !horse) setHorse(stored);

  const mustAsk = Boolean(horseId) && !horse && !hasAsked;
  useEffect(() => {
    if (!mustAsk) return;
    dispatch(loadMyHorses())
      .catch(logUnhandled('EditHorse'))
      .finally(() => setAsked(true));
  }, [dispatch, mustAsk]);

  return { horse, hasFailed: hasAsked, tryAgain: () => setAsked(false) };
};
