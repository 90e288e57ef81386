import { StyleSheet, Text } from 'react-native';
import { Touchable } from '@/components/buttons';
import { Header } from '@/components/header';
import { t } from '@/core/i18n';
import { styles as theme } from '@/core/theme';
import type { HeaderOptions } from '../routes/route';
import { withHeader } from './withHeader';

export const calendarNavigationOptions: HeaderOptions = ({ navigation }) => ({
  headerShown: true,
  header: () => (
    <Header title={t('Calendar.TITLE')} backArrow>
      <Touchable
        onPress={() => navigation.push('NewTimeSlot', { routeName: t('Calendar.TITLE') })}
        hitSlop={12}
        style={styles.add}
      >
        <Text style={styles.addText}>{t('Calendar.ADD')}</Text>
      </Touchable>
    </Header>
  ),
});

const originOf = (params: object | undefined) =>
  params && 'routeName' in params && typeof params.routeName === 'string' ? params.routeName : '';

/** The back text names the day from which the calendar opened the event. */
export const eventDetailsNavigationOptions: HeaderOptions = ({ route }) => ({
  headerShown: true,
  header: () => (
    <Header title={t('Calendar.EVENT_DETAILS')} backArrow backText={originOf(route.params) || t('General.END')} />
  ),
});

export const groupEventDetailsNavigationOptions = eventDetailsNavigationOptions;

export const activityInvoiceNavigationOptions = withHeader('Invoice.INVOICE', 'General.END');

const styles = StyleSheet.create({
  add: { minHeight: 40, justifyContent: 'center' },
  addText: { fontFamily: theme.font.BOLD, fontSize: theme.font.large, color: theme.colors.white },
});
