import {
  mdiCarrot,
  mdiDotsHorizontal,
  mdiWeatherNight,
  mdiWeatherSunny,
  mdiWeatherSunsetDown,
  mdiWeatherSunsetUp,
} from '@mdi/js';
import { StyleSheet, Text } from 'react-native';
import { Btn } from '@/components/buttons';
import { space, text } from '@/components/design';
import { FadeInAnimation } from '@/components/layout';
import { LoadingScreen } from '@/components/screen-states';
import type { DailyFeed } from '@/core/api';
import { type TextKey, t } from '@/core/i18n';
import { colors } from '@/core/theme';
import { DailyFeedType } from './dailyFeed';
import { EmptyFeedItem, FilledFeedItem } from './FeedItems';

const TEXTS = 'TrainingDiary.HORSE_DATA.DAILY_FEED_TAB';

const standardMeals = new Map<string, { icon: string; label: TextKey }>([
  [DailyFeedType.BREAKFAST, { icon: mdiWeatherSunsetUp, label: `${TEXTS}.BREAKFAST_LABEL` }],
  [DailyFeedType.LUNCH, { icon: mdiWeatherSunny, label: `${TEXTS}.LUNCH_LABEL` }],
  [DailyFeedType.EVENING, { icon: mdiWeatherSunsetDown, label: `${TEXTS}.EVENING_LABEL` }],
  [DailyFeedType.NIGHT, { icon: mdiWeatherNight, label: `${TEXTS}.NIGHT_LABEL` }],
]);

const headingOf = ({ type, name }: DailyFeed) => {
  const standard = standardMeals.get(type);
  return standard ? { icon: standard.icon, title: t(standard.label) } : { icon: mdiCarrot, title: name ?? '' };
};

type Props = {
  horseName: string | null | undefined;
  data: DailyFeed[] | null;
  isLoading: boolean;
  allowedToEditHorse: boolean;
  onFeedListItemPress: (feed: DailyFeed, title?: string) => void;
  onShareDailyFeeds: () => void;
};

export const DailyFeedTab = ({
  horseName,
  data,
  isLoading,
  allowedToEditHorse,
  onFeedListItemPress,
  onShareDailyFeeds,
}: Props) => {
  if (isLoading) return <LoadingScreen containerStyle={styles.loading} />;
  const meals = (data ?? []).filter(({ id }) => id || allowedToEditHorse);
  if (meals.length === 0) {
    return (
      <Text style={styles.empty}>{t(`${TEXTS}.DAILY_FEEDS_NOT_ADDED_MESSAGE`, { horseName: horseName ?? '' })}</Text>
    );
  }
  return (
    <FadeInAnimation style={styles.list}>
      {meals.map((meal) => {
        const heading = headingOf(meal);
        const onPress = () => onFeedListItemPress(meal, heading.title);
        return meal.id ? (
          <FilledFeedItem key={meal.id} {...heading} meal={meal} onPress={onPress} />
        ) : (
          <EmptyFeedItem key={meal.templateId ?? meal.type} {...heading} onPress={onPress} />
        );
      })}
      {allowedToEditHorse && (
        <>
          <EmptyFeedItem
            icon={mdiDotsHorizontal}
            title={t(`${TEXTS}.ADD_NEW_LABEL`)}
            onPress={() => onFeedListItemPress({ type: DailyFeedType.NEW })}
          />
          <Btn text={t('General.SHARE_BUTTON_LABEL')} onPress={onShareDailyFeeds} style={styles.share} />
        </>
      )}
    </FadeInAnimation>
  );
};

const styles = StyleSheet.create({
  loading: { backgroundColor: colors.mintGreen },
  empty: { ...text.body, marginTop: 48, paddingHorizontal: space.xLarge, color: colors.slateGray, textAlign: 'center' },
  // The cards are a little wider than the sheet's padding leaves room for.
  list: { alignItems: 'center', gap: 17, marginHorizontal: -4 },
  share: { maxWidth: 358, marginTop: space.small },
});
