import { mdiDelete, mdiPencil } from '@mdi/js';
import { StyleSheet, View } from 'react-native';
import { IconButton } from '@/components/buttons/IconButton';
import { Header } from '@/components/header';
import { t } from '@/core/i18n';
import { colors } from '@/core/theme';

type Props = { disabled: boolean; onEdit(): void; onDelete(): void };

export const DetailsHeader = ({ disabled, onEdit, onDelete }: Props) => {
  const look = { size: 22, color: colors.white, disabled, style: styles.button };
  return (
    <Header title={t('Calendar.EVENT_DETAILS')} backArrow backText={t('General.GO_BACK')}>
      <View style={styles.buttons}>
        <IconButton {...look} path={mdiPencil} accessibilityLabel={t('Calendar.EDIT_TIME_SLOT')} onPress={onEdit} />
        <IconButton {...look} path={mdiDelete} accessibilityLabel={t('Calendar.DELETE')} onPress={onDelete} />
      </View>
    </Header>
  );
};

const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', marginRight: -10 },
  button: { height: 40 },
});
