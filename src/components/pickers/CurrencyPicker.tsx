import type { StyleProp, ViewStyle } from 'react-native';
import { promiseDialog } from '@/components/dialogs/promiseDialog';
import { t } from '@/core/i18n';
import { logUnhandled } from '@/core/log';
import { CurrencyActionSheet, type CurrencyCode } from './CurrencyActionSheet';
import { SelectionRow } from './SelectionRow';

type Props = {
  currency?: string | null;
  onChange: (code: CurrencyCode) => void;
  containerStyle?: StyleProp<ViewStyle>;
};

export const CurrencyPicker = ({ currency, onChange, containerStyle }: Props) => {
  const ask = async () => {
    const code = await promiseDialog(CurrencyActionSheet, { value: currency });
    if (code) onChange(code);
  };
  return (
    <SelectionRow
      label={t('General.CURRENCY')}
      value={currency ?? ''}
      onPress={() => ask().catch(logUnhandled('CurrencyPicker'))}
      style={containerStyle}
    />
  );
};
