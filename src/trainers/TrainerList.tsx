import { useNavigation } from '@react-navigation/native';
import { type ComponentType, type ReactNode, useCallback } from 'react';
import { FlatList, StyleSheet, Text, View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { space, TOUCH_SIZE, text } from '@/components/design';
import { useLeavingRows } from '@/components/hooks/useLeavingRows';
import { Avatar } from '@/components/images/Avatar';
import { UserAvatarImage } from '@/components/images/UserAvatarImage';
import { SyncSafeAreaView } from '@/components/layout/SyncSafeAreaView';
import { type TrainerRecord, TrainerViewContext } from '@/core/api';
import { t } from '@/core/i18n';
import { colors, font } from '@/core/theme';
import { FavouritesNoTrainers } from '@/favourites/FavouritesNoTrainers';
import { NavigationShortcuts } from '@/navigator/shortcuts';
import { attribution } from '@/platform/attribution';

const ROW_HEIGHT = 80;
const AVATAR_SIZE = 60;
const SIDES = ['left', 'right', 'bottom'] as const;

const placeOf = (_: unknown, index: number) => ({ length: ROW_HEIGHT, offset: ROW_HEIGHT * index, index });

export type TrainerRowType = ComponentType<{ trainer: TrainerRecord }>;

type ListProps = {
  trainers: readonly TrainerRecord[];
  /** A variant of `TrainerRow`. */
  Row: TrainerRowType;
};

export const TrainerList = ({ trainers, Row }: ListProps) => {
  useLeavingRows(trainers.length);
  const renderItem = useCallback(({ item }: { item: TrainerRecord }) => <Row trainer={item} />, [Row]);
  if (trainers.length === 0) {
    return (
      <View style={styles.screen}>
        <FavouritesNoTrainers style={styles.empty} />
      </View>
    );
  }
  return (
    <SyncSafeAreaView edges={SIDES} style={styles.screen}>
      <FlatList data={trainers} renderItem={renderItem} getItemLayout={placeOf} contentContainerStyle={styles.list} />
    </SyncSafeAreaView>
  );
};

type RowProps = {
  trainer: TrainerRecord;
  context: TrainerViewContext;
  secondLine?: string;
  canBook?: boolean;
  /** After the book button. */
  children?: ReactNode;
};

export const TrainerRow = ({ trainer, context, secondLine, canBook = true, children }: RowProps) => {
  const navigation = useNavigation();
  const isSuggestion = context === TrainerViewContext.SUGGESTED_TRAINER_CAROUSEL;

  const view = () => {
    if (!isSuggestion) attribution.logEvent('feed_view_trainer', { trainerId: trainer.id });
    NavigationShortcuts.common.viewTrainer(trainer, context);
  };

  return (
    <View style={styles.row}>
      <Touchable onPress={view} style={styles.trainer}>
        {isSuggestion ? (
          <UserAvatarImage photo={trainer.photoAltSizes} size={AVATAR_SIZE} />
        ) : (
          <Avatar avatar={trainer.photo} style={styles.avatar} avatarImageStyle={styles.avatar} />
        )}
        <View style={styles.texts}>
          <Text numberOfLines={secondLine ? 1 : 2} style={[styles.name, !!secondLine && styles.smallName]}>
            {trainer.name}
          </Text>
          {!!secondLine && (
            <Text numberOfLines={2} style={styles.secondLine}>
              {secondLine}
            </Text>
          )}
        </View>
      </Touchable>
      {canBook && (
        <Touchable
          accessibilityLabel={`${t('General.BOOK')}, ${trainer.name}`}
          onPress={() => navigation.navigate('Book', { trainer })}
          style={styles.bookArea}
        >
          <View style={styles.book}>
            <Text style={styles.bookText}>{t('General.BOOK')}</Text>
          </View>
        </Touchable>
      )}
      {children}
    </View>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  empty: { marginTop: 2 * space.xxLarge },
  list: { paddingHorizontal: space.large },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.medium,
    height: ROW_HEIGHT,
    borderBottomWidth: 1,
    borderBottomColor: colors.lightBlueGray,
  },
  trainer: { flex: 1, flexDirection: 'row', alignItems: 'center', alignSelf: 'stretch', gap: space.medium },
  avatar: { width: AVATAR_SIZE, height: AVATAR_SIZE, borderRadius: AVATAR_SIZE / 2 },
  texts: { flex: 1 },
  name: text.subtitle,
  smallName: { fontSize: font.xNormal },
  // Narrow enough that the count never stands alone on a line.
  secondLine: { ...text.caption, maxWidth: 180 },
  bookArea: { minHeight: TOUCH_SIZE, justifyContent: 'center' },
  book: {
    paddingVertical: space.small,
    paddingHorizontal: space.medium,
    borderRadius: 6,
    backgroundColor: colors.tovanikGreen,
  },
  bookText: { ...text.caption, fontFamily: font.BOLD, color: colors.white },
});
