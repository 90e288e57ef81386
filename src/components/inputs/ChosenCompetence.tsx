import { StyleSheet, Text, View } from 'react-native';
import { ClearButton } from '@/components/buttons/ClearButton';
import { space, TOUCH_SIZE, text } from '@/components/design';
import { t } from '@/core/i18n';
import { colors } from '@/core/theme';

type Props = { name: string; onDelete: () => void };

export const ChosenCompetence = ({ name, onDelete }: Props) => (
  <View style={styles.row}>
    <Text style={styles.name}>{name}</Text>
    <ClearButton accessibilityLabel={`${t('Calendar.DELETE')} ${name}`} onPress={onDelete} />
  </View>
);

const styles = StyleSheet.create({
  row: {
    minHeight: TOUCH_SIZE,
    flexDirection: 'row',
    alignItems: 'center',
    borderBottomWidth: 1,
    borderBottomColor: colors.mintGreen,
  },
  name: { ...text.body, flex: 1, paddingVertical: space.small },
});
