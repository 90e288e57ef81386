import { i18n, t } from '@/core/i18n';
import { webAddresses } from '@/core/settings';
import { WebViewScreen } from './WebViewScreen';

export default function MarketingMaterial() {
  return <WebViewScreen uri={webAddresses.marketingMaterial[i18n.locale]} title={t('Profile.MARKETING_MATERIAL')} />;
}
