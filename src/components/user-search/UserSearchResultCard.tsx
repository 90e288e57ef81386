/*
 * Draws one found user as a row that can be pressed as a whole, with picture, name, contact
 * details and a chevron. A press hands the complete user to onSelect, so the receiver needn't look
 * it up again.
 */
import { mdiChevronRight } from '@mdi/js';
import { memo } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { space, text } from '@/components/design';
import { Icon } from '@/components/icons/Icon';
import { UserAvatarImage } from '@/components/images/UserAvatarImage';
import { Card } from '@/components/layout/Card';
import type { FoundUser } from '@/core/api';
import { colors } from '@/core/theme';

type Props = { user: FoundUser; onSelect: (user: FoundUser) => void };

/**
 * Redraws when user or onSelect changes identity, so a handler created anew on each render of the
 * list's owner would undo the memo.
 */
export const UserSearchResultCard = memo(function UserSearchResultCard({ user, onSelect }: Props) {
  // Email and phone are drawn if filled. The ternaries turn an empty string into null, as React
  // Native accepts no bare string inside a View.
  return (
    <Card cardOuterStyle={styles.outer} style={styles.card}>
      <Touchable onPress={() => onSelect(user)} style={styles.row}>
        <UserAvatarImage photo={user.photoAltSizes} />
        <View style={styles.texts}>
          <Text style={text.subtitle}>{user.name}</Text>
          {user.email ? <Text style={text.label}>{user.email}</Text> : null}
          {user.phone ? <Text style={text.label}>{user.phone}</Text> : null}
        </View>
        <View style={styles.chevron}>
          <Icon path={mdiChevronRight} color={colors.slateGray} />
        </View>
      </Touchable>
    </Card>
  );
});

/**
 * Flattens the card into a list row: no margin, corners or shadow, and a bottom line to part it
 * from the next.
 */
const styles = StyleSheet.create({
  outer: { marginVertical: 0 },
  card: { paddingHorizontal: 0, borderRadius: 0, boxShadow: 'none' },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.medium,
    paddingHorizontal: 20,
    paddingVertical: 10,
    borderBottomWidth: 1,
    borderBottomColor: colors.mintGreen,
  },
  texts: { flex: 1 },
  chevron: { width: 40, height: 40, alignItems: 'flex-end', justifyContent: 'center' },
});
