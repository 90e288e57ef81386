import { StyleSheet } from 'react-native';
import { Touchable } from '@/components/buttons';
import { space, TOUCH_SIZE } from '@/components/design';
import { UserAvatarImage } from '@/components/images/UserAvatarImage';
import { SyncSafeAreaView } from '@/components/layout/SyncSafeAreaView';
import { t } from '@/core/i18n';
import { NavigationShortcuts } from '@/navigator/shortcuts';
import { useAppSelector } from '@/state/hooks';
import { getUserPhotoAltSizes } from '@/state/profile';

export const ProfileButton = () => (
  <SyncSafeAreaView edges={['top', 'right']} style={styles.corner}>
    <Touchable onPress={NavigationShortcuts.common.profile} accessibilityLabel={t('General.PROFILE')}>
      <UserAvatarImage photo={useAppSelector(getUserPhotoAltSizes)} size={TOUCH_SIZE} />
    </Touchable>
  </SyncSafeAreaView>
);

const styles = StyleSheet.create({
  corner: { position: 'absolute', top: space.medium, right: space.large },
});
