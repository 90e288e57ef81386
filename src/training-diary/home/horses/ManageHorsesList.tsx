import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { Touchable } from '@/components/buttons';
import { radius, space, TOUCH_SIZE, text } from '@/components/design';
import { ColorfulSvg } from '@/components/icons';
import { SyncSafeAreaView } from '@/components/layout';
import type { Horse } from '@/core/api';
import { t } from '@/core/i18n';
import { colors } from '@/core/theme';
import { trackDiaryEvent } from '@/core/usageEvents';
import { useAppDispatch } from '@/state/hooks';
import { setSelectedHorses } from '@/state/training-diary';
import { AddHorsePicture } from '../../sheets/AddHorsePicture';
import { HorsePortrait } from './HorsePortrait';
import { dropShadow } from './sheetLook';

export type ManageHorsesListProps = {
  horses: Horse[];
  selectedHorsesIds: string[];
  /** Takes one horse into the selection or out of it. */
  onSelectHorses(horse: Horse): void;
  onViewHorsePress(horse: Horse): void;
  onCreateHorsePress?: () => void;
};

export const ManageHorsesList = (props: ManageHorsesListProps) => {
  const { horses, selectedHorsesIds, onSelectHorses, onViewHorsePress, onCreateHorsePress } = props;
  const hasCheckBoxes = horses.length > 1;
  return (
    <ScrollView>
      <SyncSafeAreaView edges={['left', 'right']} style={styles.list}>
        {horses.length > 2 && <SelectAll horses={horses} checked={selectedHorsesIds.length === horses.length} />}
        {horses.map((horse) => (
          <ListItem
            key={horse.id}
            horse={horse}
            isSelected={selectedHorsesIds.includes(horse.id)}
            onSelectHorse={hasCheckBoxes ? onSelectHorses : undefined}
            onViewHorsePress={onViewHorsePress}
          />
        ))}
        <View style={[styles.row, hasCheckBoxes && styles.besideCheckBoxes]}>
          <AddHorseButton onCreateHorse={onCreateHorsePress} />
        </View>
      </SyncSafeAreaView>
    </ScrollView>
  );
};

const SelectAll = ({ horses, checked }: { horses: Horse[]; checked: boolean }) => {
  const dispatch = useAppDispatch();
  const toggle = () => dispatch(setSelectedHorses(checked ? [] : horses.map(({ id }) => id)));
  return (
    <HorseCheckBox label={t('TrainingDiary.SELECT_ALL')} checked={checked} onPress={toggle}>
      <Text style={styles.selectAll}>{t('TrainingDiary.SELECT_ALL')}</Text>
    </HorseCheckBox>
  );
};

const sharingOf = ({ sharedBy, sharedWith }: Horse) => {
  if (sharedBy) return t('TrainingDiary.SHARED_BY_TEMPLATE', { userName: sharedBy });
  if (!sharedWith) return undefined;
  const userName = sharedWith === 'others' ? t('TrainingDiary.OTHERS_LABEL') : sharedWith;
  return t('TrainingDiary.SHARED_WITH_TEMPLATE', { userName });
};

type ListItemProps = {
  horse: Horse;
  isSelected: boolean;
  onSelectHorse?: (horse: Horse) => void;
  onViewHorsePress(horse: Horse): void;
};

const ListItem = ({ horse, isSelected, onSelectHorse, onViewHorsePress }: ListItemProps) => {
  const sharing = sharingOf(horse);
  const view = () => {
    trackDiaryEvent('d_manage_horses_view_horse_click');
    onViewHorsePress(horse);
  };
  return (
    <View style={styles.row}>
      {onSelectHorse && <HorseCheckBox label={horse.name} checked={isSelected} onPress={() => onSelectHorse(horse)} />}
      <Touchable onPress={view} style={styles.card}>
        <HorsePortrait
          horse={horse}
          size={PICTURE}
          borderWidth={3}
          borderColor={isSelected ? colors.tovanikGreen : colors.white}
        />
        <View style={styles.texts}>
          <Text numberOfLines={1} style={[text.subtitle, styles.line]}>
            {horse.name}
          </Text>
          {sharing && (
            <Text numberOfLines={1} style={[text.label, styles.line]}>
              {sharing}
            </Text>
          )}
        </View>
        <ColorfulSvg.ArrowTip.Right style={styles.arrow} />
      </Touchable>
    </View>
  );
};

type CheckBoxProps = { label: string; checked: boolean; onPress(): void; children?: ReactNode };

const HorseCheckBox = ({ label, checked, onPress, children }: CheckBoxProps) => (
  <Touchable
    accessibilityRole="checkbox"
    aria-label={label}
    aria-checked={checked}
    onPress={onPress}
    style={styles.checkBox}
  >
    <View style={[styles.circle, checked && styles.checkedCircle]}>
      {checked && <ColorfulSvg.Checkmark style={styles.tick} />}
    </View>
    {children}
  </Touchable>
);

const AddHorseButton = ({ onCreateHorse }: { onCreateHorse?: () => void }) => (
  <Touchable onPress={onCreateHorse} disabled={!onCreateHorse} style={[styles.card, !onCreateHorse && styles.disabled]}>
    <AddHorsePicture size={PICTURE} />
    <Text style={[text.subtitle, styles.texts]}>{t('TrainingDiary.ADD_HORSE')}</Text>
    <ColorfulSvg.Add style={styles.plus} />
  </Touchable>
);

const PICTURE = 65;
const CHECK_BOX_AREA = 50;
const CIRCLE = 30;

// The three signs leave an edge of their field empty, so they are larger than they look.
const styles = StyleSheet.create({
  list: { gap: 10, paddingHorizontal: 18, paddingTop: space.xSmall, paddingBottom: space.large },
  row: { flexDirection: 'row' },
  besideCheckBoxes: { marginLeft: CHECK_BOX_AREA },
  checkBox: { minHeight: TOUCH_SIZE, flexDirection: 'row', alignItems: 'center' },
  circle: {
    width: CIRCLE,
    height: CIRCLE,
    marginRight: CHECK_BOX_AREA - CIRCLE,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderColor: colors.lightgray,
    borderRadius: radius.pill,
  },
  checkedCircle: { borderColor: colors.tovanikGreen, backgroundColor: colors.tovanikGreen },
  tick: { width: 20, height: 20, color: colors.white },
  selectAll: { ...text.label, color: colors.richBlack },
  card: {
    ...dropShadow,
    flex: 1,
    minHeight: 71,
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: 6,
    paddingLeft: 8,
    paddingRight: 10,
    borderRadius: 20,
    backgroundColor: colors.white,
  },
  disabled: { opacity: 0.5 },
  texts: { flex: 1, marginLeft: 12 },
  line: { maxWidth: 180 },
  arrow: { width: 32, height: 32, color: colors.tovanikGreen },
  plus: { width: 26, height: 26, marginRight: 4, color: colors.tovanikGreen },
});
