import { StyleSheet } from 'react-native';
import { bookmarkIcon } from '@/components/icons';
import { t } from '@/core/i18n';
import { tabPaymentsGrey } from '../profileImages';
import { ScreenLinkItem } from './MenuItem';

export const PaymentsItem = () => (
  <ScreenLinkItem title={t('Profile.PAYMENTS')} iconSource={tabPaymentsGrey} screen="Payments" />
);

export const SavedVideosItem = () => (
  <ScreenLinkItem
    title={t('Profile.SAVED_TOPICS')}
    iconSource={bookmarkIcon}
    iconStyle={styles.bookmark}
    screen="TopicsSaved"
  />
);

export const menuLook = StyleSheet.create({ apart: { marginTop: 20 } });

const styles = StyleSheet.create({ bookmark: { width: 20, height: 20 } });
