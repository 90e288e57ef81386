import { mdiBankOutline, mdiPencilOutline, mdiTrayArrowUp } from '@mdi/js';
import { StyleSheet, Text, View } from 'react-native';
import { IconButton, Touchable } from '@/components/buttons';
import { radius, space, text } from '@/components/design';
import { Icon } from '@/components/icons/Icon';
import { t } from '@/core/i18n';
import { colors, font, size } from '@/core/theme';
import type { Customer } from '@/invoice/routeParams';
import { NavigationService } from '@/navigator/NavigationService';

type Props = { rider?: Customer; isTrainer: boolean };

export const ListTitle = ({ rider, isTrainer }: Props) => (
  <View style={styles.row}>
    <Text accessibilityRole="header" numberOfLines={1} style={styles.title}>
      {t('Transactions.TRANSACTIONS')}
    </Text>
    {isTrainer && (
      <Touchable
        onPress={() => NavigationService.navigate('ProductInvoice', { rider })}
        hitSlop={6}
        style={styles.write}
      >
        <Icon path={mdiPencilOutline} size={16} color={colors.deepGreen} />
        <Text style={styles.writeText}>{t('Invoice.INVOICE')}</Text>
      </Touchable>
    )}
    {isTrainer && !rider && (
      <IconButton
        path={mdiBankOutline}
        color={colors.deepGreen}
        accessibilityLabel={t('Payouts.TITLE')}
        onPress={() => NavigationService.navigate('PayoutsScreen')}
      />
    )}
    <IconButton
      path={mdiTrayArrowUp}
      color={colors.deepGreen}
      accessibilityLabel={t('Transactions.SEND_HISTORY_BY_EMAIL')}
      onPress={() => NavigationService.navigate('History', { specificUserId: rider?.riderId })}
    />
  </View>
);

const styles = StyleSheet.create({
  row: { height: 56, flexDirection: 'row', alignItems: 'center', paddingLeft: space.large, paddingRight: space.small },
  title: { ...text.subtitle, flex: 1 },
  write: {
    height: 32,
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.xSmall,
    marginRight: space.xSmall,
    paddingHorizontal: size.isSmall ? space.small : space.medium,
    borderWidth: 1,
    borderColor: colors.deepGreen,
    borderRadius: radius.pill,
  },
  writeText: { fontFamily: font.BOLD, fontSize: font.xSmall, color: colors.deepGreen },
});
