import { t } from '@/core/i18n';
import { colors } from '@/core/theme';
import { RefreshControl } from '@/platform/refresh-control';

/** The `refreshControl` of a list, which gives it a style and its content. */
export const PullToRefresh = (props: { refreshing: boolean; onRefresh(): void; progressViewOffset?: number }) => (
  <RefreshControl
    {...props}
    color={colors.tovanikGreen}
    tintColor={colors.lightgray}
    accessibilityLabel={t('General.REFRESH')}
  />
);
