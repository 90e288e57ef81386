/*
 * Draws up to two parts: a notice when the trainer keeps to current students, and the first
 * competence with a count of the rest. It returns a fragment without a box of its own, so the
 * parent's layout and gaps apply to both parts directly.
 */
import { mdiAccountCancelOutline } from '@mdi/js';
import { StyleSheet, Text, View } from 'react-native';
import { space, text } from '@/components/design';
import { Icon } from '@/components/icons/Icon';
import type { TrainerRecord } from '@/core/api';
import { t } from '@/core/i18n';
import { colors } from '@/core/theme';

/** Whether the trainer takes new students, and what they teach. */
export const TrainerSkills = ({ trainer }: { trainer: TrainerRecord }) => {
  // The order of the list decides which one is named. Dressage, Jumping and Driving give
  // "Dressage" and "+2 more"; a single competence gives no second line, and a missing or empty
  // list gives nothing.
  const [main, ...others] = trainer.competences ?? [];
  return (
    <>
      {trainer.currentStudentsOnly && (
        <View style={styles.row}>
          <Icon path={mdiAccountCancelOutline} size={16} color={colors.slateGray} />
          <Text style={styles.unavailable}>{t('TrainerCard.NOT_AVAILABLE')}</Text>
        </View>
      )}
      {main && (
        <View style={styles.skills}>
          <View style={styles.row}>
            <View style={styles.dot} />
            <Text numberOfLines={1} style={styles.skill}>
              {main.name}
            </Text>
          </View>
          {others.length > 0 && <Text style={styles.more}>{`+${others.length} ${t('TrainerCard.MORE')}`}</Text>}
        </View>
      )}
    </>
  );
};

const DOT_SIZE = 4;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: space.small, maxWidth: '100%' },
  unavailable: { ...text.label, flexShrink: 1 },
  skills: { alignItems: 'center', maxWidth: '100%' },
  dot: { width: DOT_SIZE, height: DOT_SIZE, borderRadius: DOT_SIZE / 2, backgroundColor: colors.tovanikGreen },
  skill: { ...text.body, flexShrink: 1 },
  more: text.label,
});
