import { useNavigation } from '@react-navigation/native';
import { memo, useState } from 'react';
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { Touchable } from '@/components/buttons';
import { radius, space, TOUCH_SIZE, text } from '@/components/design';
import { Dialog, OkCancelDialog } from '@/components/dialogs';
import { ColorfulSvg, deleteIcon, downloadIcon } from '@/components/icons';
import type { RecordedSession } from '@/core/api';
import { t } from '@/core/i18n';
import { colors } from '@/core/theme';
import { CachedImage } from '@/platform/cached-image';
import { LinearGradient } from '@/platform/linear-gradient';
import type { PictureSource } from '@/platform/picture-file';
import { dayLabelOf, lengthTextOf } from './recordingTexts';

type Props = {
  recording: RecordedSession;
  showDate?: boolean;
  style?: StyleProp<ViewStyle>;
  /** Gives the tile its delete button, and is called once the person has confirmed. */
  deleteArchive?(archiveId: string): void;
  /** Gives the tile its download button. */
  download?(recording: RecordedSession): void;
};

export const RecordedItem = memo(function RecordedItem({ recording, showDate, style, deleteArchive, download }: Props) {
  const navigation = useNavigation();
  const [date, duration] = [dayLabelOf(recording), lengthTextOf(recording)];
  return (
    <View style={[styles.tile, style]}>
      <Touchable
        accessibilityLabel={`${t('AudioFeedback.PLAY')}: ${date}, ${duration}`}
        activeOpacity={0.8}
        onPress={() => navigation.navigate('Video', { video: recording })}
        style={styles.face}
      >
        {!!recording.thumbnail && <Thumbnail key={recording.thumbnail} uri={recording.thumbnail} />}
        <LinearGradient colors={['transparent', 'rgba(0, 0, 0, 0.2)']} style={styles.shade}>
          {showDate && (
            <Text numberOfLines={1} style={styles.caption}>
              {date}
            </Text>
          )}
          <Text numberOfLines={1} style={[styles.caption, styles.duration]}>
            {duration}
          </Text>
        </LinearGradient>
      </Touchable>
      {deleteArchive && <DeleteButton onConfirmed={() => deleteArchive(recording.id)} />}
      {download && (
        <CornerButton
          corner="right"
          icon={downloadIcon}
          label={t('Recording.SAVE_CAMERA_ROLL_HEADER')}
          onPress={() => download(recording)}
        />
      )}
    </View>
  );
});

const Thumbnail = ({ uri }: { uri: string }) => {
  const [state, setState] = useState<'loading' | 'loaded' | 'failed'>('loading');
  return (
    <>
      {state !== 'loaded' && <ColorfulSvg.Cinema width={60} height={60} color={colors.white60} />}
      {state !== 'failed' && (
        <CachedImage
          source={{ uri, cache: 'web' }}
          resizeMode="cover"
          onLoad={() => setState('loaded')}
          onError={() => setState('failed')}
          style={[StyleSheet.absoluteFill, state === 'loading' && styles.unseen]}
        />
      )}
    </>
  );
};

const DeleteButton = ({ onConfirmed }: { onConfirmed(): void }) => {
  const [isAsking, setAsking] = useState(false);
  const confirm = () => {
    setAsking(false);
    onConfirmed();
  };
  return (
    <>
      <CornerButton corner="left" icon={deleteIcon} label={t('Activity.REMOVE')} onPress={() => setAsking(true)} />
      {isAsking && (
        <OkCancelDialog showCancelButton onOk={confirm} onCancel={() => setAsking(false)}>
          <Dialog.Title text={t('Recording.DELETE_RECORDED_SESSION')} />
        </OkCancelDialog>
      )}
    </>
  );
};

type CornerProps = { corner: 'left' | 'right'; icon: PictureSource; label: string; onPress(): void };

const CornerButton = ({ corner, icon, label, onPress }: CornerProps) => (
  <Touchable accessibilityLabel={label} onPress={onPress} style={[styles.corner, { [corner]: 0 }]}>
    <View style={styles.disc}>
      <CachedImage source={icon} resizeMode="contain" tintColor={colors.white} style={styles.icon} />
    </View>
  </Touchable>
);

const centred = { alignItems: 'center', justifyContent: 'center' } as const;

const styles = StyleSheet.create({
  tile: { height: 115, borderRadius: radius.small, overflow: 'hidden', backgroundColor: colors.dustyTeal },
  face: { ...centred, flex: 1 },
  unseen: { opacity: 0 },
  shade: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    left: 0,
    height: 43,
    flexDirection: 'row',
    alignItems: 'flex-end',
    gap: space.small,
    padding: space.small,
  },
  // The shade alone doesn't carry white on a sandy arena.
  caption: {
    ...text.caption,
    paddingHorizontal: 6,
    paddingVertical: 1,
    borderRadius: radius.pill,
    overflow: 'hidden',
    color: colors.white,
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
  },
  duration: { marginLeft: 'auto' },
  corner: { ...centred, position: 'absolute', top: 0, width: TOUCH_SIZE, height: TOUCH_SIZE },
  disc: { ...centred, width: 30, height: 30, borderRadius: radius.pill, backgroundColor: 'rgba(0, 0, 0, 0.5)' },
  icon: { width: 18, height: 18 },
});
