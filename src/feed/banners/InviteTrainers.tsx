import { mdiClose } from '@mdi/js';
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { BtnSecondary, IconButton } from '@/components/buttons';
import { Collapsible } from '@/components/collapsible';
import { radius, shadow, space, TOUCH_SIZE, text } from '@/components/design';
import { useOneAtATime } from '@/components/hooks/useOneAtATime';
import { t } from '@/core/i18n';
import { settings } from '@/core/settings';
import { colors, font } from '@/core/theme';
import { analytics } from '@/platform/analytics';
import { attribution } from '@/platform/attribution';
import { share } from '@/platform/share';
import { cardLook } from '../cardLook';

const invite = async () => {
  const { isShared, activityType } = await share.open({
    title: t('Feed.JOIN_TOVANIK'),
    message: t('Feed.TRAINER_INVITATION', {
      googlePlayLink: `https://play.google.com/store/apps/details?id=${settings.androidProductId}`,
      appStoreLink: `https://apps.apple.com/app/${settings.iosProductId}`,
    }),
  });
  analytics.logEvent('share', {
    content_type: 'store-link',
    item_id: 'invite-trainer',
    ...(activityType && { method: activityType }),
  });
  attribution.logEvent(isShared ? 'rider_feed_user_invite_success' : 'rider_feed_user_invite_failed');
};

export const InviteTrainers = () => {
  const [isOpen, setIsOpen] = useState(true);
  const runAlone = useOneAtATime('InviteTrainers');
  const message = t('Feed.INVITE_TRAINER_MESSAGE');
  return (
    <Collapsible collapsed={!isOpen}>
      <View style={[cardLook.place, styles.card]}>
        <Text style={styles.message}>{message}</Text>
        <BtnSecondary
          text={t('Feed.INVITE_TRAINERS')}
          onPress={() => runAlone(invite)}
          style={styles.button}
          textStyle={styles.buttonText}
        />
        <IconButton
          path={mdiClose}
          size={18}
          color={colors.slateGray}
          accessibilityLabel={`${t('General.CLOSE')}: ${message}`}
          onPress={() => setIsOpen(false)}
          style={styles.close}
        />
      </View>
    </Collapsible>
  );
};

const styles = StyleSheet.create({
  card: {
    ...shadow.card,
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.small,
    padding: space.large,
    paddingRight: TOUCH_SIZE - space.xSmall,
    borderRadius: radius.card,
    backgroundColor: colors.white,
  },
  message: { ...text.body, flex: 1, fontFamily: font.BOLD },
  button: { width: 'auto' },
  buttonText: { color: colors.deepGreen, textTransform: 'none' },
  close: { position: 'absolute', top: 0, right: 0 },
});
