import { mdiRefresh } from '@mdi/js';
import type { ReactElement } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { space, text } from '@/components/design';
import { HorseAvatarImage, UserAvatarImage } from '@/components/images';
import { MarnfeldIconBtn } from '@/components/marnfeld';
import { LoadingIndicator } from '@/components/screen-states';
import { AlertText } from '@/components/screen-states/AlertText';
import { type FoundUser, TrackingMode } from '@/core/api';
import { t } from '@/core/i18n';
import { NavigationShortcuts } from '@/navigator/shortcuts';
import { useAppSelector } from '@/state/hooks';
import { getUserPhotoAltSizes } from '@/state/profile';
import { PhotoRow } from '../../pick-lists/PhotoRow';
import { UnassignedHorsePhoto } from '../UnassignedHorsePhoto';
import { AVATAR_SIZE, sourceLook } from './sourceLook';
import { type ProgressSources, useProgressSources } from './useProgressSources';

type Props = { tabNavigationElement: ReactElement; forStudent?: FoundUser };

/** Those whose progress can be followed: the rider, each horse with analyses, and the analyses without a horse. */
export const MyProgressSource = ({ tabNavigationElement, forStudent }: Props) => {
  const { sources, hasError, isLoading, fetchData } = useProgressSources(forStudent?.id);

  const renderContent = () => {
    if (hasError) {
      return (
        <View style={styles.notice}>
          <AlertText style={text.body}>{t('General.UNEXPECTED_ERROR')}</AlertText>
          <MarnfeldIconBtn text={t('General.TRY_AGAIN')} faIcon={mdiRefresh} onPress={fetchData} />
        </View>
      );
    }
    if (isLoading) return <LoadingIndicator style={styles.notice} />;
    return sources && <SourceRows {...sources} student={forStudent} />;
  };

  return (
    <ScrollView>
      {tabNavigationElement}
      {renderContent()}
    </ScrollView>
  );
};

const nameOfNoHorse = (hasHorses: boolean, student: FoundUser | undefined) => {
  if (hasHorses) return t('Marnfeld.LIST.MY_PROGRESS.UNASSIGNED_HORSE');
  return student
    ? t('Marnfeld.LIST.MY_PROGRESS.POSSESIVE_HORSE', { ownerName: student.name })
    : t('Marnfeld.LIST.MY_PROGRESS.MY_HORSE');
};

const SourceRows = ({ horses, hasUnassignedHorse, student }: ProgressSources & { student?: FoundUser }) => {
  const ownPhoto = useAppSelector(getUserPhotoAltSizes);
  const { analyticsProgress } = NavigationShortcuts.marnfeld;
  const studentId = student?.id;
  const hasHorses = horses.length > 0;
  return (
    <View style={sourceLook.inset}>
      <PhotoRow
        look="link"
        photoElement={<UserAvatarImage photo={student ? student.photoAltSizes : ownPhoto} size={AVATAR_SIZE} />}
        name={student ? student.name : t('Marnfeld.LIST.MY_PROGRESS.ME')}
        onPress={() => analyticsProgress(TrackingMode.RIDER, { studentId })}
      />
      {horses.map((horse) => (
        <PhotoRow
          key={horse.id}
          look="link"
          photoElement={<HorseAvatarImage photo={horse.photoAltSizes} size={AVATAR_SIZE} />}
          name={horse.name}
          onPress={() => analyticsProgress(TrackingMode.HORSE, { studentId, horseId: horse.id, horseInfo: horse })}
        />
      ))}
      {(hasUnassignedHorse || !hasHorses) && (
        <PhotoRow
          look="link"
          photoElement={<UnassignedHorsePhoto size={AVATAR_SIZE} />}
          name={nameOfNoHorse(hasHorses, student)}
          onPress={() => analyticsProgress(TrackingMode.HORSE, { studentId })}
        />
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  notice: { alignItems: 'center', gap: space.large, paddingHorizontal: space.large, paddingVertical: 2 * space.xLarge },
});
