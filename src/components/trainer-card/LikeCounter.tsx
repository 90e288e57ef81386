/*
 * Shows how many likes a user has and lets the viewer add or take back their own. The numbers live
 * in the store, so cards for the same user agree; the component asks for them on mounting when
 * they are missing. A press dispatches a change, and the new number comes back through the
 * selector.
 */
import { useEffect, useEffectEvent } from 'react';
import { type StyleProp, StyleSheet, Text, type ViewStyle } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { radius } from '@/components/design';
import { useOneAtATime } from '@/components/hooks/useOneAtATime';
import { likedIcon, likeIcon } from '@/components/icons/pictures';
import { t } from '@/core/i18n';
import { logUnhandled } from '@/core/log';
import { colors, font } from '@/core/theme';
import { CachedImage } from '@/platform/cached-image';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { getLikesForUser, likeTrainer, loadLikesBatched, unlikeTrainer } from '@/state/likes';

type Props = { userId: string; style?: StyleProp<ViewStyle> };

export const LikeCounter = ({ userId, style }: Props) => {
  const { amount, likedByMe, onPress } = useLikes(userId);
  // Compares with undefined so that a count of 0 is still drawn.
  if (amount === undefined) return null;
  return (
    <Touchable
      accessibilityRole="checkbox"
      accessibilityLabel={t('TrainerCard.LIKES', { count: amount })}
      aria-checked={Boolean(likedByMe)}
      hitSlop={12}
      onPress={onPress}
      style={[styles.pill, style]}
    >
      <Text style={styles.amount}>{amount}</Text>
      <CachedImage source={likedByMe ? likedIcon : likeIcon} style={styles.heart} />
    </Touchable>
  );
};

const useLikes = (userId: string) => {
  // The empty object stands in while the store has no entry, which leaves both values undefined.
  const { amount, likedByMe } = useAppSelector((state) => getLikesForUser(state, userId)) ?? {};
  const dispatch = useAppDispatch();

  const load = useEffectEvent(() => {
    if (amount === undefined) dispatch(loadLikesBatched([userId]));
  });
  // Runs on mounting only, so another userId needs a new key to be loaded. Each counter asks for
  // its single id, and the batching joins those into one request.
  useEffect(() => load(), []);

  const alone = useOneAtATime('LikeCounter');
  // Doesn't wait for the answer: who changes their mind at once is heard.
  const onPress = () =>
    alone(() => {
      // Goes by the value of the latest render: a heart drawn as liked sends an unlike, and an
      // unknown state counts as not liked.
      const change = likedByMe ? unlikeTrainer(userId) : likeTrainer(userId);
      dispatch(change).catch(logUnhandled('LikeCounter'));
    });

  return { amount, likedByMe, onPress };
};

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingHorizontal: 8,
    paddingVertical: 4,
    borderRadius: radius.pill,
    backgroundColor: colors.white,
    opacity: 0.8,
  },
  amount: { fontFamily: font.BOLD, fontSize: 11, lineHeight: 16, color: colors.richBlack },
  heart: { width: 16, height: 16 },
});
