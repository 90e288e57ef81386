import { mdiCheckCircleOutline } from '@mdi/js';
import { StyleSheet } from 'react-native';
import { space } from '@/components/design';
import { MarnfeldIconBtn } from '@/components/marnfeld';
import { t } from '@/core/i18n';
import { colors } from '@/core/theme';

/** Ends a sheet that only explains. */
export const GotItButton = ({ onPress }: { onPress: () => void }) => (
  <MarnfeldIconBtn
    faIcon={mdiCheckCircleOutline}
    text={t('Marnfeld.TIPS.GOT_IT')}
    onPress={onPress}
    style={styles.button}
  />
);

const styles = StyleSheet.create({
  button: {
    minHeight: 52,
    marginHorizontal: space.xLarge,
    marginVertical: space.small,
    backgroundColor: colors.velor.gray,
  },
});
