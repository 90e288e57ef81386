import { mdiCreditCardPlusOutline } from '@mdi/js';
import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { StyleSheet } from 'react-native';
import { IconButton } from '@/components/buttons';
import { space } from '@/components/design';
import { useIsMounted, useObservableValue, useOneAtATime } from '@/components/hooks';
import { t } from '@/core/i18n';
import { logUnhandled } from '@/core/log';
import { colors } from '@/core/theme';
import { attribution } from '@/platform/attribution';
import { useAppDispatch } from '@/state/hooks';
import { loadPaymentMethods } from '@/state/payments';
import { initializeStripe } from '../initializeStripe';
import { ADD_CARD_TAG, addCard } from './addCard';

export const AddRiderPaymentMethodButton = () => {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const isMounted = useIsMounted();
  const oneAtATime = useOneAtATime(ADD_CARD_TAG);
  const isAdding = useObservableValue(oneAtATime.isBusy);
  const sdkSetUp = useRef<Promise<void>>(undefined);

  useEffect(() => {
    sdkSetUp.current = initializeStripe();
  }, []);

  const add = async () => {
    attribution.logEvent('add card open');
    await sdkSetUp.current;
    const wasShown = await addCard(() => isMounted() && navigation.isFocused());
    if (wasShown && isMounted()) dispatch(loadPaymentMethods()).catch(logUnhandled(ADD_CARD_TAG));
  };

  return (
    <IconButton
      path={mdiCreditCardPlusOutline}
      color={colors.white}
      accessibilityLabel={t('Payments.ADD_CARD')}
      disabled={isAdding}
      onPress={() => oneAtATime(add)}
      style={[styles.button, isAdding && styles.adding]}
    />
  );
};

const styles = StyleSheet.create({
  button: { marginRight: -space.small },
  adding: { opacity: 0.5 },
});
