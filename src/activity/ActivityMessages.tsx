import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { ReadMore } from '@/components/cards/ReadMore';
import type { ActivityRecord } from '@/core/api';
import { type TextKey, t } from '@/core/i18n';
import { isPartnerExpert } from '@/state/activities';
import { useAppSelector } from '@/state/hooks';
import { isTrainer } from '@/state/profile';
import { cardText } from './cardText';

type Messages = Pick<ActivityRecord, 'trainerId' | 'trainerMessage' | 'riderMessage'>;
type Message = { label: TextKey; text?: string };

const getOtherUserMessage = ({ trainerId, trainerMessage, riderMessage }: Messages, forTrainer: boolean): Message => {
  const isMeeting = isPartnerExpert(trainerId);
  return forTrainer
    ? { label: isMeeting ? 'Activity.CUSTOMER_MESSAGE' : 'Activity.RIDER_MESSAGE', text: riderMessage }
    : { label: isMeeting ? 'Activity.EXPERT_MESSAGE' : 'Activity.TRAINER_MESSAGE', text: trainerMessage };
};

type Props = { activity: Messages; showAll?: boolean; style?: StyleProp<ViewStyle> };

export const ActivityMessages = ({ activity, showAll = false, style }: Props) => {
  const forTrainer = useAppSelector(isTrainer);
  if (!activity.trainerMessage && !activity.riderMessage) return null;
  const messages: Message[] = [
    { label: 'Activity.MY_MESSAGE', text: forTrainer ? activity.trainerMessage : activity.riderMessage },
    getOtherUserMessage(activity, forTrainer),
  ];
  return (
    <View style={[styles.messages, style]}>
      {messages.map(({ label, text }) =>
        text ? (
          <View key={label}>
            <Text style={cardText.label}>{t(label)}:</Text>
            <ReadMore key={text} text={text} numberOfLines={showAll ? null : 3} seeLess />
          </View>
        ) : null,
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  messages: { gap: 10 },
});
