import { mdiPlus } from '@mdi/js';
import { useEffect, useEffectEvent, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { space } from '@/components/design';
import { ErrorDialog, promiseDialog } from '@/components/dialogs';
import { useIsMounted } from '@/components/hooks';
import { HorseAvatarImage } from '@/components/images';
import { MarnfeldIconBtn } from '@/components/marnfeld';
import { getUserOwnedHorses, type Horse } from '@/core/api';
import { t } from '@/core/i18n';
import { logError } from '@/core/log';
import { useAppSelector } from '@/state/hooks';
import { getUserId } from '@/state/profile';
import { getMyOwnedHorses } from '@/state/training-diary';
import { HorseNavigation } from '@/training-diary/HorseNavigation';
import { PhotoRow } from '../../pick-lists/PhotoRow';
import { EmptyListText, PickOverlay, pickListContent } from './PickOverlay';

const ResultType = { CANCEL: 'CANCEL', SELECT: 'SELECT', CREATE_HORSE: 'CREATE_HORSE' } as const;

type Props = {
  horsesOwnerId: string;
  assignedHorseId?: string;
  onResolve(result: { type: 'CANCEL' | 'CREATE_HORSE' } | { type: 'SELECT'; horse: Horse }): void;
};

export const SpecifyHorseOverlay = ({ horsesOwnerId, assignedHorseId, onResolve }: Props) => {
  const cancel = () => onResolve({ type: ResultType.CANCEL });
  const { horses, areMine } = useOwnedHorses(horsesOwnerId, cancel);
  return (
    <PickOverlay
      title={t('Marnfeld.SET_HORSE.SELECT_HORSE')}
      message={t('Marnfeld.SET_HORSE.RATIONALE')}
      onCancel={cancel}
    >
      <ScrollView contentContainerStyle={pickListContent}>
        {horses?.map((horse) => (
          <PhotoRow
            key={horse.id}
            look="choice"
            photoElement={<HorseAvatarImage photo={horse.photoAltSizes} size={35} />}
            name={horse.name}
            chosenText={horse.id === assignedHorseId ? t('Marnfeld.SET_HORSE.ASSIGNED') : undefined}
            onPress={() => onResolve({ type: ResultType.SELECT, horse })}
          />
        ))}
        {areMine && horses && (
          <MarnfeldIconBtn
            faIcon={mdiPlus}
            text={t('TrainingDiary.ADD_HORSE')}
            onPress={() => onResolve({ type: ResultType.CREATE_HORSE })}
            style={styles.add}
          />
        )}
        {!areMine && horses?.length === 0 && <EmptyListText>{t('Marnfeld.SET_HORSE.NO_RIDER_HORSES')}</EmptyListText>}
      </ScrollView>
    </PickOverlay>
  );
};

SpecifyHorseOverlay.ResultType = ResultType;

const useOwnedHorses = (ownerId: string, close: () => void) => {
  const areMine = useAppSelector(getUserId) === ownerId;
  const mine = useAppSelector(getMyOwnedHorses);
  const [theirs, setTheirs] = useState<Horse[]>();
  const isMounted = useIsMounted();

  const giveUp = useEffectEvent(async (e: unknown) => {
    logError('SpecifyHorseOverlay', 'Error loading horses', { e });
    if (!isMounted()) return;
    close();
    await promiseDialog(ErrorDialog);
  });
  useEffect(() => {
    const loading = areMine ? HorseNavigation.getOrLoadMyHorses() : getUserOwnedHorses(ownerId).then(setTheirs);
    loading.catch((e: unknown) => giveUp(e));
  }, [areMine, ownerId]);

  return { areMine, horses: areMine ? mine : theirs };
};

const styles = StyleSheet.create({
  add: { alignSelf: 'center', marginTop: space.large, paddingHorizontal: space.xLarge },
});
