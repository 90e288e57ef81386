import { mdiPlus } from '@mdi/js';
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, Text, View } from 'react-native';
import { IconButton } from '@/components/buttons/IconButton';
import { radius, space, text } from '@/components/design';
import { t } from '@/core/i18n';
import { colors, font } from '@/core/theme';
import type { ScreenProps } from '@/navigator/routeParams';

export const EmptyDay = ({ isRider }: { isRider: boolean }) => {
  const navigation = useNavigation<ScreenProps<'Calendar'>['navigation']>();
  const role = isRider ? 'RIDER' : 'TRAINER';
  return (
    <View style={styles.outline}>
      <View style={styles.texts}>
        <Text style={styles.main}>{t(`Calendar.DEFAULT_TEXT_MAIN_${role}`)}</Text>
        <Text style={text.caption}>{t(`Calendar.DEFAULT_TEXT_SECONDARY_${role}`)}</Text>
      </View>
      {!isRider && (
        <IconButton
          path={mdiPlus}
          color={colors.white}
          accessibilityLabel={t('Calendar.NEW_TIME_SLOT')}
          onPress={() => navigation.navigate('NewTimeSlot', { routeName: t('Calendar.TITLE') })}
          style={styles.add}
        />
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  outline: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.medium,
    marginHorizontal: space.large,
    marginBottom: space.large,
    padding: space.large,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: colors.slateGray,
    borderRadius: radius.small,
  },
  texts: { flex: 1, gap: space.xSmall },
  main: { ...text.body, fontFamily: font.BOLD, color: colors.slateGray },
  add: { borderRadius: radius.pill, backgroundColor: colors.greenishTeal },
});
