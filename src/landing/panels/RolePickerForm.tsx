import { StyleSheet } from 'react-native';
import { Btn } from '@/components/buttons/Btn';
import { space } from '@/components/design';
import { TovanikLogo } from '@/components/icons/ownDrawings';
import { t } from '@/core/i18n/first';
import { colors } from '@/core/theme';
import { FormContainer } from './FormContainer';

type Props = { onRiderPress: () => void; onTrainerPress: () => void; onBackPress: () => void };

export const RolePickerForm = ({ onRiderPress, onTrainerPress, onBackPress }: Props) => (
  <FormContainer showBackButton onBackPress={onBackPress} style={styles.panel}>
    <TovanikLogo width={260} height={31} style={styles.logo} />
    <Btn text={t('Start.I_AM_RIDER')} onPress={onRiderPress} style={[styles.button, styles.rider]} />
    <Btn
      text={t('Start.I_AM_TRAINER')}
      onPress={onTrainerPress}
      style={[styles.button, styles.trainer]}
      textStyle={styles.trainerText}
    />
  </FormContainer>
);

const styles = StyleSheet.create({
  panel: { alignItems: 'center', justifyContent: 'center', gap: space.large, paddingHorizontal: space.xLarge },
  logo: { color: colors.white, marginBottom: space.xxLarge },
  button: { maxWidth: 440, height: 50 },
  rider: { backgroundColor: 'rgba(255, 255, 255, 0.9)' },
  trainer: { borderWidth: 1, borderColor: colors.white, backgroundColor: 'transparent' },
  trainerText: { color: colors.white },
});
