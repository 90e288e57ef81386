import { memo } from 'react';
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { UserAvatarImage } from '@/components/images';
import { Row } from '@/components/layout';
import type { RideHubUser } from '@/core/api';
import { getFirstName } from '@/core/format';
import { colors, font } from '@/core/theme';

const PHOTO_SIZE = 40;

type Props = { allUsers: RideHubUser[]; style?: StyleProp<ViewStyle> };

export const GpsSubscribersList = memo(function GpsSubscribersList({ allUsers, style }: Props) {
  return (
    <View role="list" style={[styles.list, style]}>
      {allUsers
        .filter(({ actorType }) => actorType === 'subscriber')
        .map((user) =>
          user.id ? (
            <GpsSubscribersListUser key={user.connectionId} user={user} />
          ) : (
            <GpsSubscribersListStranger key={user.connectionId} />
          ),
        )}
    </View>
  );
});

const GpsSubscribersListUser = ({ user }: { user: RideHubUser }) => (
  <Row role="listitem" style={styles.row}>
    <Text numberOfLines={1} style={styles.name}>
      {getFirstName(user.name)}
    </Text>
    <UserAvatarImage photo={user.photo} size={PHOTO_SIZE} />
  </Row>
);

const GpsSubscribersListStranger = () => (
  <Row role="listitem" style={styles.row}>
    <UserAvatarImage size={PHOTO_SIZE} />
  </Row>
);

const styles = StyleSheet.create({
  list: { width: '100%', gap: 8 },
  row: { alignItems: 'center', justifyContent: 'flex-end', gap: 5 },
  name: { flex: 1, textAlign: 'right', fontFamily: font.BOLD, fontSize: font.small, color: colors.richBlack },
});
