import { type ReactElement, useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { radius } from '@/components/design';
import { tovanikAppCircleIcon as AppCircle, ColorfulSvg } from '@/components/icons';
import { UserAvatarImage } from '@/components/images';
import type { ChecklistAuthor, ChecklistRecord } from '@/core/api';
import { t } from '@/core/i18n';
import { colors } from '@/core/theme';
import { useAppSelector } from '@/state/hooks';
import { getUserId, getUserPhotoAltSizes } from '@/state/profile';

const AUTHOR_SIZE = 32;

export type ListWithAuthor = ChecklistRecord & { author: ReactElement };
export type ChecklistSection = { key: string; name: string; data: ListWithAuthor[] };
export type ChecklistAuthors = Record<string, ChecklistAuthor> | null | undefined;

/** A person's own list that is shared stands in two sections. */
export const useChecklistSections = (lists: ChecklistRecord[], authors: ChecklistAuthors): ChecklistSection[] => {
  const userId = useAppSelector(getUserId);
  const ownPhoto = useAppSelector(getUserPhotoAltSizes);

  return useMemo(() => {
    const section = (
      key: 'MY_LISTS' | 'SHARED_LISTS' | 'STANDARD_LISTS',
      belongs: (list: ChecklistRecord) => boolean,
      drawAuthor: (list: ChecklistRecord) => ReactElement,
    ) => ({
      key,
      name: t(`TrainingDiary.PACKING_LIST.${key}`),
      data: lists.filter(belongs).map((list) => ({ ...list, author: drawAuthor(list) })),
    });
    return [
      section(
        'MY_LISTS',
        (list) => Boolean(list.userId) && list.userId === userId,
        () => <UserAvatarImage size={AUTHOR_SIZE} photo={ownPhoto} />,
      ),
      section(
        'SHARED_LISTS',
        (list) => list.isSharedWithOtherUsers,
        (list) => <SharingAuthor author={list.userId ? authors?.[list.userId] : undefined} />,
      ),
      section(
        'STANDARD_LISTS',
        (list) => !list.userId && list.items.length > 0,
        () => <AppCircle width={AUTHOR_SIZE} height={AUTHOR_SIZE} />,
      ),
    ].filter(({ data }) => data.length > 0);
  }, [lists, authors, userId, ownPhoto]);
};

const SharingAuthor = ({ author }: { author?: ChecklistAuthor }) => (
  <View>
    <UserAvatarImage size={AUTHOR_SIZE} photo={author?.photoAltSizes} />
    <View style={styles.badge}>
      <ColorfulSvg.Share width={11} height={11} fill={colors.black} />
    </View>
  </View>
);

const styles = StyleSheet.create({
  badge: {
    position: 'absolute',
    right: -5,
    bottom: -3,
    padding: 2,
    borderRadius: radius.pill,
    backgroundColor: colors.white,
  },
});
