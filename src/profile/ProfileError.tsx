import { useFocusEffect } from '@react-navigation/native';
import { Text, View } from 'react-native';
import { logUnhandled } from '@/core/log';
import { getStore } from '@/state/getStore';
import { useAppSelector } from '@/state/hooks';
import { refreshProfile } from '@/state/profile';
import { trainerProfileStyles as styles } from './trainerProfileStyles';

/** One refused update must not keep a person from their profile and from signing out: a load ends the error. */
export const reloadProfileAfterError = () => {
  const { dispatch, getState } = getStore();
  if (getState().profile.error) dispatch(refreshProfile()).catch(logUnhandled('Profile'));
};

/** What the last load or update of the profile failed with. The screen tries to get over it whenever it comes to the front. */
export const useProfileError = () => {
  useFocusEffect(reloadProfileAfterError);
  return useAppSelector((state) => state.profile.error);
};

export const ProfileError = ({ text }: { text: string }) => (
  <View style={styles.errorScreen}>
    <Text accessibilityRole="alert" style={styles.errorText}>
      {text}
    </Text>
  </View>
);
