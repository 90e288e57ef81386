import { mdiFileDocumentOutline, mdiPlay } from '@mdi/js';
import { NavigationContext } from '@react-navigation/native';
import { useContext, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { radius, space } from '@/components/design';
import { promiseDialog } from '@/components/dialogs/promiseDialog';
import { Icon } from '@/components/icons/Icon';
import { logUnhandled } from '@/core/log';
import { isAndroid } from '@/core/settings/platform';
import { colors } from '@/core/theme';
import { openFile } from '@/core/transfer';
import { CachedImage } from '@/platform/cached-image';
import { Video, type VideoHandle } from '@/platform/video';
import { FullScreenImageDialog } from './FullScreenImageDialog';
import { PREVIEW_HEIGHT, type PreviewProps, PreviewRow } from './PreviewRow';

const NAME_BESIDE_PICTURE = 8;
const NAME_BESIDE_ICON = 24;

const logFailure = logUnhandled('FilePreview');

export const FilePreview = (props: PreviewProps) => {
  if (props.contentType?.startsWith('image')) return <ImagePreview {...props} />;
  return props.contentType?.startsWith('video') ? <VideoPreview {...props} /> : <DocumentPreview {...props} />;
};

const ImagePreview = (props: PreviewProps) => {
  const open = () => promiseDialog(FullScreenImageDialog, { imageUrl: props.fileUrl }).catch(logFailure);
  return (
    <PreviewRow {...props} nameLength={NAME_BESIDE_PICTURE} onOpen={open}>
      <View style={styles.picture}>
        <CachedImage source={{ uri: props.fileUrl }} resizeMode="cover" style={StyleSheet.absoluteFill} />
      </View>
    </PreviewRow>
  );
};

const VideoPreview = (props: PreviewProps) => {
  const navigation = useContext(NavigationContext);
  const player = useRef<VideoHandle>(null);
  const open = () => {
    if (isAndroid) navigation?.navigate('Video', { video: { url: props.fileUrl, id: 1 } });
    else player.current?.presentFullscreen().catch(logFailure);
  };
  return (
    <PreviewRow {...props} style={[styles.videoRow, props.style]} nameLength={NAME_BESIDE_PICTURE} onOpen={open}>
      <View style={styles.picture}>
        <Video ref={player} source={props.fileUrl} paused resizeMode="cover" style={StyleSheet.absoluteFill} />
        <View style={styles.play}>
          <Icon path={mdiPlay} size={22} color={colors.white} />
        </View>
      </View>
    </PreviewRow>
  );
};

const DocumentPreview = (props: PreviewProps) => (
  <PreviewRow {...props} nameLength={NAME_BESIDE_ICON} onOpen={() => openFile(props.fileUrl).catch(logFailure)}>
    <Icon path={mdiFileDocumentOutline} size={32} color={colors.deepGreen} style={styles.document} />
  </PreviewRow>
);

const styles = StyleSheet.create({
  picture: {
    width: '50%',
    alignSelf: 'stretch',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.softGreen,
    overflow: 'hidden',
    pointerEvents: 'none',
  },
  videoRow: { height: PREVIEW_HEIGHT },
  play: { padding: 6, borderRadius: radius.pill, backgroundColor: 'rgba(36, 45, 48, 0.6)' },
  document: { marginLeft: space.medium },
});
