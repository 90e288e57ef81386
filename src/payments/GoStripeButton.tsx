import { useState } from 'react';
import { type StyleProp, StyleSheet, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { Btn } from '@/components/buttons';
import { space, text as textStyles } from '@/components/design';
import { CancelDialog, Dialog } from '@/components/dialogs';
import type { BusinessType } from '@/core/api';
import { t } from '@/core/i18n';
import { colors } from '@/core/theme';
import { useAppDispatch } from '@/state/hooks';
import { gotoStripe } from '@/state/payout-account';

type Props = {
  accountExists: boolean;
  text?: string;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
};

/** Opens the payment provider's pages; for a new account it asks for the business type first. */
export const GoStripeButton = ({ accountExists, text = t('AddBank.GO_TO_STRIPE'), style, textStyle }: Props) => {
  const dispatch = useAppDispatch();
  const [isAsking, setIsAsking] = useState(false);
  const go = (businessType?: BusinessType) => {
    setIsAsking(false);
    dispatch(gotoStripe(businessType));
  };
  return (
    <>
      <Btn
        text={text}
        onPress={() => (accountExists ? go() : setIsAsking(true))}
        style={[styles.button, style]}
        textStyle={textStyle}
      />
      {isAsking && (
        <CancelDialog onCancel={() => setIsAsking(false)}>
          <Dialog.Title text={t('Payments.SELECT_BUSINESS_TYPE')} />
          <BusinessTypeRow type="individual" description={t('Payments.INDIVIDUAL_TYPE_DESCRIPTION')} onChoose={go} />
          <BusinessTypeRow type="company" description={t('Payments.COMPANY_TYPE_DESCRIPTION')} onChoose={go} />
        </CancelDialog>
      )}
    </>
  );
};

type RowProps = { type: BusinessType; description: string; onChoose: (type: BusinessType) => void };

const BusinessTypeRow = ({ type, description, onChoose }: RowProps) => (
  <View style={styles.row}>
    <Btn text={t(`Payments.BUSINESS_TYPE.${type}`)} onPress={() => onChoose(type)} style={styles.choice} />
    <Text style={styles.description}>{description}</Text>
  </View>
);

const styles = StyleSheet.create({
  button: { backgroundColor: colors.white },
  row: { flexDirection: 'row', alignItems: 'center', gap: space.medium, marginTop: space.large },
  choice: { width: 140, minWidth: 0, paddingHorizontal: space.small },
  description: { ...textStyles.label, flex: 1 },
});
