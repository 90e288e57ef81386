import { memo, useEffect, useRef } from 'react';
import { Pressable, StyleSheet, type TextInput, View } from 'react-native';
import { space } from '@/components/design';
import { Input, ValidationError } from '@/components/inputs';
import { type TextKey, t } from '@/core/i18n';
import { isAndroid } from '@/core/settings';
import { colors, font } from '@/core/theme';
import { HorseBelonging, type HorseBelongingComment, horseBelongingAnswers } from '../HorseBelonging';
import { BaseQuestionSlide } from './BaseQuestionSlide';
import { FilledRadioButton, MARK_WIDTH } from './FilledRadioButton';

type Props = {
  horseBelonging: HorseBelonging | null;
  otherTypeComment: string | null;
  dontRideHorsesTypeComment: string | null;
  belongingOptionError?: TextKey;
  otherTypeCommentError?: TextKey;
  dontRideHorsesTypeCommentError?: TextKey;
  onChangeHorseBelonging: (value: HorseBelonging) => void;
  onChangeHorseBelongingComment: (field: HorseBelongingComment, comment: string) => void;
  onNext: () => void;
};

export const HorseBelongingSlide = memo(function HorseBelongingSlide(props: Props) {
  const { horseBelonging, onChangeHorseBelonging, onChangeHorseBelongingComment, onNext } = props;
  const comments = {
    horseBelongingOtherTypeComment: props.otherTypeComment,
    horseBelongingDontRideHorsesTypeComment: props.dontRideHorsesTypeComment,
  };
  const errors: Partial<Record<HorseBelonging, TextKey>> = {
    [HorseBelonging.OTHER]: props.otherTypeCommentError,
    [HorseBelonging.I_DO_NOT_RIDE_HORSES]: props.dontRideHorsesTypeCommentError ?? props.belongingOptionError,
  };
  return (
    <BaseQuestionSlide>
      <BaseQuestionSlide.QuestionText>
        {t('TrainingDiary.ONBOARDING.HORSE_BELONGING.QUESTION')}
      </BaseQuestionSlide.QuestionText>
      <View accessibilityRole="radiogroup" style={styles.answers}>
        {horseBelongingAnswers.map(({ value, label, comment }) => (
          <AnswerRow
            key={value}
            label={t(label)}
            selected={value === horseBelonging}
            onSelected={() => onChangeHorseBelonging(value)}
            error={errors[value]}
            comment={
              comment && { text: comments[comment], onChange: (text) => onChangeHorseBelongingComment(comment, text) }
            }
            onNext={onNext}
          />
        ))}
      </View>
    </BaseQuestionSlide>
  );
});

type RowProps = {
  label: string;
  selected: boolean;
  onSelected: () => void;
  error?: TextKey;
  comment?: { text: string | null; onChange: (text: string) => void };
  onNext: () => void;
};

/** Milliseconds, enough for a slow phone's next frame. */
const ANDROID_DELAY = 50;

const AnswerRow = ({ label, selected, onSelected, error, comment, onNext }: RowProps) => {
  const input = useRef<TextInput>(null);
  const isFocusDue = useRef(false);
  const select = () => {
    onSelected();
    if (selected) input.current?.focus();
    else isFocusDue.current = true;
  };
  // The field can't take the focus before the answer has made it editable, of which Android hears a frame later.
  useEffect(() => {
    if (!selected || !isFocusDue.current) return undefined;
    isFocusDue.current = false;
    const focus = () => input.current?.focus();
    if (!isAndroid) return focus();
    const timer = setTimeout(focus, ANDROID_DELAY);
    return () => clearTimeout(timer);
  }, [selected]);
  return (
    <View>
      <View style={styles.row}>
        <FilledRadioButton labelText={label} selected={selected} onSelected={select} style={styles.radio} />
        {comment && (
          <View style={styles.comment}>
            <Input
              ref={input}
              accessibilityLabel={label}
              value={comment.text ?? ''}
              onChange={comment.onChange}
              editable={selected}
              returnKeyType="done"
              onSubmitEditing={onNext}
              style={styles.input}
            />
            {!selected && <Pressable aria-hidden focusable={false} onPress={select} style={StyleSheet.absoluteFill} />}
          </View>
        )}
      </View>
      {error && <ValidationError text={t(error)} style={styles.error} />}
    </View>
  );
};

const styles = StyleSheet.create({
  answers: { alignSelf: 'stretch', flexGrow: 1, justifyContent: 'space-evenly', paddingHorizontal: space.xxLarge },
  // A comment that finds no room beside its label stands below it.
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    columnGap: space.small,
    paddingLeft: MARK_WIDTH,
  },
  radio: { flexShrink: 1, marginLeft: -MARK_WIDTH },
  comment: { flexGrow: 1, flexBasis: 130 },
  input: {
    height: 30,
    borderBottomColor: colors.softGreen,
    fontFamily: font.REGULAR,
  },
  error: { marginLeft: MARK_WIDTH },
});
