import { useEffect, useEffectEvent, useMemo } from 'react';
import { type StyleProp, StyleSheet, Text, type ViewStyle } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { radius } from '@/components/design';
import { likedIcon, likeIcon } from '@/components/icons/pictures';
import { ignoreRepeats } from '@/core/events';
import { t } from '@/core/i18n';
import { logUnhandled } from '@/core/log';
import { colors, font } from '@/core/theme';
import { CachedImage } from '@/platform/cached-image';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { getLikesForUser, likeTrainer, loadLikesBatched, unlikeTrainer } from '@/state/likes';

type Props = { userId: string; style?: StyleProp<ViewStyle> };

export const LikeCounter = ({ userId, style }: Props) => {
  const { amount, likedByMe, onPress } = useLikes(userId);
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
  const { amount, likedByMe } = useAppSelector((state) => getLikesForUser(state, userId)) ?? {};
  const dispatch = useAppDispatch();

  const load = useEffectEvent(() => {
    if (amount === undefined) dispatch(loadLikesBatched([userId]));
  });
  useEffect(() => load(), []);

  // A new guard for each state: who changes their mind at once is heard.
  const onPress = useMemo(
    () =>
      ignoreRepeats(() => {
        const change = likedByMe ? unlikeTrainer(userId) : likeTrainer(userId);
        dispatch(change).catch(logUnhandled('LikeCounter'));
      }, 1000),
    [dispatch, likedByMe, userId],
  );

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
