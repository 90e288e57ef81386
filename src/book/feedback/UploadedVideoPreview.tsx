import { mdiClose, mdiPlay } from '@mdi/js';
import { useState } from 'react';
import { StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { IconButton } from '@/components/buttons';
import { radius, space, text } from '@/components/design';
import { formatBytesSize, formatDurationSecondsToHhMmSs } from '@/core/format';
import { t } from '@/core/i18n';
import { colors } from '@/core/theme';
import type { PickedAsset } from '@/platform/image-picker';
import { Video } from '@/platform/video';

type Props = { videoFile: PickedAsset; onPlay(): void; onDelete(): void };

export const UploadedVideoPreview = ({ videoFile, onPlay, onDelete }: Props) => {
  const { uri, width, height, duration, fileSize } = videoFile;
  const [ownWidth, setOwnWidth] = useState<number>();
  const tallest = useWindowDimensions().height / 2;
  const ratio = width && height ? width / height : 1;
  const facts = [
    width && height ? `${Math.round(width)}x${Math.round(height)}` : '',
    fileSize === undefined ? '' : formatBytesSize(fileSize),
  ];

  return (
    <View onLayout={({ nativeEvent }) => setOwnWidth(nativeEvent.layout.width)}>
      {ownWidth !== undefined && (
        <>
          <View style={[styles.box, { height: Math.min(ownWidth / ratio, tallest) }]}>
            <Video source={uri} paused muted resizeMode="cover" style={styles.video} />
            <IconButton
              path={mdiPlay}
              size={36}
              color={colors.white}
              accessibilityLabel={t('Activity.PLAY_VIDEO_OF_RIDER_FOR_FEEDBACK')}
              onPress={onPlay}
              style={[styles.control, styles.play]}
            />
            <IconButton
              path={mdiClose}
              color={colors.white}
              accessibilityLabel={t('Calendar.DELETE')}
              onPress={onDelete}
              style={[styles.control, styles.delete]}
            />
            {duration ? <Text style={styles.duration}>{formatDurationSecondsToHhMmSs(duration / 1000)}</Text> : null}
          </View>
          <Text style={styles.facts}>{facts.filter(Boolean).join(', ')}</Text>
        </>
      )}
    </View>
  );
};

const SHADE = 'rgba(0, 0, 0, 0.55)';

const styles = StyleSheet.create({
  box: {
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderRadius: radius.small,
    backgroundColor: colors.black,
  },
  video: { position: 'absolute', width: '100%', height: '100%' },
  control: { borderRadius: radius.pill, backgroundColor: SHADE },
  play: { width: 60, height: 60 },
  delete: { position: 'absolute', top: space.small, right: space.small },
  duration: {
    ...text.caption,
    position: 'absolute',
    right: space.small,
    bottom: space.small,
    overflow: 'hidden',
    paddingHorizontal: space.small,
    paddingVertical: 2,
    borderRadius: 10,
    backgroundColor: SHADE,
    color: colors.white,
  },
  facts: { ...text.caption, marginTop: space.xSmall, textAlign: 'right' },
});
