import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { space } from '@/components/design';
import { ColorfulSvg } from '@/components/icons/ColorfulSvg';
import { type ActivityRecord, ActivityStatus, type ActivityType, type PaymentStatus } from '@/core/api';
import { isToday } from '@/core/format';
import { type TextKey, t } from '@/core/i18n';
import { colors, font } from '@/core/theme';
import { CachedImage } from '@/platform/cached-image';
import { groupTraining } from './activityImages';

const TYPE_COLORS: Record<ActivityType, string> = {
  traditional_training: colors.traditional_training,
  training: colors.digital_training,
  feedback: colors.feedback_on_training,
};

const STATUS_STICKERS: Record<ActivityStatus, { text: TextKey; color: string }> = {
  declined: { text: 'Activity.DECLINED', color: colors.red },
  accepted: { text: 'Activity.ACCEPTED', color: colors.tovanikGreen },
  finished: { text: 'Activity.FINISHED', color: colors.grassGreen },
  pending: { text: 'Activity.PENDING', color: colors.softOrange },
  cancelled: { text: 'Activity.CANCELLED', color: colors.red },
};

type Props = {
  activity: Pick<ActivityRecord, 'type'> &
    Partial<Pick<ActivityRecord, 'status' | 'date' | 'isGroupTraining' | 'trainingSeriesId'>>;
  showStatus?: boolean;
  showToday?: boolean;
  invoiceStatus?: PaymentStatus | null;
  isFeedbackRiderCard?: boolean;
  style?: StyleProp<ViewStyle>;
  /** Of every sticker. */
  innerStyle?: StyleProp<ViewStyle>;
};

export const TypeAndStatus = ({
  activity: { type, status, date, isGroupTraining, trainingSeriesId },
  showStatus,
  showToday,
  invoiceStatus,
  isFeedbackRiderCard,
  style,
  innerStyle,
}: Props) => {
  const isCancelled = status === ActivityStatus.CANCELLED;
  const statusSticker = status && (showStatus || isCancelled) ? STATUS_STICKERS[status] : undefined;
  return (
    <View style={[styles.column, style]}>
      {showToday && status !== ActivityStatus.DECLINED && !!date && isToday(date) && (
        <Sticker text={t('Activity.TODAY')} color={colors.tovanikGreen} style={innerStyle} />
      )}
      {!(invoiceStatus && isCancelled) && (
        <Sticker text={t(`Activity.TRAINING_TYPE.${type}`)} color={TYPE_COLORS[type]} style={innerStyle}>
          {isGroupTraining && <CachedImage source={groupTraining} style={styles.group} />}
        </Sticker>
      )}
      {statusSticker && <Sticker text={t(statusSticker.text)} color={statusSticker.color} style={innerStyle} />}
      {!!trainingSeriesId && !isFeedbackRiderCard && (
        <Sticker text={t('Activity.IS_A_PART_OF_SERIES')} color={colors.tovanikGreen} style={innerStyle}>
          <ColorfulSvg.Calendar width={20} height={20} fill={colors.white} />
        </Sticker>
      )}
    </View>
  );
};

type StickerProps = { text: string; color?: string; style?: StyleProp<ViewStyle>; children?: ReactNode };

const Sticker = ({ text, color = colors.softOrange, style, children }: StickerProps) => (
  <View style={[styles.sticker, { backgroundColor: color }, style]}>
    {children}
    <Text style={styles.text}>{text}</Text>
  </View>
);

const styles = StyleSheet.create({
  column: { alignItems: 'flex-end', gap: space.xSmall },
  sticker: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 5,
    minWidth: 80,
    minHeight: 22,
    paddingHorizontal: 10,
    borderTopLeftRadius: 11,
    borderBottomLeftRadius: 11,
  },
  group: { width: 16, height: 16 },
  text: { fontFamily: font.BOLD, fontSize: font.xSmall, lineHeight: 16, color: colors.white },
});
