import { StyleSheet, View } from 'react-native';
import { ChatButton } from '@/activity/ChatButton';
import { Btn } from '@/components/buttons/Btn';
import { space } from '@/components/design';
import { countryIcon, emailIcon, phoneIcon, pinIcon, zipCodeIcon } from '@/components/icons/pictures';
import { Card } from '@/components/layout/Card';
import type { CrmStudent } from '@/core/api';
import { t } from '@/core/i18n';
import { getTranslatedCountryByOriginalName } from '@/core/settings';
import type { ScreenProps } from '@/navigator/routeParams';
import { ProfileRow } from '@/profile/ProfileRow';
import { ProfileScrollView } from '@/profile/ProfileScrollView';
import { getStudents } from '@/state/dashboard';
import { useAppSelector } from '@/state/hooks';
import { getUnreadChats } from '@/state/inbox';
import { getFullProfile, getIsUnreadMessagesWithSpecificOpponent } from '@/state/profile';
import { IncomeOverview } from '../income/IncomeOverview';
import { Feedbacks } from './Feedbacks';
import { NextSession } from './NextSession';
import { StudentHeader } from './StudentHeader';

export default function StudentCard({ navigation, route }: ScreenProps<'StudentCard'>) {
  const { isUnreadMessages = false } = route.params;
  const student = useStudent(route.params.student);
  const { id, phone, email, photo } = student;
  const name = student.name ?? '';
  const trainerId = useAppSelector((state) => (route.params.profile ?? getFullProfile(state))?.id);
  const isStillUnread = useAppSelector((state) => getIsUnreadMessagesWithSpecificOpponent(getUnreadChats(state), id));

  const openInvoices = () =>
    navigation.navigate('SelectedUserTransactions', {
      rider: { riderId: id, riderName: name, riderPhone: phone, riderEmail: email },
    });
  const proposeBooking = () => navigation.navigate('BookReversed', { rider: { id, phone, email, name, photo } });

  return (
    <ProfileScrollView key={id} contentStyle={styles.page}>
      <StudentHeader student={student} />
      <View style={styles.chat}>
        {!!trainerId && (
          <ChatButton trainerId={trainerId} riderId={id} isUnreadMessages={isUnreadMessages && isStillUnread} />
        )}
      </View>
      <View style={styles.section}>
        <ContactCard student={student} />
        <Btn text={t('Trainers.INVOICE_OVERVIEW')} onPress={openInvoices} />
      </View>
      <Feedbacks riderId={id} />
      <View style={styles.section}>
        <Btn text={t('Book.CREATE_BOOKING_PROPOSAL')} onPress={proposeBooking} />
        <NextSession student={student} />
        <IncomeOverview riderId={id} />
      </View>
    </ProfileScrollView>
  );
}

/** Who opens the card from a session knows only a part of the student; the dashboard's list may hold the whole. */
const useStudent = (given: CrmStudent) =>
  useAppSelector((state) => getStudents(state)?.find(({ id }) => id === given.id)) ?? given;

const ContactCard = ({ student }: { student: CrmStudent }) => {
  const countries = useAppSelector(({ shared }) => shared.countries);
  const country = getTranslatedCountryByOriginalName(countries, student.country) || student.country;
  return (
    <Card>
      <ProfileRow icon={countryIcon} caption={t('General.COUNTRY')} value={country || '-'} />
      <ProfileRow icon={pinIcon} caption={t('General.ADDRESS')} value={student.address || '-'} />
      <ProfileRow icon={phoneIcon} caption={t('Profile.PHONE')} value={student.phone || '-'} />
      <ProfileRow icon={emailIcon} caption={t('Profile.EMAIL')} value={student.email || '-'} />
      <ProfileRow icon={pinIcon} caption={t('General.CITY')} value={student.city || '-'} />
      <ProfileRow icon={zipCodeIcon} caption={t('Profile.ZIP_CODE')} value={student.zipCode || '-'} />
    </Card>
  );
};

const styles = StyleSheet.create({
  page: { paddingBottom: 120 },
  chat: { alignItems: 'center', marginVertical: space.medium },
  section: { gap: space.large, paddingHorizontal: space.large },
});
