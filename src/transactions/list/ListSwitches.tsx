import { mdiEyeOffOutline, mdiEyeOutline, mdiSwapVertical } from '@mdi/js';
import { StyleSheet, Text, View } from 'react-native';
import { Touchable } from '@/components/buttons';
import { space } from '@/components/design';
import { useFreeBottom } from '@/components/hooks/useFreeBottom';
import { Icon } from '@/components/icons/Icon';
import { type TextKey, t } from '@/core/i18n';
import { colors, font } from '@/core/theme';

type Props = {
  isNewestFirst: boolean;
  onFlipOrder: () => void;
  hidesDrafts: boolean;
  /** Without it there is no switch for the drafts. */
  onFlipDrafts?: () => void;
};

export const ListSwitches = ({ isNewestFirst, onFlipOrder, hidesDrafts, onFlipDrafts }: Props) => (
  <View style={[styles.bar, { paddingBottom: useFreeBottom() }]}>
    <ListSwitch
      title={isNewestFirst ? 'Transactions.NEWEST' : 'Transactions.OLDEST'}
      icon={mdiSwapVertical}
      onPress={onFlipOrder}
    />
    {onFlipDrafts && (
      <ListSwitch
        title={hidesDrafts ? 'Transactions.SHOW_DRAFTS' : 'Transactions.HIDE_DRAFTS'}
        icon={hidesDrafts ? mdiEyeOutline : mdiEyeOffOutline}
        onPress={onFlipDrafts}
      />
    )}
  </View>
);

const ListSwitch = ({ title, icon, onPress }: { title: TextKey; icon: string; onPress: () => void }) => (
  <Touchable onPress={onPress} style={styles.switch}>
    <Text style={styles.title}>{t(title)}</Text>
    <Icon path={icon} size={18} color={colors.deepGreen} />
  </Touchable>
);

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', justifyContent: 'space-between', backgroundColor: colors.mintGreen },
  switch: { height: 35, flexDirection: 'row', alignItems: 'center', gap: 6, paddingHorizontal: space.large },
  title: { fontFamily: font.BOLD, fontSize: font.small, color: colors.deepGreen },
});
