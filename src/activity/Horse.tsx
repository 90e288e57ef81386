import { StyleSheet, Text, View } from 'react-native';
import { HorseAvatarName } from '@/components/images/HorseAvatarName';
import type { PhotoAltSizes } from '@/core/api';
import { t } from '@/core/i18n';
import { size } from '@/core/theme';
import { cardText } from './cardText';

const AVATAR_SIZE = size.isSmall ? 20 : 30;

/** Draws nothing for a booking without a horse. */
export const Horse = ({ name, photo }: { name?: string; photo?: PhotoAltSizes | null }) =>
  name ? (
    <View style={styles.row}>
      <Text style={[cardText.label, styles.label]}>{t('TrainingDiary.HORSE')}:</Text>
      <HorseAvatarName
        name={name}
        photo={photo}
        size={AVATAR_SIZE}
        style={styles.horse}
        nameStyle={[cardText.value, styles.name]}
      />
    </View>
  ) : null;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  label: { width: '25%' },
  horse: { flex: 1, flexDirection: 'row', justifyContent: 'flex-start' },
  name: { flexShrink: 1, textAlign: 'left' },
});
