import { Touchable } from '@/components/buttons';
import { Header } from '@/components/header';
import { filterIcon as FilterIcon } from '@/components/icons';
import { t } from '@/core/i18n';
import { colors } from '@/core/theme';
import type { HeaderOptions } from '@/navigator/route';

export const premiumCRMHomeNavigationOptions: HeaderOptions = {
  headerShown: true,
  header: () => <Header title={t('Premium.PREMIUM')} />,
};

/** The screen changes its title with what it shows. */
export const analyticsCRMNavigationOptions: HeaderOptions<'AnalyticsCRM'> = ({ route }) => ({
  headerShown: true,
  header: () => <Header title={route.params?.currentTitle ?? route.params?.type} backArrow />,
});

/** The screen hands over how to open its filter. */
export const studentSessionsListNavigationOptions: HeaderOptions<'StudentSessionsList'> = ({ route }) => ({
  headerShown: true,
  header: () => (
    <Header title={t('PremiumCRM.STUDENT_SESSIONS')} backArrow>
      <Touchable onPress={() => route.params?.setShowFilterModal?.(true)} hitSlop={9} aria-label={t('General.FILTER')}>
        <FilterIcon width={26} height={26} fill={colors.white} />
      </Touchable>
    </Header>
  ),
});
