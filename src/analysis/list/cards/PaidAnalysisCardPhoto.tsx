import { mdiSendOutline } from '@mdi/js';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { Icon } from '@/components/icons/Icon';
import { HorseAvatarImage, UserAvatarImage } from '@/components/images';
import { type AnalysisListItem, TrackingMode } from '@/core/api';
import { t } from '@/core/i18n';
import { colors } from '@/core/theme';
import { NavigationShortcuts } from '@/navigator/shortcuts';
import { useAppSelector } from '@/state/hooks';
import { getUserPhotoAltSizes, isTrainer } from '@/state/profile';
import type { AnalysisResultAction } from '../../routeParams';
import { UnassignedHorsePhoto } from '../UnassignedHorsePhoto';
import { PHOTO_SIZE } from './cardLook';

const REACH = { top: 10, right: 10, bottom: 10, left: 10 };

/** Whose ride it is; where that is still open, a button that leads to saying so. */
export const PaidAnalysisCardPhoto = ({ analysis }: { analysis: AnalysisListItem }) => {
  const { id, horse, sharedWithStudent, trackingMode } = analysis;
  const isTrainersList = useAppSelector(isTrainer);
  const ownPhoto = useAppSelector(getUserPhotoAltSizes);

  const button = (initialAction: AnalysisResultAction, label: string, picture: ReactNode) => (
    <Touchable
      accessibilityLabel={label}
      hitSlop={REACH}
      onPress={() => NavigationShortcuts.marnfeld.analysisResult(id, { initialAction })}
      style={styles.button}
    >
      {picture}
    </Touchable>
  );
  const avatar = (picture: ReactNode) => <View style={styles.avatar}>{picture}</View>;

  if (horse) return avatar(<HorseAvatarImage photo={horse.photo} size={PHOTO_SIZE} />);
  if (isTrainersList && !sharedWithStudent) {
    return button('SHARE_WITH_STUDENT', t('Marnfeld.SHARE_ACCESS.TITLE'), <Icon path={mdiSendOutline} size={20} />);
  }
  if (trackingMode === TrackingMode.HORSE) {
    return button('ASSIGN_HORSE', t('Marnfeld.SET_HORSE.ASSIGN_HORSE'), <UnassignedHorsePhoto size={PHOTO_SIZE} />);
  }
  const photo = sharedWithStudent ? sharedWithStudent.photoAltSizes : ownPhoto;
  return avatar(<UserAvatarImage photo={photo} size={PHOTO_SIZE} />);
};

const styles = StyleSheet.create({
  button: {
    width: PHOTO_SIZE,
    height: PHOTO_SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: PHOTO_SIZE / 2,
    backgroundColor: colors.lightPaleGray,
  },
  // A press goes through to the card beneath.
  avatar: { pointerEvents: 'none' },
});
