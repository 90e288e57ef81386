import { i18n, t } from '@/core/i18n';
import { webAddresses } from '@/core/settings';
import { WebViewScreen } from './WebViewScreen';

export default function Terms() {
  return <WebViewScreen uri={webAddresses.terms[i18n.locale]} title={t('Profile.TERMS')} />;
}
