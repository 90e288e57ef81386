import { mdiBrain, mdiPaperclip } from '@mdi/js';
import dayjs from 'dayjs';
import { memo } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Touchable } from '@/components/buttons';
import { radius, space, text } from '@/components/design';
import { ColorfulSvg, Icon } from '@/components/icons';
import { overallRatings } from '@/components/overallRatings';
import type { HorseEventSummary } from '@/core/api';
import { t } from '@/core/i18n';
import { logWarn } from '@/core/log';
import { colors, font } from '@/core/theme';
import { RemoteAnimation } from '@/platform/remote-animation';
import { type DiaryEntry, isAnalysisDay } from './diaryEntry';
import { ratingFaces } from './ratingFaces';

type Props = {
  event: DiaryEntry;
  onSelected: () => void;
  showTimeInsteadOfIcons?: boolean;
  showHorseName?: boolean;
};

export const HorseEventListItem = ({ event, ...props }: Props) =>
  isAnalysisDay(event) || (event.analysesCount ?? 0) > 0 ? (
    <AnalysesRow onSelected={props.onSelected} />
  ) : (
    <EventRow event={event} {...props} />
  );

const AnalysesRow = ({ onSelected }: Pick<Props, 'onSelected'>) => (
  <Touchable onPress={onSelected} style={styles.item}>
    <View style={styles.row}>
      <View style={styles.square}>
        <Brain />
      </View>
      <View style={styles.texts}>
        <Text style={styles.title}>AI Analytics</Text>
        <Text numberOfLines={1} style={text.label}>
          {t('TrainingDiary.EVENT_ANALYSES.VIRTUAL_ANALYSIS_MESSAGE')}
        </Text>
      </View>
      <ColorfulSvg.ArrowTip.Right style={styles.arrow} />
    </View>
  </Touchable>
);

type EventProps = { event: HorseEventSummary };

const EventRow = ({ event, onSelected, showTimeInsteadOfIcons, showHorseName }: Omit<Props, 'event'> & EventProps) => {
  const dark = event.isSpecialActivity && styles.dark;
  return (
    <Touchable onPress={onSelected} style={[styles.item, event.isSpecialActivity && styles.special]}>
      <View style={styles.row}>
        <View style={styles.square}>
          {event.isAnalytics ? <Brain /> : <TypeIcon uri={event.trainingTypeIconUrl} />}
        </View>
        <View style={styles.texts}>
          <Text numberOfLines={1} style={styles.title}>
            {showHorseName ? event.horseName : event.trainingTypeName}
          </Text>
          {showHorseName && (
            <Text numberOfLines={1} style={[text.label, dark]}>
              {event.trainingTypeName}
            </Text>
          )}
        </View>
        {showTimeInsteadOfIcons ? <Text style={[styles.time, dark]}>{timeSpan(event)}</Text> : <Marks event={event} />}
        <ColorfulSvg.ArrowTip.Right style={[styles.arrow, dark]} />
      </View>
      {event.comment ? (
        <Text numberOfLines={1} style={[styles.comment, dark]}>
          {event.comment}
        </Text>
      ) : null}
    </Touchable>
  );
};

const timeSpan = ({ start, duration = 0, timeUnspecified }: HorseEventSummary) =>
  !timeUnspecified &&
  [dayjs(start), dayjs(start).add(duration, 'minute')].map((time) => time.format('HH:mm')).join(' - ');

const Brain = () => <Icon path={mdiBrain} color={colors.white} />;

const TypeIcon = memo(function TypeIcon({ uri }: { uri?: string | null }) {
  const riding = <ColorfulSvg.HorseBackRiding style={styles.typeIcon} />;
  return uri ? <ColorfulSvg.Uri uri={uri} fallback={riding} style={styles.typeIcon} /> : riding;
});

const logWeatherFailure = (error: unknown) => logWarn('HorseEventListItem', 'Cannot play the weather icon', { error });

const Marks = ({ event: { hasAttachments, averageRating, weatherIconUrl } }: EventProps) => {
  const rating = overallRatings.find(({ value }) => value === averageRating);
  return (
    <>
      {hasAttachments && (
        <Icon
          path={mdiPaperclip}
          size={20}
          color={colors.slateGray}
          accessibilityLabel={t('TrainingDiary.HAS_ATTACHMENTS')}
        />
      )}
      {rating && <Icon path={ratingFaces[rating.value]} accessibilityLabel={t(rating.label)} />}
      {weatherIconUrl ? <RemoteAnimation uri={weatherIconUrl} size={32} onError={logWeatherFailure} /> : null}
    </>
  );
};

const SQUARE = 40;
const PADDING = 10;
const COMMENT_GAP = 2;

/** For lists that place their rows without measuring them: each text has one line. */
export const heightOfEventListItem = (entry: DiaryEntry) => {
  const texts = text.subtitle.lineHeight + text.label.lineHeight;
  const comment = !isAnalysisDay(entry) && entry.comment ? COMMENT_GAP + text.caption.lineHeight : 0;
  return 2 * PADDING + Math.max(SQUARE, texts) + comment + 1;
};

const styles = StyleSheet.create({
  item: {
    paddingVertical: PADDING,
    paddingLeft: space.large,
    paddingRight: space.small,
    borderBottomWidth: 1,
    borderBottomColor: colors.lightPaleGray,
  },
  special: { backgroundColor: colors.lightBlueGray },
  row: { flexDirection: 'row', alignItems: 'center', gap: space.small },
  square: {
    width: SQUARE,
    height: SQUARE,
    marginRight: space.xSmall,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.small,
    backgroundColor: colors.deepGreen,
  },
  typeIcon: { width: 26, height: 26, color: colors.white },
  texts: { flex: 1 },
  title: { ...text.subtitle, fontFamily: font.REGULAR },
  time: { ...text.subtitle, color: colors.slateGray },
  arrow: { color: colors.lightgray },
  comment: { ...text.caption, marginTop: COMMENT_GAP, marginLeft: SQUARE + space.medium, marginRight: space.small },
  dark: { color: colors.richBlack },
});
