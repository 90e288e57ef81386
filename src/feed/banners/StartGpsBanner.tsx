import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Touchable } from '@/components/buttons';
import { radius, space, TOUCH_SIZE, text } from '@/components/design';
import { ErrorDialog, promiseDialog } from '@/components/dialogs';
import { useOneAtATime } from '@/components/hooks/useOneAtATime';
import { ColorfulSvg } from '@/components/icons';
import { TokenStore } from '@/core/api/tokens';
import { t } from '@/core/i18n';
import { logUnhandled } from '@/core/log';
import { colors, font } from '@/core/theme';
import { analytics } from '@/platform/analytics';
import { getStore } from '@/state/getStore';
import { getUserId } from '@/state/profile';
import { chooseHorseToCreateEvent } from '@/training-diary/chooseHorseToCreateEvent';
import { HorseEventCalendar } from '@/training-diary/HorseEventCalendar';
import { cardLook } from '../cardLook';

type Design = 1 | 2;

/** Ids begin with a hexadecimal digit, so half of all people get each design. */
const getABOption = (): Design => (/^[^0-7]/.test(getUserId(getStore().getState()) ?? '') ? 2 : 1);

const TAG = 'StartGpsBanner';

const startRide = async (design: Design) => {
  analytics.logEvent('feed_gps_tracker_press', { design });
  const isSamePerson = TokenStore.rememberSignIn();
  const horse = await chooseHorseToCreateEvent({ autoSelectIfOneHorse: true }).catch((error) => {
    if (isSamePerson()) promiseDialog(ErrorDialog).catch(logUnhandled(TAG));
    throw error;
  });
  analytics.logEvent(horse ? 'feed_gps_tracker_start' : 'feed_gps_tracker_dismiss', { design });
  if (horse) await HorseEventCalendar.startRideOrTellWhyNot(horse.id);
};

export const StartGpsBanner = () => {
  const [design] = useState(getABOption);
  const runAlone = useOneAtATime(TAG);
  return (
    <View style={[cardLook.place, cardLook.rounded, styles.banner]}>
      <Text accessibilityRole="header" style={text.title}>
        {t('Feed.GPS_BANNER.TITLE')}
      </Text>
      <Text style={styles.message}>{t('Feed.GPS_BANNER.MESSAGE')}</Text>
      <Touchable onPress={() => runAlone(() => startRide(design))} style={styles.button}>
        <ColorfulSvg.LocationArrow width={20} height={20} fill={colors.richBlack} />
        <Text style={styles.label}>{t(design === 1 ? 'Feed.GPS_BANNER.START' : 'Feed.GPS_BANNER.START_GPS')}</Text>
      </Touchable>
    </View>
  );
};

const styles = StyleSheet.create({
  banner: { alignItems: 'center', padding: space.large, backgroundColor: colors.mintGreen },
  message: { ...text.body, color: colors.slateGray },
  button: {
    minHeight: TOUCH_SIZE,
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.small,
    marginTop: space.medium,
    paddingHorizontal: space.xxLarge,
    borderRadius: radius.pill,
    backgroundColor: colors.tovanikGreen,
  },
  label: { ...text.body, fontFamily: font.BOLD, textTransform: 'uppercase' },
});
