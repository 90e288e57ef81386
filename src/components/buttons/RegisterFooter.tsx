import { StyleSheet, Text, View } from 'react-native';
import { t } from '@/core/i18n';
import { colors, font } from '@/core/theme';
import { Touchable } from './Touchable';

export const RegisterFooter = ({ navigation }: { navigation: { navigate: (route: 'Role') => void } }) => (
  <View style={styles.bar}>
    <Touchable style={styles.row} onPress={() => navigation.navigate('Role')}>
      <Text style={styles.text}>{t('Login.DONT_HAVE_ACOUNT')}</Text>
      <Text style={[styles.text, styles.bold]}>{t('Login.REGISTER')}</Text>
    </Touchable>
  </View>
);

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    left: 0,
    height: 60,
    justifyContent: 'center',
    backgroundColor: 'rgba(26,26,26,0.5)',
  },
  row: { minHeight: 44, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 4 },
  text: { fontFamily: font.REGULAR, fontSize: font.small, color: colors.white },
  bold: { fontFamily: font.BOLD },
});
