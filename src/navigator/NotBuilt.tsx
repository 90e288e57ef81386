import { mdiHammerWrench } from '@mdi/js';
import { useNavigationState, useRoute } from '@react-navigation/native';
import { StyleSheet, Text, View } from 'react-native';
import { BtnSecondary } from '@/components/buttons';
import { space, text } from '@/components/design';
import { Icon } from '@/components/icons';
import { t } from '@/core/i18n';
import { colors } from '@/core/theme';
import { NavigationService } from './NavigationService';

export default function NotBuilt() {
  const { name } = useRoute();
  const isFirst = useNavigationState(({ index }) => index === 0);
  return (
    <View style={styles.screen}>
      <Icon path={mdiHammerWrench} size={40} color={colors.tovanikGreen} />
      <Text style={styles.name}>{name}</Text>
      <Text style={styles.hint}>not built yet</Text>
      {!isFirst && <BtnSecondary text={t('General.GO_BACK')} onPress={NavigationService.back} />}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: space.medium,
    padding: space.xLarge,
    backgroundColor: colors.white,
  },
  name: text.title,
  hint: { ...text.body, marginBottom: space.large },
});
