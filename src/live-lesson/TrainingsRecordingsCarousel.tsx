import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { space, text } from '@/components/design';
import { useReturn } from '@/components/hooks/useEachView';
import { CarouselWithFocusAnimation, TitleWithViewAll } from '@/components/lists';
import { t } from '@/core/i18n';
import { logUnhandled } from '@/core/log';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { allArchives } from '@/state/recorded-lessons';
import { NoRecordings } from './recordings/NoRecordings';
import { RecordedItem } from './recordings/RecordedItem';
import { getArchivesList } from './recordings/selectors';

const TILE_HEIGHT = 200;
const TILE_WIDTH = (TILE_HEIGHT * 4) / 3;

/** The sign-in has loaded them; a lesson may have been recorded since, and the links to the videos run out. */
const useNewRecordings = (hasFailed: boolean) => {
  const dispatch = useAppDispatch();
  const load = useEffectEvent(() => {
    dispatch(allArchives()).catch(logUnhandled('Recording'));
  });
  useEffect(() => {
    if (hasFailed) load();
  }, [hasFailed]);
  useReturn(load);
};

export const TrainingsRecordingsCarousel = () => {
  const hasFailed = useAppSelector(({ archives }) => archives.hasFailed);
  useNewRecordings(hasFailed);
  const archives = useAppSelector(getArchivesList);
  const navigation = useNavigation();
  const { width } = useWindowDimensions();
  if (archives.length === 0) return hasFailed ? null : <NoRecordings style={[styles.section, styles.inset]} />;
  return (
    <View style={styles.section}>
      <TitleWithViewAll
        text={t('Recording.LIST_TITLE')}
        onViewAll={() => navigation.navigate('Recordings')}
        style={styles.inset}
      />
      <Text style={[styles.count, styles.inset]}>{`${archives.length} ${t('Recording.VIDEOS')}`}</Text>
      <CarouselWithFocusAnimation
        data={archives}
        itemWidth={TILE_WIDTH}
        carouselWidth={width}
        contentContainerStyle={styles.tiles}
        renderItem={({ item }) => <RecordedItem recording={item} showDate style={styles.tile} />}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  section: { marginTop: space.large },
  inset: { marginHorizontal: space.large },
  count: { ...text.label, marginTop: -space.small, marginBottom: space.medium },
  tiles: { paddingLeft: space.large },
  tile: { height: TILE_HEIGHT },
});
