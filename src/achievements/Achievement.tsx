import { memo } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { space, text } from '@/components/design';
import type { AchievementRecord } from '@/core/api';
import { colors, font } from '@/core/theme';
import { AchievementIcon, Quantity } from './AchievementIcon';

type Props = { achievement: AchievementRecord; onPress(achievement: AchievementRecord): void };

export const Achievement = memo(function Achievement({ achievement, onPress }: Props) {
  const { heading, iconLink, obtained, quantity } = achievement;
  return (
    <Touchable
      accessibilityLabel={heading}
      disabled={!obtained}
      onPress={() => onPress(achievement)}
      style={styles.tile}
    >
      {obtained ? (
        <View style={styles.ring}>
          <View style={styles.disc}>
            <Quantity value={quantity} style={styles.quantity} />
            <AchievementIcon uri={iconLink} unlocked size={50} />
          </View>
        </View>
      ) : (
        <AchievementIcon size={SIZE} />
      )}
      <Text numberOfLines={3} style={[styles.heading, !obtained && styles.locked]}>
        {heading}
      </Text>
    </Touchable>
  );
});

const SIZE = 96;

const styles = StyleSheet.create({
  tile: { alignItems: 'center', gap: space.small, paddingHorizontal: space.xSmall, paddingTop: space.large },
  ring: {
    width: SIZE,
    height: SIZE,
    padding: 3,
    borderRadius: SIZE / 2,
    borderWidth: 2,
    borderColor: colors.tovanikGreen,
  },
  disc: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: SIZE / 2,
    backgroundColor: colors.mintGreen,
  },
  quantity: { fontSize: font.normal, lineHeight: 19, color: colors.deepGreen },
  heading: { ...text.label, color: colors.richBlack, textAlign: 'center' },
  locked: { color: colors.slateGray },
});
