import { useState } from 'react';
import { StyleSheet, Text } from 'react-native';
import { space, text } from '@/components/design';
import { ActionDialog, promiseDialog } from '@/components/dialogs';
import { t } from '@/core/i18n';
import { logUnhandled } from '@/core/log';
import { packageManifest } from '@/core/transfer';
import { clearCache } from '@/core/transfer/heldFiles';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { isTrainer } from '@/state/profile';
import { logout } from '@/state/session';
import { MenuItem, MenuSection, ScreenLinkItem } from './MenuItem';
import { NotificationsToggleMenuItem } from './NotificationsToggleMenuItem';
import { menuLook, PaymentsItem, SavedVideosItem } from './sharedItems';
import { CheckForUpdates } from './update-check/CheckForUpdates';
import { useAccountDeletion } from './useAccountDeletion';

/** The last block of a rider's profile, and a screen of its own for a trainer. */
export const Settings = () => {
  const dispatch = useAppDispatch();
  const isForTrainer = useAppSelector(isTrainer);
  const deleteAccount = useAccountDeletion();
  return (
    <>
      {isForTrainer && (
        <MenuSection style={menuLook.apart}>
          <PaymentsItem />
          <SavedVideosItem />
        </MenuSection>
      )}
      <MenuSection style={menuLook.apart}>
        <NotificationsToggleMenuItem />
        <ScreenLinkItem title={t('Profile.COMMON_QUESTIONS')} screen="FAQ" />
        <ScreenLinkItem title={t('Profile.TERMS')} screen={isForTrainer ? 'TermsTrainer' : 'TermsRider'} />
        {isForTrainer && <ScreenLinkItem title={t('Profile.MARKETING_MATERIAL')} screen="MarketingMaterial" />}
        <ScreenLinkItem title={t('Profile.PRIVACY')} screen="Privacy" />
        <ScreenLinkItem title={t('Profile.FEEDBACK')} screen="Report" />
        <ScreenLinkItem title={t('Profile.ABOUT')} screen="About" />
      </MenuSection>
      <MenuSection>
        <ScreenLinkItem title={t('Profile.CHANGE_PASSWORD')} screen="UpdatePassword" />
        <MenuItem title={t('Profile.DELETE_ACCOUNT')} onPress={deleteAccount} />
        <ClearCacheItem />
        <MenuItem title={t('Profile.UPDATE.CHECK_FOR_UPDATES')} onPress={() => promiseDialog(CheckForUpdates)} />
      </MenuSection>
      <MenuSection>
        <MenuItem title={t('Profile.LOGOUT')} onPress={() => dispatch(logout())} />
      </MenuSection>
      <Text style={styles.version}>ver: {packageManifest.version}</Text>
    </>
  );
};

const ClearCacheItem = () => {
  const [showClearCachePopup, setShowClearCachePopup] = useState(false);
  const close = () => setShowClearCachePopup(false);
  const clear = () => {
    close();
    clearCache().catch(logUnhandled('Settings'));
  };
  return (
    <>
      <MenuItem title={t('Profile.CLEAR_CACHE')} onPress={() => setShowClearCachePopup(true)} />
      {showClearCachePopup && (
        <ActionDialog
          title={t('General.WARNING')}
          content={t('Profile.CLEAR_CACHE_DESCRIPTION')}
          okText={t('General.OK')}
          onOk={clear}
          onCancel={close}
        />
      )}
    </>
  );
};

const styles = StyleSheet.create({ version: { ...text.label, marginTop: space.medium, marginLeft: 22 - space.large } });
