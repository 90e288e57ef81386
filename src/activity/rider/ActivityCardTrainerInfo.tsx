/*
 * Shows who gives a training: a round photo beside a label and a name cut off after three lines.
 * The trainer's id decides only the label, where isPartnerExpert selects the insurance wording.
 */
import { StyleSheet, Text, View } from 'react-native';
import { space } from '@/components/design';
import { Avatar } from '@/components/images/Avatar';
import type { ActivityRecord } from '@/core/api';
import { t } from '@/core/i18n';
import { size } from '@/core/theme';
import { isPartnerExpert } from '@/state/activities';
import { cardText } from '../cardText';

/**
 * The photo is 30 wide when size.isSmall is set and 60 otherwise. Its radius is half of that, 15
 * or 30, which turns the square into a circle.
 */
const PHOTO_SIZE = size.isSmall ? 30 : 60;

type Props = Pick<ActivityRecord, 'trainerId' | 'trainerPhoto' | 'trainerName'>;

export const ActivityCardTrainerInfo = ({ trainerId, trainerPhoto, trainerName }: Props) => (
  <View style={styles.row}>
    <Avatar avatar={trainerPhoto} avatarImageStyle={styles.photo} />
    <View style={styles.texts}>
      <Text style={cardText.label}>
        {t(isPartnerExpert(trainerId) ? 'Activity.TRAINER_INSURANCE' : 'Activity.TRAINER')}:
      </Text>
      <Text numberOfLines={3} style={cardText.value}>
        {trainerName}
      </Text>
    </View>
  </View>
);

const styles = StyleSheet.create({
  row: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: space.small },
  photo: { width: PHOTO_SIZE, height: PHOTO_SIZE, borderRadius: PHOTO_SIZE / 2 },
  texts: { flex: 1 },
});
