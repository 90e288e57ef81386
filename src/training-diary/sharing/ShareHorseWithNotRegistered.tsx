import { useRef } from 'react';
import { StyleSheet, type TextInput, View } from 'react-native';
import { Btn, RadioButton } from '@/components/buttons';
import { radius, space, TOUCH_SIZE } from '@/components/design';
import { useLoadAndQuitEvents } from '@/components/hooks';
import { Input, LabelText, ValidationError } from '@/components/inputs';
import { Field, useIsSending, useValue } from '@/components/inputs/form';
import { ActionSheetLikeScrollView, KeyboardAvoidingBottomView } from '@/components/layout';
import { t } from '@/core/i18n';
import { colors, font } from '@/core/theme';
import { trackDiaryEvent } from '@/core/usageEvents';
import type { ScreenProps } from '@/navigator/routeParams';
import { InviteOption } from './InviteOption';
import { INVITATION_EVENTS, useInvitationForm } from './useInvitationForm';

const options = {
  EMAIL: { label: 'General.EMAIL', keyboardType: 'email-address', event: 'radio_email_click' },
  PHONE: { label: 'Profile.PHONE', keyboardType: 'phone-pad', event: 'radio_phone_click' },
} as const;

export default function ShareHorseWithNotRegistered(screen: ScreenProps<'ShareHorseWithNotRegistered'>) {
  useLoadAndQuitEvents(INVITATION_EVENTS);
  const { form, message, submit } = useInvitationForm(screen);
  const input = useRef<TextInput>(null);
  const inviteOption = useValue(form, 'inviteOption');

  const choose = (option: InviteOption) => {
    trackDiaryEvent(`${INVITATION_EVENTS}${options[option].event}`);
    form.setValue('inviteOption', option);
    input.current?.focus();
  };

  return (
    <View style={styles.screen}>
      <ActionSheetLikeScrollView keyboardShouldPersistTaps="handled" barHeight={TOUCH_SIZE + space.large}>
        <LabelText text={t('TrainingDiary.SHARE_HORSE.SEND_INVITATION_USING')} />
        <View accessibilityRole="radiogroup" style={styles.options}>
          {Object.values(InviteOption).map((option) => (
            <RadioButton
              key={option}
              selected={option === inviteOption}
              onSelected={() => choose(option)}
              labelText={t(options[option].label)}
              customContainerStyle={styles.option}
            />
          ))}
        </View>
        <Field form={form} name="inviteOptionValue">
          {({ value, onChange }) => (
            <Input
              ref={input}
              value={value}
              onChange={onChange}
              onFocus={() => trackDiaryEvent(`${INVITATION_EVENTS}text_field_click`)}
              onSubmitEditing={submit}
              placeholder={t(options[inviteOption].label)}
              keyboardType={options[inviteOption].keyboardType}
              autoCorrect={false}
              returnKeyType="done"
              style={styles.field}
            />
          )}
        </Field>
        {message && <ValidationError text={message} style={styles.message} />}
      </ActionSheetLikeScrollView>
      <KeyboardAvoidingBottomView style={styles.bottom}>
        <Btn text={t('TrainingDiary.SHARE_HORSE.SEND_INVITATION')} onPress={submit} disabled={useIsSending(form)} />
      </KeyboardAvoidingBottomView>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  options: { flexDirection: 'row', marginVertical: space.large },
  option: { width: '50%' },
  field: {
    height: TOUCH_SIZE,
    paddingHorizontal: 20,
    borderWidth: 1,
    borderColor: colors.deepGreen,
    borderBottomColor: colors.deepGreen,
    borderRadius: radius.pill,
    fontFamily: font.REGULAR,
  },
  message: { marginTop: space.small, marginHorizontal: 20 },
  bottom: { paddingHorizontal: 20, paddingBottom: space.large },
});
