import { Text } from 'react-native';
import type { InvoiceParty, PaymentInvoice } from '@/core/api';
import { t } from '@/core/i18n';
import { getTranslatedCountryByOriginalName } from '@/core/settings';
import { useAppSelector } from '@/state/hooks';
import { Block } from './Block';
import { invoiceStyles } from './invoiceStyles';
import { showValue } from './invoiceTexts';

export const CustomerBlock = ({ invoice: { rider, products } }: { invoice: PaymentInvoice }) => (
  <Block label={products.length > 0 ? 'Invoice.CUSTOMER' : 'Invoice.STUDENT'}>
    <Text style={invoiceStyles.strong}>{showValue(rider.name)}</Text>
    <Contact party={rider} />
  </Block>
);

export const TrainerBlock = ({ invoice: { trainer } }: { invoice: PaymentInvoice }) => (
  <Block label="Invoice.TRAINER">
    <Text style={invoiceStyles.strong}>{showValue(trainer.name)}</Text>
    <Text style={invoiceStyles.plain}>
      {`${t('Profile.ORGANIZATION_NUMBER')} ${showValue(trainer.organizationNumber)}`}
    </Text>
    <Text style={invoiceStyles.plain}>{showValue(trainer.companyName)}</Text>
    <Contact party={trainer} />
  </Block>
);

const Contact = ({ party: { address, zipCode, city, country, email, phone } }: { party: InvoiceParty }) => {
  const countryName = useAppSelector(({ shared }) => getTranslatedCountryByOriginalName(shared.countries, country));
  return (
    <>
      <Text style={invoiceStyles.plain}>{showValue(address)}</Text>
      <Text style={invoiceStyles.plain}>{`${showValue(zipCode)} ${showValue(city)}`}</Text>
      <Text style={invoiceStyles.plain}>{showValue(countryName || country)}</Text>
      <Text style={invoiceStyles.plain}>{`${t('Profile.EMAIL')} ${showValue(email)}`}</Text>
      <Text style={invoiceStyles.plain}>{`${t('Profile.PHONE')} ${showValue(phone)}`}</Text>
    </>
  );
};
