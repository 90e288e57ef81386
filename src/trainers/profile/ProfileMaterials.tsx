import { useEffect, useEffectEvent } from 'react';
import { StyleSheet } from 'react-native';
import { Btn } from '@/components/buttons/Btn';
import { space } from '@/components/design';
import { MaterialsList } from '@/components/files/MaterialsList';
import { Card } from '@/components/layout/Card';
import { LoadingScreen } from '@/components/screen-states/LoadingScreen';
import { t } from '@/core/i18n';
import { logUnhandled } from '@/core/log';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import {
  getTrainerMaterials,
  getTrainerMaterialsError,
  getTrainerMaterialsLoading,
  loadTrainerMaterials,
} from '@/state/profile';

/** A trainer's public files. The store keeps a loaded list until the sign-out. */
export const ProfileMaterials = ({ trainerId }: { trainerId: string }) => {
  const dispatch = useAppDispatch();
  const materials = useAppSelector(getTrainerMaterials(trainerId));
  const isLoading = useAppSelector(getTrainerMaterialsLoading(trainerId));
  const hasFailed = useAppSelector(getTrainerMaterialsError(trainerId));

  const load = () => {
    dispatch(loadTrainerMaterials(trainerId)).catch(logUnhandled('ProfileMaterials'));
  };
  const loadIfMissing = useEffectEvent(() => {
    if (!materials && !isLoading) load();
  });
  useEffect(() => loadIfMissing(), []);

  if (hasFailed) return <Btn text={t('General.TRY_AGAIN')} onPress={load} style={styles.retry} />;
  if (!materials) return <LoadingScreen size="large" containerStyle={styles.loading} />;
  if (materials.length === 0) return null;
  return (
    <Card title={t('Profile.PUBLIC_UPLOADS')} style={styles.card}>
      <MaterialsList materials={materials} />
    </Card>
  );
};

const styles = StyleSheet.create({
  retry: { marginTop: space.large },
  loading: { flex: 0, minHeight: 110, backgroundColor: 'transparent' },
  card: { paddingBottom: 10 },
});
