import { useState } from 'react';
import { useAnotherTry } from '@/components/dialogs/useAnotherTry';
import { type Faults, useFault, useForm } from '@/components/inputs/form';
import { failureText, HorseAccessLevel, postHorseInviteNotRegisteredUser } from '@/core/api';
import { string } from '@/core/forms';
import { type TextKey, translationOrFallback } from '@/core/i18n';
import { phoneRegExp } from '@/core/settings';
import { trackDiaryEvent } from '@/core/usageEvents';
import type { ScreenProps } from '@/navigator/routeParams';
import { useAppDispatch } from '@/state/hooks';
import { InviteOption } from './InviteOption';

export const INVITATION_EVENTS = 'd_horse_share_horse_invite_not_registered_';

type Values = { inviteOption: InviteOption; inviteOptionValue: string };

const faultOf = ({ inviteOption, inviteOptionValue: value }: Values): TextKey | undefined => {
  if (!value) return 'General.REQUIRED_FIELD';
  if (inviteOption === InviteOption.EMAIL) {
    return string().email().isValidSync(value) ? undefined : 'Registration.INCORRECT_EMAIL';
  }
  if (!phoneRegExp.test(value)) return 'Registration.INVALID_PHONE_NUMBER';
  return value.startsWith('+') ? undefined : 'TrainingDiary.SHARE_HORSE.ERROR.PHONE_NO_COUNTRY_CODE';
};

const validate = (values: Values): Faults => ({ inviteOptionValue: faultOf(values) });

export const useInvitationForm = ({ navigation, route: { params } }: ScreenProps<'ShareHorseWithNotRegistered'>) => {
  const dispatch = useAppDispatch();
  const [savingError, setSavingError] = useState<string>();
  const { withAnotherTry } = useAnotherTry('sending', navigation.isFocused);
  const form = useForm<Values>(
    () => ({
      inviteOption: params.inviteOption ?? InviteOption.EMAIL,
      inviteOptionValue: params.inviteOptionValue ?? '',
    }),
    validate,
  );

  const send = async ({ inviteOption, inviteOptionValue }: Values) => {
    setSavingError(undefined);
    trackDiaryEvent(`${INVITATION_EVENTS}send_button_click`);
    try {
      const invitation = {
        email: inviteOption === InviteOption.EMAIL ? inviteOptionValue : null,
        phone: inviteOption === InviteOption.PHONE ? inviteOptionValue : null,
        accessLevel: HorseAccessLevel.READ_ONLY,
      };
      const participant = await withAnotherTry(() =>
        dispatch(() => postHorseInviteNotRegisteredUser(params.horseId, invitation)),
      );
      params.onInviteUser?.(participant);
      if (navigation.isFocused()) navigation.goBack();
    } catch (error) {
      setSavingError(failureText(error) || 'General.SERVER_ERROR');
    }
  };

  // Shows with the first letter, not only when the field is left.
  const fault = useFault(form, 'inviteOptionValue') ?? savingError;
  return {
    form,
    message: fault && translationOrFallback(fault, 'General.SERVER_ERROR'),
    submit: () => form.submit(send),
  };
};
