/*
 * Wraps a form screen so that an invitation token among its params is sent to the server, and the
 * token and the invited address are put into the form. The screen is drawn at once and doesn't
 * wait for the answer. A failed request is only logged, and the form then stays without the token.
 */
import { type ComponentType, useEffect } from 'react';
import { getRegistrationPrefillFromInvitationToken } from '@/core/api';
import { createLogger, errorMessage } from '@/core/log';
import type { RegistrationParams } from '../registrationParams';
import type { FirstStepForm } from './firstStepForm';

const logger = createLogger('withInvitationToken');

type FormScreenProps = {
  params?: RegistrationParams;
  form: Pick<FirstStepForm, 'getValues' | 'fillIn'>;
};

/** Fills in what the invitation knows about the person, once, when the screen is shown. */
export const withInvitationToken = <Props extends FormScreenProps>(Screen: ComponentType<Props>) =>
  function WithInvitationToken(props: Props) {
    useInvitation(props);
    return <Screen {...props} />;
  };

const useInvitation = ({ params, form }: FormScreenProps) => {
  const token = params?.invitationToken;
  useEffect(() => {
    if (!token) return undefined;
    let isShown = true;
    const accept = async () => {
      const { email } = await getRegistrationPrefillFromInvitationToken(token);
      if (!isShown) return;
      // The form is read after the answer has come, so an address typed meanwhile wins over the
      // invited one.
      form.fillIn({ invitationToken: token, email: form.getValues().email || email || '' });
    };
    accept().catch((error: unknown) => {
      // Without the token: whoever reads the log could use it.
      logger.error("Couldn't grab registration info via token.", { message: errorMessage(error) });
    });
    return () => {
      isShown = false;
    };
  }, [token, form]);
};
