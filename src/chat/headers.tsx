import { Header } from '@/components/header';
import { t } from '@/core/i18n';
import type { HeaderOptions } from '@/navigator/route';
import { getStore } from '@/state/getStore';
import { getChatCompanion } from '@/state/inbox';

export const chatNavigationOptions: HeaderOptions<'Chat'> = ({ route }) => {
  const companion = getChatCompanion(route.params.chatID)(getStore().getState());
  return {
    headerShown: true,
    header: () => <Header title={companion?.name} backArrow backText={t('General.GO_BACK')} />,
  };
};
