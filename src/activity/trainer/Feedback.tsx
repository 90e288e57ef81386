import type { ReactNode } from 'react';
import { Text, View } from 'react-native';
import { text } from '@/components/design';
import { t } from '@/core/i18n';
import { ActivityMessages } from '../ActivityMessages';
import { ChatButton } from '../ChatButton';
import { Contacts } from '../Contacts';
import { CardFrame, cardLayout } from '../cards/CardFrame';
import { DateColumn } from '../cards/DateColumn';
import { cardText } from '../cardText';
import { Horse } from '../Horse';
import type { CardProps } from '../lists/BaseActivityScreen';
import { TypeAndStatus } from '../TypeAndStatus';
import { RiderVideo } from '../video/ActivityVideo';

type Props = CardProps & { buttons: ReactNode; onPlayPress?: () => void };

export const Feedback = ({ activity, isUnreadMessages, buttons, onPlayPress }: Props) => (
  <CardFrame>
    <View style={cardLayout.row}>
      <DateColumn date={activity.date} isDeadline />
      <View style={cardLayout.rest}>
        <Text style={cardText.label}>{t('Activity.RIDER')}:</Text>
        <Text style={text.subtitle}>{activity.riderName}</Text>
      </View>
      <TypeAndStatus activity={activity} showToday style={cardLayout.stickers} />
    </View>
    <View style={cardLayout.row}>
      <View style={cardLayout.rest}>
        <Contacts phone={activity.riderPhone} email={activity.riderEmail} />
      </View>
      <ChatButton trainerId={activity.trainerId} riderId={activity.riderId} isUnreadMessages={isUnreadMessages} />
    </View>
    <Horse name={activity.horseName} photo={activity.horsePhotoAltSizes} />
    <ActivityMessages activity={activity} />
    <RiderVideo activity={activity} onPlay={onPlayPress} />
    {buttons}
  </CardFrame>
);
