import { useEffect, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { space, text } from '@/components/design';
import { Card } from '@/components/layout/Card';
import type { TrainerRecord } from '@/core/api';
import { t } from '@/core/i18n';
import { logError } from '@/core/log';
import { settings } from '@/core/settings';
import { colors, font } from '@/core/theme';
import { trainerProfileStyles } from '@/profile/trainerProfileStyles';

const FIRST_PRICES = 5;

export const PriceCard = ({ trainer }: { trainer: TrainerRecord }) => {
  const { id, price45Min, prices, currency, vatPercentage } = trainer;
  const [showAllPrices, setShowAllPrices] = useState(false);

  const hasNoList = !prices;
  useEffect(() => {
    if (hasNoList) logError('ProfileTrainer', 'Error evaluating prices to show', { showAllPrices, trainerId: id });
  }, [hasNoList, showAllPrices, id]);

  // Two prices may have one title.
  const all = (prices ?? []).map((price, place) => ({ ...price, place }));
  const shown = showAllPrices ? all : all.slice(0, FIRST_PRICES);
  const amountOf = (price?: number | null) => (price ? `${price} ${currency || settings.currency}` : '');
  return (
    <Card title={t('Profile.PRICES')}>
      <Price title={t('General.TRAINING_45_MIN')} amount={amountOf(price45Min)} />
      {shown.map(({ place, title, price }) => (
        <Price key={place} title={title} amount={amountOf(price)} />
      ))}
      {shown.length < all.length && <SeeAllFooter onPress={() => setShowAllPrices(true)} />}
      {!!vatPercentage && <Price title={t('General.INCLUDE_VAT')} amount={`${vatPercentage}%`} />}
    </Card>
  );
};

const Price = ({ title, amount }: { title: string; amount: string }) => (
  <View accessible style={trainerProfileStyles.item}>
    <Text style={trainerProfileStyles.itemContent}>{title}</Text>
    <Text style={styles.amount}>{amount}</Text>
  </View>
);

const SeeAllFooter = ({ onPress }: { onPress(): void }) => (
  <Touchable onPress={onPress} style={[trainerProfileStyles.item, styles.seeAll]}>
    <Text style={styles.link}>{t('General.SEE_ALL')}</Text>
  </Touchable>
);

const styles = StyleSheet.create({
  amount: { ...text.label, marginLeft: space.medium, fontFamily: font.BOLD, color: colors.richBlack },
  seeAll: { justifyContent: 'center' },
  link: { ...text.label, fontFamily: font.BOLD, color: colors.deepGreen },
});
