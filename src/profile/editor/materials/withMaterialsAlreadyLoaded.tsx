import { type ComponentType, useEffect, useState } from 'react';
import { logUnhandled } from '@/core/log';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { getTrainerMaterials, getUserId, loadTrainerMaterials } from '@/state/profile';

/** Holds a screen back until the trainer's files are known. From then on it stays, also while they are loaded anew. */
export const withMaterialsAlreadyLoaded = <Props extends object>(Screen: ComponentType<Props>) => {
  const WithMaterials = (props: Props) => {
    const dispatch = useAppDispatch();
    const trainerId = useAppSelector(getUserId);
    const hasList = useAppSelector((state) => !!trainerId && getTrainerMaterials(trainerId)(state) !== null);
    const [isShown, setShown] = useState(hasList);
    if (hasList && !isShown) setShown(true);

    useEffect(() => {
      if (trainerId && !isShown) dispatch(loadTrainerMaterials(trainerId)).catch(logUnhandled('EditTrainerProfile'));
    }, [dispatch, trainerId, isShown]);

    return isShown ? <Screen {...props} /> : null;
  };
  return WithMaterials;
};
