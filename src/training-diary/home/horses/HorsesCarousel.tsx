import { memo } from 'react';
import { FlatList, StyleSheet, Text, View } from 'react-native';
import { Touchable } from '@/components/buttons';
import { radius, space, text } from '@/components/design';
import { useImmediateFeedbackState } from '@/components/hooks';
import { ColorfulSvg } from '@/components/icons';
import type { Horse } from '@/core/api';
import { t } from '@/core/i18n';
import { colors, font } from '@/core/theme';
import { trackDiaryEvent } from '@/core/usageEvents';
import { SharedHorseMark } from '../../sheets/SharedHorseMark';
import { HorsePortrait } from './HorsePortrait';
import { ManageHorsesSheet, type ManageHorsesSheetProps } from './ManageHorsesSheet';

type Props = Omit<ManageHorsesSheetProps, 'onSelectHorses' | 'onHide'> & {
  onSelectedHorsesIdsChange(ids: string[]): void;
  onManageHorsesPress(): void;
  onHideManageHorses(): void;
  showManageHorsesSheet: boolean;
};

export const HorsesCarousel = memo(function HorsesCarousel({
  selectedHorsesIds,
  onSelectedHorsesIdsChange,
  onManageHorsesPress,
  onHideManageHorses,
  showManageHorsesSheet,
  ...sheet
}: Props) {
  const [selected, select] = useImmediateFeedbackState(selectedHorsesIds, onSelectedHorsesIdsChange);

  const press = (horse: Horse) => {
    if (selected.length === 1 && selected.includes(horse.id)) {
      trackDiaryEvent('d_horse_home_open_horse_click');
      sheet.onViewHorsePress(horse);
    } else {
      trackDiaryEvent('d_horse_home_select_horse_click');
      select([horse.id]);
    }
  };

  const toggle = ({ id }: Horse, usageEventOf: (action: 'select' | 'deselect') => string) => {
    const isSelected = selected.includes(id);
    trackDiaryEvent(usageEventOf(isSelected ? 'deselect' : 'select'));
    select(isSelected ? selected.filter((other) => other !== id) : [...selected, id]);
  };

  return (
    <View style={styles.row}>
      <ManageHorsesButton onPress={onManageHorsesPress} />
      <FlatList
        horizontal
        data={sheet.horses}
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.horses}
        renderItem={({ item: horse }) => (
          <HorseButton
            horse={horse}
            isSelected={selected.includes(horse.id)}
            onPress={() => press(horse)}
            onLongPress={() => toggle(horse, (action) => `d_horse_home_horse_long_press_${action}`)}
          />
        )}
      />
      {showManageHorsesSheet && (
        <ManageHorsesSheet
          {...sheet}
          selectedHorsesIds={selected}
          onSelectHorses={(horse) => toggle(horse, (action) => `d_manage_horses_${action}_horse_click`)}
          onHide={onHideManageHorses}
        />
      )}
    </View>
  );
});

const ManageHorsesButton = ({ onPress }: { onPress(): void }) => (
  <Touchable onPress={onPress} style={styles.entry}>
    <View style={styles.manage}>
      <ColorfulSvg.PencilFilled style={styles.pencil} />
    </View>
    <Text style={styles.name}>{t('TrainingDiary.MANAGE_HORSES')}</Text>
  </Touchable>
);

type HorseButtonProps = { horse: Horse; isSelected: boolean; onPress(): void; onLongPress(): void };

const HorseButton = ({ horse, isSelected, ...presses }: HorseButtonProps) => (
  <Touchable {...presses} accessibilityRole="checkbox" aria-checked={isSelected} style={styles.entry}>
    <View>
      <HorsePortrait
        horse={horse}
        size={PICTURE}
        borderWidth={5}
        borderColor={isSelected ? colors.tovanikGreen : colors.deepGreen}
      />
      <SharedHorseMark horse={horse} />
    </View>
    <Text numberOfLines={1} style={[styles.name, !isSelected && styles.unselectedName]}>
      {horse.name}
    </Text>
  </Touchable>
);

const PICTURE = 77;
const MANAGE_CIRCLE = 68;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: 8, paddingLeft: 16, paddingVertical: 12 },
  horses: { gap: 15, paddingRight: space.large },
  entry: { width: PICTURE, alignItems: 'center', gap: space.xSmall },
  manage: {
    width: MANAGE_CIRCLE,
    height: MANAGE_CIRCLE,
    marginVertical: (PICTURE - MANAGE_CIRCLE) / 2,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.pill,
    backgroundColor: colors.complementary[3],
  },
  pencil: { width: 21, height: 21, color: colors.white },
  name: {
    ...text.label,
    maxWidth: '100%',
    fontFamily: font.BOLD,
    color: colors.white,
    textAlign: 'center',
    userSelect: 'none',
  },
  unselectedName: { opacity: 0.55 },
});
