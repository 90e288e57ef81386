/*
 * Plays a muted video in a black box that is either fitted to the window or fills it. The parent
 * owns paused and maximized and hears of loading, end, errors and presses of the full-screen
 * button. Here the ratio reported by the player gives a size, whose height goes through an
 * animated value while the width applies at once.
 */
import { mdiFullscreen, mdiFullscreenExit } from '@mdi/js';
import { memo, type Ref, useLayoutEffect, useRef, useState } from 'react';
import { Animated, Easing, StyleSheet, useWindowDimensions, View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { radius } from '@/components/design';
import { Icon } from '@/components/icons/Icon';
import { TovanikActivityIndicator } from '@/components/screen-states/TovanikActivityIndicator';
import { t } from '@/core/i18n';
import { colors } from '@/core/theme';
import { useSafeAreaInsets } from '@/platform/safe-area';
import { Video, type VideoHandle, type VideoProps } from '@/platform/video';

const RESIZE_MS = 250;

type Props = {
  videoUrl: string;
  paused: boolean;
  maximized: boolean;
  /**
   * Without it there is no full-screen button.
   */
  onMaximizedChange?(maximized: boolean): void;
  onLoaded(durationSeconds: number): void;
  onEnd(): void;
  onError(): void;
  videoRef: Ref<VideoHandle>;
};

/**
 * Fills the width unless that takes more than half the window's height; the width then follows
 * from the height, which keeps the ratio. In a window of 400 by 800, a 16:9 video gets 400 by 225.
 * A 9:16 one would need a height of 711, so it is held to 400 and becomes 225 wide.
 */
const getMinimizedVideoDimensions = (windowWidth: number, windowHeight: number, aspectRatio: number) => {
  const height = Math.min(windowWidth / aspectRatio, windowHeight / 2);
  return { width: height * aspectRatio, height };
};

/** Glides when the video is maximised or put back, and jumps for any other reason. */
const useGlidingHeight = (height: number, maximized: boolean) => {
  // The initialiser runs once, so the same Animated.Value lasts for the component's whole life.
  const [value] = useState(() => new Animated.Value(height));
  const wasMaximized = useRef(maximized);
  useLayoutEffect(() => {
    // The height changed for another reason, such as a turned phone or a newly known ratio.
    // setValue also stops an animation that is still running.
    if (maximized === wasMaximized.current) return value.setValue(height);
    wasMaximized.current = maximized;
    // Height is a layout property, which the native driver can't animate, so this one runs in
    // JavaScript.
    Animated.timing(value, {
      toValue: height,
      duration: RESIZE_MS,
      easing: Easing.quad,
      useNativeDriver: false,
    }).start();
  }, [value, height, maximized]);
  return value;
};

/**
 * memo helps only while the parent passes the same callbacks, which is why VoiceRecordingScreen
 * wraps its own in useCallback.
 */
export const LetterboxedVideo = memo(function LetterboxedVideo(props: Props) {
  const { videoUrl, paused, maximized, onMaximizedChange, onLoaded, onEnd, onError, videoRef } = props;
  const window = useWindowDimensions();
  const insets = useSafeAreaInsets();
  // A guess that holds until the player reports the real ratio; the box then jumps to its new
  // height.
  const [aspectRatio, setAspectRatio] = useState(16 / 9);
  const [isLoading, setLoading] = useState(true);
  // Maximised, the box takes the whole window and the ratio plays no part.
  const size = maximized ? window : getMinimizedVideoDimensions(window.width, window.height, aspectRatio);
  const height = useGlidingHeight(size.height, maximized);

  const show: VideoProps['onLoad'] = ({ durationSeconds }) => {
    setLoading(false);
    onLoaded(durationSeconds);
  };

  // The button's distance from the right edge grows with the inset: an inset of 44 gives 56, clear
  // of a cutout when the phone lies on its side.
  return (
    <Animated.View style={[styles.box, { height }]}>
      <Video
        ref={videoRef}
        source={videoUrl}
        muted
        paused={paused}
        onLoad={show}
        onAspectRatio={setAspectRatio}
        onEnd={onEnd}
        onError={onError}
        style={[styles.video, { width: size.width }]}
      />
      {isLoading && (
        <View style={styles.loader}>
          <TovanikActivityIndicator size="large" />
        </View>
      )}
      {onMaximizedChange && (
        <Touchable
          accessibilityLabel={t(maximized ? 'AudioFeedback.LEAVE_FULL_SCREEN' : 'AudioFeedback.FULL_SCREEN')}
          hitSlop={8}
          onPress={() => onMaximizedChange(!maximized)}
          style={[styles.fullScreen, { right: 12 + insets.right }]}
        >
          <Icon path={maximized ? mdiFullscreenExit : mdiFullscreen} color={colors.white} />
        </Touchable>
      )}
    </Animated.View>
  );
});

const styles = StyleSheet.create({
  box: { alignItems: 'center', backgroundColor: colors.black },
  video: { flex: 1 },
  loader: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  fullScreen: {
    position: 'absolute',
    bottom: 20,
    padding: 4,
    borderRadius: radius.small,
    backgroundColor: 'rgba(0, 0, 0, 0.45)',
  },
});
