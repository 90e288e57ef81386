import { i18n, t } from '@/core/i18n';
import { webAddresses } from '@/core/settings';
import { WebViewScreen } from './WebViewScreen';

export default function FAQ() {
  return <WebViewScreen uri={webAddresses.faq[i18n.locale]} title={t('Profile.COMMON_QUESTIONS')} />;
}
