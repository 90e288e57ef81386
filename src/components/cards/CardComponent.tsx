import { mdiAlert, mdiCheckCircle, mdiCloseCircle } from '@mdi/js';
import { StyleSheet, Text, View } from 'react-native';
import { space } from '@/components/design';
import { Icon } from '@/components/icons/Icon';
import type { PaymentMethod } from '@/core/api';
import { t } from '@/core/i18n';
import { colors, font } from '@/core/theme';
import { brandArt } from './brandArt';
import { type CardExpiry, cardExpiry } from './cardExpiry';

type Props = {
  cardObject: PaymentMethod;
  /** Judges the expiry. */
  currentDate?: Date;
};

export const CardComponent = ({ cardObject, currentDate }: Props) => {
  const { card, billingDetails, isDefault } = cardObject;
  const art = brandArt(card.brand);
  return (
    <View style={styles.card}>
      {/* Given as a style, a phone would fade the drawing twice. */}
      {art && <art.Logo {...art.background} opacity={0.16} style={styles.background} />}
      <View style={styles.top}>
        {art ? <art.Logo width={LOGO_SIZE} height={LOGO_SIZE} /> : <View style={styles.noLogo} />}
        {isDefault && <Icon path={mdiCheckCircle} size={23} color={colors.tovanikGreen} />}
      </View>
      <Text style={styles.number}>**** **** **** {card.last4}</Text>
      <View style={styles.bottom}>
        <View style={styles.holder}>
          <Text style={styles.label}>{t('Card.CARD_HOLDER')}</Text>
          <Text numberOfLines={1} style={styles.value}>
            {billingDetails.name}
          </Text>
        </View>
        <View>
          <Text style={styles.label}>{t('Card.EXPIRES')}</Text>
          <View style={styles.expiry}>
            <Text style={styles.value}>
              {card.expMonth}/{String(card.expYear).slice(-2)}
            </Text>
            <ExpiryMark expiry={cardExpiry(card.expMonth, card.expYear, currentDate)} />
          </View>
        </View>
      </View>
    </View>
  );
};

const ExpiryMark = ({ expiry }: { expiry: CardExpiry }) => {
  if (expiry === 'none') return null;
  return expiry === 'expired' ? (
    <Icon path={mdiCloseCircle} size={MARK_SIZE} color={colors.pink} />
  ) : (
    <Icon path={mdiAlert} size={MARK_SIZE} color={colors.amber} />
  );
};

const LOGO_SIZE = 48;
const MARK_SIZE = 16;

const styles = StyleSheet.create({
  card: {
    width: 320,
    maxWidth: '100%',
    height: 160,
    borderRadius: 5,
    paddingHorizontal: space.large,
    paddingTop: space.xSmall,
    paddingBottom: space.medium,
    justifyContent: 'space-between',
    overflow: 'hidden',
    backgroundColor: colors.black,
  },
  background: { position: 'absolute', right: space.small, bottom: space.small },
  top: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  noLogo: { height: LOGO_SIZE },
  number: { fontFamily: font.BOLD, fontSize: 20, letterSpacing: 1, color: colors.white },
  bottom: { flexDirection: 'row', justifyContent: 'space-between', gap: space.large },
  holder: { flexShrink: 1 },
  label: { fontFamily: font.REGULAR, fontSize: font.xxSmall, lineHeight: 14, color: colors.white60 },
  value: { fontFamily: font.BOLD, fontSize: font.small, lineHeight: 20, color: colors.white },
  expiry: { flexDirection: 'row', alignItems: 'center', gap: space.xSmall },
});
