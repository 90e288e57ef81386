import { mdiClose } from '@mdi/js';
import { StyleSheet, Text } from 'react-native';
import { Touchable } from '@/components/buttons';
import { IconButton } from '@/components/buttons/IconButton';
import { space } from '@/components/design';
import { StatusBarPriority } from '@/components/header';
import { t } from '@/core/i18n';
import { colors } from '@/core/theme';
import { NavigationService } from '@/navigator/NavigationService';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { getUserPhone, hidePhoneNumberSuggestion, isTrainer } from '@/state/profile';
import type { AppState } from '@/state/types';
import { ReminderBand, reminderLook } from './ReminderBand';

const isDue = (state: AppState) =>
  isTrainer(state) && !getUserPhone(state) && !state.phoneNumberSuggestion.phoneNumberSuggestionClosed;

export const PhoneNumberBanner = () => {
  const dispatch = useAppDispatch();
  if (!useAppSelector(isDue)) return null;

  const dismiss = () => dispatch(hidePhoneNumberSuggestion());
  const add = () => {
    NavigationService.navigate('EditTrainerProfile');
    dismiss();
  };

  return (
    <ReminderBand priority={StatusBarPriority.PHONE_NUMBER_SUGGESTION} style={styles.band}>
      <IconButton
        path={mdiClose}
        size={18}
        color={colors.white}
        accessibilityLabel={t('General.CLOSE')}
        onPress={dismiss}
      />
      <Text style={[reminderLook.message, styles.message]}>{t('Profile.ADD_PHONE_NUMBER_BANNER')}</Text>
      <Touchable onPress={add} hitSlop={6} style={reminderLook.button}>
        <Text style={reminderLook.buttonText}>{t('Profile.ADD_BUTTON')}</Text>
      </Touchable>
    </ReminderBand>
  );
};

const styles = StyleSheet.create({
  band: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: 10,
    paddingRight: space.large,
    backgroundColor: colors.mediumPink,
  },
  message: { flex: 1, marginRight: space.medium },
});
