import { Header, WhiteHeader } from '@/components/header';
import type { TextKey } from '@/core/i18n';
import type { FirstTextKey } from '@/core/i18n/first';
import { t } from '@/core/i18n/translate';
import type { HeaderOptions } from './route';

const isHidden = (params: object | undefined) =>
  params !== undefined && 'hideHeader' in params && params.hideHeader === true;

/** A screen hides its header by setting its parameter `hideHeader`. Texts are translated when the header is drawn. */
export const withHeader =
  (title?: TextKey, backText?: TextKey): HeaderOptions =>
  ({ route }) => ({
    headerShown: !isHidden(route.params),
    header: () => <Header title={title && t(title)} backArrow backText={backText && t(backText)} />,
  });

/** Of pages that people look up on their way to an account: "Cancel" leads back to it. */
export const staticScreenHeader = (title: FirstTextKey): HeaderOptions => ({
  headerShown: true,
  header: () => <Header title={t(title)} backText={t('General.END')} />,
});

export const withWhiteHeader = (title: TextKey): HeaderOptions => ({
  headerShown: true,
  header: () => <WhiteHeader title={t(title)} />,
});

/** The screen sets its parameter `titleText` when its record is there. */
export const withDynamicHeader = (): HeaderOptions => ({
  headerShown: true,
  header: () => <WhiteHeader titleNavigationParam="titleText" />,
});
