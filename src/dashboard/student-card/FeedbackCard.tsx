import { StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { TypeAndStatus } from '@/activity/TypeAndStatus';
import { Touchable } from '@/components/buttons/Touchable';
import { space, text } from '@/components/design';
import type { CrmFeedback } from '@/core/api';
import { t } from '@/core/i18n';
import { logUnhandled } from '@/core/log';
import { isWebAddress, openLink } from '@/core/openLink';
import { colors, font } from '@/core/theme';
import { dashboardStyles } from '../dashboardStyles';
import { RadiusCard } from '../RadiusCard';
import { formatFullDate } from '../statisticsTexts';

const LIMIT = 100;

/** Half an emoji would show as a box. */
const cut = (whole: string) => `${whole.slice(0, LIMIT).replace(/[\ud800-\udbff]$/, '')}...`;

type Props = { feedback: CrmFeedback; onMore(text: string): void };

export const FeedbackCard = ({ feedback: { type, date, duration, video, feedbackText }, onMore }: Props) => {
  const width = Math.min(320, useWindowDimensions().width - 48);
  const whole = feedbackText ?? '';
  const isLong = whole.length > LIMIT;
  return (
    <RadiusCard style={[styles.card, { width }]}>
      <View style={styles.top}>
        <Text style={dashboardStyles.blackHeading}>{formatFullDate(date)}</Text>
        <TypeAndStatus activity={{ type }} style={styles.sticker} />
      </View>
      {duration > 0 && <Text style={text.label}>{`${t('Activity.DURATION')} : ${duration}${t('Book.MIN')} `}</Text>}
      <View style={styles.video}>{!!video && <VideoLink address={video} />}</View>
      <Text numberOfLines={3} style={styles.text}>
        {isLong ? cut(whole) : whole}
      </Text>
      {isLong && (
        <Touchable onPress={() => onMore(whole)} hitSlop={13} style={styles.more}>
          <Text style={styles.link}>{t('PremiumCRM.MORE')}</Text>
        </Touchable>
      )}
    </RadiusCard>
  );
};

const VideoLink = ({ address }: { address: string }) => (
  <>
    <Text style={text.label}>{`${t('Activity.VIDEO')} : `}</Text>
    <Touchable
      accessibilityRole="link"
      disabled={!isWebAddress(address)}
      onPress={() => openLink(address).catch(logUnhandled('Feedbacks'))}
      hitSlop={8}
      style={styles.address}
    >
      <Text numberOfLines={1} style={styles.link}>
        {address}
      </Text>
    </Touchable>
  </>
);

const styles = StyleSheet.create({
  card: { height: 180, padding: space.large },
  top: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', marginBottom: space.xSmall },
  sticker: { marginRight: -space.large },
  video: { width: 200, height: 20, flexDirection: 'row', alignItems: 'center' },
  address: { flex: 1 },
  text: { ...text.label, marginTop: space.small, color: colors.richBlack },
  link: { ...text.label, fontFamily: font.BOLD, color: colors.deepGreen },
  more: { alignSelf: 'flex-end', marginTop: 'auto' },
});
