import { useMemo, useState } from 'react';
import { StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { space, text } from '@/components/design';
import { useObservablePart } from '@/components/hooks/useObservableValue';
import { PullToRefresh } from '@/components/lists';
import { RecyclingList } from '@/components/lists/RecyclingList';
import { ListPlaceholder } from '@/components/screen-states';
import type { RecordedSession } from '@/core/api';
import { t } from '@/core/i18n';
import { colors } from '@/core/theme';
import { outOfReach } from '@/platform/key-grid';
import { useSafeAreaInsets } from '@/platform/safe-area';
import { DownloadOverlay } from './DownloadOverlay';
import { NoRecordings } from './NoRecordings';
import { RecordedItem } from './RecordedItem';
import { createRecordingDownload } from './recordingDownload';
import type { RecordingDay } from './selectors';
import { useRecordings } from './useRecordings';

const LEAST_TILE_WIDTH = 130;
const SPACING = 15;

/** A day's first row carries its title. */
type GridRow = { key: string; title?: string; recordings: RecordedSession[] };

const rowsOf = (days: RecordingDay[], columns: number): GridRow[] =>
  days.flatMap(({ title, data }) =>
    Array.from({ length: Math.ceil(data.length / columns) }, (_, row) => ({
      key: `${title} ${row}`,
      title: row === 0 ? title : undefined,
      recordings: data.slice(row * columns, (row + 1) * columns),
    })),
  );

export default function List() {
  const { days, state, refresh, remove } = useRecordings();
  const [download] = useState(createRecordingDownload);
  const isDownloading = useObservablePart(download.progress, (progress) => progress !== null);
  const { bottom } = useSafeAreaInsets();
  const room = useWindowDimensions().width - SPACING;
  const columns = Math.max(1, Math.floor(room / (LEAST_TILE_WIDTH + SPACING)));
  const rows = useMemo(() => rowsOf(days, columns), [days, columns]);
  const tile = useMemo(() => ({ width: room / columns - SPACING }), [room, columns]);

  const empty = {
    loading: null,
    loaded: <NoRecordings style={styles.empty} />,
    failed: <ListPlaceholder text={t('General.TRY_AGAIN')} onPress={refresh} style={styles.empty} />,
  }[state];

  return (
    <View style={styles.screen}>
      <View {...outOfReach(isDownloading)} style={styles.list}>
        <RecyclingList
          data={rows}
          keyExtractor={({ key }) => key}
          refreshControl={<PullToRefresh refreshing={state === 'loading'} onRefresh={refresh} />}
          ListEmptyComponent={empty}
          contentContainerStyle={{ paddingBottom: bottom }}
          renderItem={({ item: { title, recordings } }) => (
            <View style={styles.row}>
              {!!title && (
                <Text accessibilityRole="header" style={styles.title}>
                  {title}
                </Text>
              )}
              <View style={styles.tiles}>
                {recordings.map((recording) => (
                  <RecordedItem
                    key={recording.id}
                    recording={recording}
                    style={tile}
                    deleteArchive={remove}
                    download={download.start}
                  />
                ))}
              </View>
            </View>
          )}
        />
      </View>
      <DownloadOverlay download={download} />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.whiteSmoke },
  list: { flex: 1 },
  row: { paddingHorizontal: SPACING, paddingBottom: SPACING },
  title: { ...text.title, fontSize: 22, marginTop: space.large, marginBottom: space.medium },
  tiles: { flexDirection: 'row', gap: SPACING },
  empty: { margin: SPACING },
});
