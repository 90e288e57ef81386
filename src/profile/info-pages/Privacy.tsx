import { i18n, t } from '@/core/i18n';
import { webAddresses } from '@/core/settings';
import { WebViewScreen } from './WebViewScreen';

export default function Privacy() {
  return <WebViewScreen uri={webAddresses.privacy[i18n.locale]} title={t('Profile.PRIVACY')} />;
}
