import { type ComponentType, useEffect, useState } from 'react';
import { ErrorScreen } from '@/components/screen-states';
import { logUnhandled } from '@/core/log';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { getTrainerMaterials, getUserId, loadTrainerMaterials } from '@/state/profile';

/** Holds a screen back until the trainer's files are known. From then on it stays, also while they are loaded anew. */
export const withMaterialsAlreadyLoaded = <Props extends object>(Screen: ComponentType<Props>) => {
  const WithMaterials = (props: Props) => {
    const dispatch = useAppDispatch();
    const trainerId = useAppSelector(getUserId);
    const hasList = useAppSelector((state) => !!trainerId && getTrainerMaterials(trainerId)(state) !== null);
    const [stage, setStage] = useState<'loading' | 'failed' | 'shown'>('loading');
    if (hasList && stage !== 'shown') setStage('shown');

    useEffect(() => {
      if (!trainerId || stage !== 'loading') return;
      dispatch(loadTrainerMaterials(trainerId)).catch((error) => {
        logUnhandled('EditTrainerProfile')(error);
        setStage((now) => (now === 'loading' ? 'failed' : now));
      });
    }, [dispatch, trainerId, stage]);

    if (stage === 'failed') return <ErrorScreen showHeader onTryAgain={() => setStage('loading')} />;
    return stage === 'shown' ? <Screen {...props} /> : null;
  };
  return WithMaterials;
};
