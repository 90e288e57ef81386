import { Header } from '@/components/header';
import { HeaderTextButton } from '@/components/header/HeaderTextButton';
import { t } from '@/core/i18n';
import { font } from '@/core/theme';
import type { HeaderOptions } from '@/navigator/route';

export const calendarNavigationOptions: HeaderOptions = ({ navigation }) => ({
  headerShown: true,
  header: () => (
    <Header title={t('Calendar.TITLE')} backArrow>
      <HeaderTextButton
        text={t('Calendar.ADD')}
        onPress={() => navigation.navigate('NewTimeSlot', { routeName: t('Calendar.TITLE') })}
        textStyle={{ fontSize: font.large }}
      />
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
