/*
 * Draws the bottom strip of the card, with location and city on the left and the price of 45
 * minutes on the right. The price decides the layout: with one, the places are clipped to leave it
 * room; without one, they are shown in full and the right column is missing.
 */
import { mdiTagOutline } from '@mdi/js';
import { StyleSheet, Text, View } from 'react-native';
import { space, text } from '@/components/design';
import { Icon } from '@/components/icons/Icon';
import type { TrainerRecord } from '@/core/api';
import { t } from '@/core/i18n';
import { settings } from '@/core/settings';
import { colors, font, size } from '@/core/theme';

type Props = { trainer: TrainerRecord; location: string };

const MOST_LETTERS = 15;

/**
 * A place of 15 characters stays whole. "Kristinehamn-Österv" has 19 and becomes
 * "Kristinehamn-Ös...", so a clipped place is 18 characters long with its dots.
 */
const clip = (place: string) => (place.length > MOST_LETTERS ? `${place.slice(0, MOST_LETTERS)}...` : place);

/** Where the trainer teaches, and for how much. */
export const TrainerTerms = ({ trainer: { city, price45Min, currency }, location }: Props) => {
  // A price of 0 counts as no price, here and where the column is drawn; the two conditions have
  // to agree. The price is rounded to a whole number, so 449.5 reads as 450, and a trainer without
  // a currency gets the one from the settings.
  const show = price45Min ? clip : (place: string) => place;
  return (
    <View style={styles.terms}>
      <View style={styles.places}>
        <Place label={t('General.LOCATION')} value={show(location)} />
        <Place label={t('General.CITY')} value={show(city || ' ')} />
      </View>
      {!!price45Min && (
        <View style={styles.priceColumn}>
          <Text style={styles.label}>{`${t('TrainerCard.TRAINING_45_MIN')}:`}</Text>
          <View style={styles.price}>
            <Icon path={mdiTagOutline} size={14} color={colors.tovanikGreen} />
            <Text style={styles.amount}>{`${Math.round(price45Min)} ${currency || settings.currency}`}</Text>
          </View>
        </View>
      )}
    </View>
  );
};

/**
 * The label has a fixed width and is aligned right, so the colons of both rows stand below each
 * other. The value shrinks and wraps instead of pushing the price out.
 */
const Place = ({ label, value }: { label: string; value: string }) => (
  <View style={styles.place}>
    <Text style={[styles.label, styles.placeLabel]}>{`${label}:`}</Text>
    <Text style={styles.value}>{value}</Text>
  </View>
);

const styles = StyleSheet.create({
  terms: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    gap: space.small,
    width: '100%',
    marginTop: space.xSmall,
    paddingTop: space.medium,
    borderTopWidth: 1,
    borderTopColor: colors.softGreen,
  },
  places: { flexShrink: 1, gap: space.xSmall },
  place: { flexDirection: 'row', gap: space.small },
  label: text.caption,
  placeLabel: { width: size.isSmall ? 60 : 73, textAlign: 'right' },
  value: { ...text.caption, flexShrink: 1, color: colors.richBlack },
  priceColumn: { alignItems: 'flex-end', gap: space.xSmall },
  price: { flexDirection: 'row', alignItems: 'center', gap: space.xSmall },
  amount: { fontFamily: font.BOLD, fontSize: font.xSmall, lineHeight: 16, color: colors.richBlack },
});
