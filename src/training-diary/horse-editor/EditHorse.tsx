import { useEffect, useRef, useState } from 'react';
import { ErrorScreen, LoadingScreen } from '@/components/screen-states';
import { t } from '@/core/i18n';
import { logUnhandled } from '@/core/log';
import type { ScreenProps } from '@/navigator/routeParams';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { getHorseSavingLoading, getMyHorseById, loadMyHorses } from '@/state/training-diary';
import { HorseEditorView } from './HorseEditorView';

type Props = ScreenProps<'EditHorse'>;

export default function EditHorse(screen: Props) {
  const { params, keepCreated } = useOwnParams(screen);
  const [openedId] = useState(params.horseId);
  const isSaving = useAppSelector(getHorseSavingLoading);
  const { horse, hasFailed, tryAgain } = useOpenedHorse(openedId, isSaving);
  if (openedId && !horse) {
    if (isSaving) return <LoadingScreen text={t('General.DATA_IS_BEING_SAVED')} />;
    return hasFailed ? <ErrorScreen showHeader onTryAgain={tryAgain} /> : <LoadingScreen showHeader size="large" />;
  }
  return <HorseEditorView navigation={screen.navigation} params={params} openedHorse={horse} onCreated={keepCreated} />;
}

/**
 * Another tab may open this screen for another horse while it stands. A new editor then takes its place, which is a
 * way of leaving like any other: unsaved changes are asked about first.
 */
const useOwnParams = ({ navigation, route }: Props) => {
  const [params, setParams] = useState(route.params ?? {});
  const createdId = useRef<string>(undefined);
  const asked = route.params;
  const isOwn = asked?.horseId ? [params.horseId, createdId.current].includes(asked.horseId) : !params.horseId;
  if (isOwn && asked && asked !== params) setParams(asked);

  useEffect(() => {
    if (isOwn) return;
    navigation.replaceParams(params);
    navigation.replace('EditHorse', asked);
  }, [isOwn, navigation, params, asked]);

  const keepCreated = (horseId: string) => {
    createdId.current = horseId;
    navigation.setParams({ horseId });
  };
  return { params, keepCreated };
};

/**
 * An empty or outdated form would overwrite the horse: one that the store lacks is fetched first, and a save that
 * an earlier editor left running is waited for.
 */
const useOpenedHorse = (horseId: string | null | undefined, isSaving: boolean) => {
  const dispatch = useAppDispatch();
  const stored = useAppSelector(getMyHorseById(isSaving ? undefined : horseId));
  const [horse, setHorse] = useState(stored);
  const [hasAsked, setAsked] = useState(false);
  if (stored && !horse) setHorse(stored);

  const mustAsk = Boolean(horseId) && !horse && !isSaving && !hasAsked;
  useEffect(() => {
    if (!mustAsk) return;
    dispatch(loadMyHorses())
      .catch(logUnhandled('EditHorse'))
      .finally(() => setAsked(true));
  }, [dispatch, mustAsk]);

  return { horse, hasFailed: hasAsked, tryAgain: () => setAsked(false) };
};
