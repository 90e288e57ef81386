import { StyleSheet, Text } from 'react-native';
import { space, text } from '@/components/design';
import { RecyclingList } from '@/components/lists/RecyclingList';
import type { TopicVideo } from '@/core/api';
import { useSafeAreaInsets } from '@/platform/safe-area';
import { Video } from '../Video';
import { type LoadState, VideosPage } from './VideosPage';

type Props = LoadState & { videos: TopicVideo[] | undefined; isSeries?: boolean; emptyText?: string };

export const VideoList = ({ videos, isSeries = false, emptyText, ...state }: Props) => {
  const { bottom } = useSafeAreaInsets();
  return (
    <VideosPage {...state}>
      {videos?.length ? (
        <RecyclingList
          data={videos}
          keyExtractor={idOf}
          renderItem={isSeries ? renderNumbered : renderVideo}
          contentContainerStyle={{ paddingBottom: space.large + bottom }}
        />
      ) : (
        !!emptyText && <Text style={styles.empty}>{emptyText}</Text>
      )}
    </VideosPage>
  );
};

type Row = { item: TopicVideo; index: number };

const idOf = ({ id }: TopicVideo) => String(id);
const renderVideo = ({ item }: Row) => <Video video={item} />;
const renderNumbered = ({ item, index }: Row) => <Video video={item} seriesNumber={index + 1} />;

const styles = StyleSheet.create({ empty: { ...text.subtitle, padding: space.xLarge, textAlign: 'center' } });
