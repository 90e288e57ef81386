import { StyleSheet, Text, View } from 'react-native';
import { Touchable } from '@/components/buttons';
import { ColorfulSvg } from '@/components/icons';
import { Field } from '@/components/inputs/form';
import { overallRatings } from '@/components/overallRatings';
import type { OverallRating } from '@/core/api';
import { t } from '@/core/i18n';
import { colors, font } from '@/core/theme';
import type { QuestionaryForm } from '../questionaryValues';
import { BaseQuestionSlide } from './BaseQuestionSlide';
import { slideLook } from './slideLook';

export const LastActivityRatingSlide = ({ form }: { form: QuestionaryForm }) => (
  <BaseQuestionSlide>
    <BaseQuestionSlide.Icon drawBottomLeftShine drawTopRightArrow>
      <ColorfulSvg.StarRounded fill="none" stroke={colors.tovanikGreen} strokeWidth={1.5} style={slideLook.picture} />
    </BaseQuestionSlide.Icon>
    <BaseQuestionSlide.QuestionText>
      {t('TrainingDiary.ONBOARDING.LAST_SESSION_FEEDBACK_QUESTION')}
    </BaseQuestionSlide.QuestionText>
    <Field form={form} name="lastActivityRating">
      {({ value, onChange }) => <OverallRatingSelect ratingValue={value} onSelectRatingValue={onChange} />}
    </Field>
  </BaseQuestionSlide>
);

type SelectProps = { ratingValue: OverallRating | null; onSelectRatingValue: (value: OverallRating) => void };

const OverallRatingSelect = ({ ratingValue, onSelectRatingValue }: SelectProps) => (
  <View accessibilityRole="radiogroup" style={styles.band}>
    {overallRatings.map(({ value, label, Face, ChosenFace }) => {
      const isChosen = value === ratingValue;
      const Shown = isChosen ? ChosenFace : Face;
      return (
        <Touchable
          key={value}
          accessibilityRole="radio"
          aria-checked={isChosen}
          onPress={() => onSelectRatingValue(value)}
          style={styles.rating}
        >
          <Shown style={styles.face} />
          <Text style={[styles.label, isChosen && styles.chosen]}>{t(label)}</Text>
        </Touchable>
      );
    })}
  </View>
);

const styles = StyleSheet.create({
  band: {
    width: '92%',
    maxWidth: 310,
    height: 90,
    flexDirection: 'row',
    borderRadius: 10,
    backgroundColor: colors.mintGreen,
  },
  rating: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 6 },
  face: { width: 36, height: 36, color: colors.tovanikGreen },
  label: { fontFamily: font.REGULAR, fontSize: font.small, lineHeight: 18, color: colors.richBlack },
  chosen: { fontFamily: font.BOLD, color: colors.tovanikGreen },
});
