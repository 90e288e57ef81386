import { StyleSheet, Text, View } from 'react-native';
import { Touchable } from '@/components/buttons';
import { space, text } from '@/components/design';
import { LabelText } from '@/components/inputs';
import { upperFirstLetter } from '@/core/format';
import { t } from '@/core/i18n';
import { colors } from '@/core/theme';
import { type HorseGenderEntry, horseGenders } from '../horseForm';

type Props = {
  genderKey: number;
  onChangeHorseGender: (gender: HorseGenderEntry) => void;
  isReadOnly: boolean;
};

export const HorseGenderSelect = ({ genderKey, onChangeHorseGender, isReadOnly }: Props) => (
  <View>
    <LabelText text={t('TrainingDiary.GENDER')} />
    <View accessibilityRole="radiogroup" accessibilityLabel={t('TrainingDiary.GENDER')} style={styles.row}>
      {horseGenders.map((gender) => {
        const isChosen = gender.key === genderKey;
        return (
          <Touchable
            key={gender.key}
            accessibilityRole="radio"
            aria-checked={isChosen}
            disabled={isReadOnly}
            hitSlop={5}
            onPress={() => onChangeHorseGender(gender)}
            style={[styles.chip, isChosen && styles.chosen]}
          >
            <Text style={[styles.label, isChosen && styles.chosenLabel]}>{upperFirstLetter(gender.value)}</Text>
          </Touchable>
        );
      })}
    </View>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: space.medium, marginTop: space.medium },
  chip: {
    flex: 1,
    height: 35,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: colors.silver,
    borderRadius: 7,
    backgroundColor: colors.white,
  },
  chosen: { borderWidth: 0, backgroundColor: colors.tovanikGreen },
  label: { ...text.body, color: colors.slateGray },
  chosenLabel: { color: colors.richBlack },
});
