import { useFocusEffect } from '@react-navigation/native';
import { View } from 'react-native';
import { Btn } from '@/components/buttons/Btn';
import { Header } from '@/components/header/Header';
import { AlertText } from '@/components/screen-states/AlertText';
import { t } from '@/core/i18n';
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

type Props = {
  text: string;
  /** On a screen that has none of its own: without it an outage would leave no way back. */
  showHeader?: boolean;
};

export const ProfileError = ({ text, showHeader = false }: Props) => (
  <View style={styles.screen}>
    {showHeader && <Header backArrow />}
    <View style={styles.errorScreen}>
      <AlertText style={styles.errorText}>{text}</AlertText>
      <Btn text={t('General.TRY_AGAIN')} onPress={reloadProfileAfterError} style={styles.errorRetry} />
    </View>
  </View>
);
