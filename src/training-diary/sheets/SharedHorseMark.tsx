import { StyleSheet, View } from 'react-native';
import { radius } from '@/components/design';
import { ColorfulSvg } from '@/components/icons';
import type { Horse } from '@/core/api';
import { t } from '@/core/i18n';
import { colors } from '@/core/theme';

/** Lies over the lower right corner of the picture of a horse that somebody else owns. */
export const SharedHorseMark = ({ horse }: { horse: Horse }) =>
  horse.isSharedWithMe && (
    <View
      role="img"
      aria-label={t('TrainingDiary.SHARED_BY_TEMPLATE', { userName: horse.sharedBy ?? '' })}
      style={styles.disc}
    >
      <ColorfulSvg.Share style={styles.icon} />
    </View>
  );

const styles = StyleSheet.create({
  disc: {
    position: 'absolute',
    right: -2,
    bottom: -2,
    padding: 3,
    borderRadius: radius.pill,
    backgroundColor: colors.deepGreen,
  },
  icon: { width: 16, height: 16, color: colors.white },
});
