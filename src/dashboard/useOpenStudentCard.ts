import { useNavigation } from '@react-navigation/native';
import type { CrmStudent } from '@/core/api';
import { useAppSelector } from '@/state/hooks';
import { getUnreadChats } from '@/state/inbox';
import { getFullProfile, getIsUnreadMessagesWithSpecificOpponent } from '@/state/profile';

export const useOpenStudentCard = () => {
  const navigation = useNavigation();
  const profile = useAppSelector(getFullProfile);
  const unreadChatIds = useAppSelector(getUnreadChats);
  return (student: CrmStudent) =>
    navigation.navigate('StudentCard', {
      student,
      isUnreadMessages: getIsUnreadMessagesWithSpecificOpponent(unreadChatIds, student.id),
      profile,
    });
};
