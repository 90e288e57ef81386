import { mdiAccount, mdiAccountGroup, mdiLock, mdiMapMarker, mdiMoviePlay, mdiSwapHorizontal, mdiVideo } from '@mdi/js';
import { StyleSheet, Text, View } from 'react-native';
import { radius, shadow, space, text } from '@/components/design';
import { riddenHorse } from '@/components/icons/horsePaths';
import { Icon } from '@/components/icons/Icon';
import type { ParticipantType, SlotStatus } from '@/core/api';
import { BLOCKED_STATE, GROUP_TRAINING } from '@/core/calendarConstants';
import { t } from '@/core/i18n';
import { colors, font } from '@/core/theme';
import { SlotStatusBadge, slotStatusText } from './StatusBadge';

type Props = {
  /** The names of the training types; they choose the colour and the picture. */
  slotType?: string;
  riderName?: string;
  geo?: string;
  slotStatus?: SlotStatus;
  participantType?: ParticipantType;
  maxParticipant?: number;
  participants?: number;
  freeText?: string;
};

const looks = new Map([
  [t('Calendar.TRADITIONAL_TRAINING'), { color: colors.traditional_training as string, icon: riddenHorse }],
  [t('Calendar.DIGITAL_TRAINING'), { color: colors.digital_training, icon: mdiVideo }],
  [t('Calendar.FEEDBACK_TRAINING'), { color: colors.feedback_on_training, icon: mdiMoviePlay }],
]);
const MIXED_LOOK = { color: colors.dustyTeal, icon: mdiSwapHorizontal };

const peopleOf = ({ participantType, participants, maxParticipant, riderName }: Props) =>
  participantType === GROUP_TRAINING
    ? `${participants ?? 0}${maxParticipant ? `/${maxParticipant}` : ''} ${t('Calendar.MEMBERS_LABEL')}`
    : riderName;

/** All that the card shows, for a button that has more to say before it. */
export const spokenCard = (card: Props) =>
  [card.slotType, slotStatusText(card.slotStatus), peopleOf(card), card.geo, card.freeText].filter(Boolean).join(', ');

/** The body of a calendar entry's card. */
export const DayCardView = (card: Props) => {
  const { slotType = '', geo, slotStatus, participantType, freeText } = card;
  const { color, icon } = looks.get(slotType) ?? MIXED_LOOK;
  const isBlocked = slotStatus === BLOCKED_STATE;
  const isGroup = participantType === GROUP_TRAINING;
  const people = peopleOf(card);
  return (
    <View style={styles.card}>
      <View style={[styles.bar, { backgroundColor: color }, isBlocked && styles.faded]}>
        <Icon path={isBlocked ? mdiLock : icon} size={26} color={colors.white} />
      </View>
      <View style={styles.body}>
        <View style={styles.heading}>
          <Text numberOfLines={1} style={styles.type}>
            {slotType}
          </Text>
          <SlotStatusBadge status={slotStatus} />
        </View>
        {!!(people || geo) && (
          <View style={styles.facts}>
            {!!people && <Fact icon={isGroup ? mdiAccountGroup : mdiAccount} words={people} leavesRoom={!!geo} />}
            {!!geo && <Fact icon={mdiMapMarker} words={geo} />}
          </View>
        )}
        {!!freeText && (
          <Text numberOfLines={1} style={text.caption}>
            {freeText}
          </Text>
        )}
      </View>
    </View>
  );
};

const Fact = ({ icon, words, leavesRoom }: { icon: string; words: string; leavesRoom?: boolean }) => (
  <View style={[styles.fact, leavesRoom ? styles.firstFact : styles.lastFact]}>
    <Icon path={icon} size={16} color={colors.dustyTeal} style={styles.factIcon} />
    <Text numberOfLines={1} style={styles.factText}>
      {words}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    minHeight: 64,
    borderRadius: radius.small,
    backgroundColor: colors.white,
    ...shadow.card,
  },
  bar: {
    width: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderTopLeftRadius: radius.small,
    borderBottomLeftRadius: radius.small,
  },
  faded: { opacity: 0.4 },
  body: { flex: 1, justifyContent: 'center', gap: space.xSmall, padding: space.small, paddingLeft: space.medium },
  heading: { flexDirection: 'row', alignItems: 'center', gap: space.small },
  type: { ...text.caption, flex: 1, fontFamily: font.BOLD, color: colors.richBlack, textTransform: 'uppercase' },
  facts: { flexDirection: 'row', gap: space.medium },
  fact: { flexDirection: 'row', alignItems: 'center', gap: space.xSmall },
  firstFact: { maxWidth: '65%' },
  lastFact: { flex: 1 },
  factIcon: { flexShrink: 0 },
  factText: { ...text.label, flexShrink: 1 },
});
