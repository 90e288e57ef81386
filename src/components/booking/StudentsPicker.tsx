import { mdiChevronRight, mdiClose } from '@mdi/js';
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, Text, View } from 'react-native';
import { IconButton } from '@/components/buttons/IconButton';
import { Touchable } from '@/components/buttons/Touchable';
import { radius, space, TOUCH_SIZE, text } from '@/components/design';
import { useLeavingRows } from '@/components/hooks/useLeavingRows';
import { Icon } from '@/components/icons/Icon';
import { Avatar } from '@/components/images/Avatar';
import { spokenField } from '@/components/spokenField';
import type { FoundUser } from '@/core/api';
import { t } from '@/core/i18n';
import { colors } from '@/core/theme';
import { isPartnerExpert } from '@/state/activities';
import { useAppSelector } from '@/state/hooks';
import { getUserId } from '@/state/profile';

type Props = {
  riders: readonly FoundUser[];
  onAddRider(rider: FoundUser): void;
  onRemoveRiderAtIndex(index: number): void;
};

export const StudentsPicker = ({ riders, onAddRider, onRemoveRiderAtIndex }: Props) => {
  useLeavingRows(riders.length);
  const navigation = useNavigation();
  const hasCustomers = isPartnerExpert(useAppSelector(getUserId));
  const search = () => navigation.navigate('RiderSearchList', { handleSelectedRider: onAddRider });
  return (
    <View>
      <Touchable onPress={search} style={styles.header}>
        <Text style={styles.title}>{t(hasCustomers ? 'Book.SELECT_CUSTOMERS' : 'Book.SELECT_RIDERS')}</Text>
        <Icon path={mdiChevronRight} color={colors.slateGray} />
      </Touchable>
      {riders.map((rider, index) => (
        <StudentItem key={rider.id} rider={rider} onRemove={() => onRemoveRiderAtIndex(index)} />
      ))}
      {riders.length === 0 && (
        <Touchable onPress={search} style={styles.nobody}>
          <Text style={text.label}>{t(hasCustomers ? 'Book.NO_CUSTOMERS_CHOSEN' : 'Book.NO_STUDENTS_CHOSEN')}</Text>
        </Touchable>
      )}
    </View>
  );
};

const StudentItem = ({ rider, onRemove }: { rider: FoundUser; onRemove(): void }) => (
  <View style={styles.student}>
    <Avatar avatar={rider.photo} />
    <View style={styles.texts}>
      <Text style={text.subtitle}>{rider.name}</Text>
      {rider.phone ? <Text style={text.label}>{rider.phone}</Text> : null}
      {rider.email ? <Text style={text.label}>{rider.email}</Text> : null}
    </View>
    <IconButton
      path={mdiClose}
      color={colors.red}
      accessibilityLabel={spokenField(t('Calendar.DELETE'), rider.name) ?? rider.name}
      onPress={onRemove}
      style={styles.remove}
    />
  </View>
);

const styles = StyleSheet.create({
  header: { minHeight: TOUCH_SIZE, flexDirection: 'row', alignItems: 'center' },
  title: { ...text.subtitle, flex: 1 },
  student: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.medium,
    paddingVertical: space.small,
    borderBottomWidth: 1,
    borderBottomColor: colors.mintGreen,
  },
  texts: { flex: 1 },
  remove: { alignItems: 'flex-end' },
  nobody: {
    minHeight: 72,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: colors.lightgray,
    borderRadius: radius.small,
  },
});
