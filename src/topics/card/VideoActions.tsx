import { mdiHandClap } from '@mdi/js';
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { InterestsCarousel } from '@/components/buttons/InterestsCarousel';
import { Touchable } from '@/components/buttons/Touchable';
import { space, TOUCH_SIZE, text } from '@/components/design';
import { Icon } from '@/components/icons/Icon';
import { bookmarkFillIcon, bookmarkIcon } from '@/components/icons/pictures';
import type { TopicVideo } from '@/core/api';
import { t } from '@/core/i18n';
import { logUnhandled } from '@/core/log';
import { colors } from '@/core/theme';
import { CachedImage } from '@/platform/cached-image';
import { likeTopic, removeSavedTopic, saveTopic, unlikeTopic } from '@/state/feed';
import { useAppDispatch } from '@/state/hooks';

/** A video's interests, its applause and its bookmark. */
export const VideoActions = ({ video, style }: { video: TopicVideo; style?: StyleProp<ViewStyle> }) => {
  const dispatch = useAppDispatch();
  const sending = (change: typeof likeTopic) => () => {
    dispatch(change(video.id)).catch(logUnhandled('TopicVideo'));
  };
  return (
    <View style={[styles.row, style]}>
      <InterestsCarousel interests={video.interests} />
      <LikeButton
        isLiked={video.isLikedByMe}
        likes={video.likes}
        onAddLike={sending(likeTopic)}
        onRemoveLike={sending(unlikeTopic)}
      />
      <SaveButton isSaved={video.isSavedByMe} onSave={sending(saveTopic)} onRemoveSaved={sending(removeSavedTopic)} />
    </View>
  );
};

type LikeProps = { isLiked: boolean; likes: number; onAddLike: () => void; onRemoveLike: () => void };

const LikeButton = ({ isLiked, likes, onAddLike, onRemoveLike }: LikeProps) => (
  <Touchable
    accessibilityRole="checkbox"
    accessibilityLabel={t('TrainerCard.LIKES', { count: likes })}
    aria-checked={isLiked}
    onPress={isLiked ? onRemoveLike : onAddLike}
    style={[styles.button, styles.like]}
  >
    <Icon path={mdiHandClap} color={isLiked ? colors.deepGreen : colors.lightgray} />
    <Text numberOfLines={1} style={text.body}>
      {likes}
    </Text>
  </Touchable>
);

type SaveProps = { isSaved: boolean; onSave: () => void; onRemoveSaved: () => void };

const SaveButton = ({ isSaved, onSave, onRemoveSaved }: SaveProps) => (
  <Touchable
    accessibilityRole="checkbox"
    accessibilityLabel={t('Feed.SAVE_VIDEO')}
    aria-checked={isSaved}
    onPress={isSaved ? onRemoveSaved : onSave}
    style={styles.button}
  >
    <CachedImage source={isSaved ? bookmarkFillIcon : bookmarkIcon} style={styles.bookmark} />
  </Touchable>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  button: { minWidth: TOUCH_SIZE, height: TOUCH_SIZE, alignItems: 'center', justifyContent: 'center' },
  like: { flexDirection: 'row', gap: space.xSmall, paddingLeft: space.small },
  bookmark: { width: 24, height: 24 },
});
