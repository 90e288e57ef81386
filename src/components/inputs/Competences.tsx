import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, Text, type TextInput } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { space, TOUCH_SIZE, text } from '@/components/design';
import { Card } from '@/components/layout/Card';
import { ListPlaceholder } from '@/components/screen-states/ListPlaceholder';
import type { Competence } from '@/core/api';
import { t } from '@/core/i18n';
import { styles as theme } from '@/core/theme';
import { attribution } from '@/platform/attribution';
import { FocusArea } from '@/platform/focus-area';
import { keyboard } from '@/platform/keyboard';
import { ChosenCompetence } from './ChosenCompetence';
import { suggest, withCompetence, withoutCompetence } from './competenceList';
import { Input } from './Input';
import { ValidationError } from './ValidationError';

const { colors } = theme;

const FIELD = 'competences';

export type CompetencesProps = {
  values: { competences: Competence[] };
  touched: { competences?: unknown };
  /** The key of the message. */
  errors: { competences?: unknown };
  setFieldValue(name: string, value: Competence[]): unknown;
  setFieldTouched(name: string): unknown;
  /** All there are to choose from. */
  competences: readonly Competence[];
  title?: string;
  subTitle?: string;
  required?: boolean;
  /** The suggestions stand below the field now. */
  onOpen?: () => void;
};

export const Competences = ({
  values,
  touched,
  errors,
  setFieldValue,
  setFieldTouched,
  competences,
  title,
  subTitle,
  required = false,
  onOpen,
}: CompetencesProps) => {
  const field = useRef<TextInput>(null);
  const [typed, setTyped] = useState('');
  const [suggestions, setSuggestions] = useState<readonly Competence[]>([]);
  const chosen = values.competences;
  const error = touched.competences && typeof errors.competences === 'string' ? errors.competences : undefined;
  const placeholder = t('Registration.ADD_A_SKILL');

  const isOpen = suggestions.length > 0;
  const reportOpening = useEffectEvent(() => onOpen?.());
  useEffect(() => {
    if (isOpen) reportOpening();
  }, [isOpen]);

  const change = (next: string) => {
    setTyped(next);
    setSuggestions(suggest(competences, next));
  };
  const leave = () => {
    setFieldTouched(FIELD);
    setSuggestions([]);
  };
  const choose = (competence: Competence) => {
    attribution.logEvent('Added skill');
    change('');
    setSuggestions([]);
    // First, as it marks the field touched: the form has to look at the new list last.
    keyboard.dismiss();
    setFieldValue(FIELD, withCompetence(chosen, competence));
  };

  return (
    <>
      <FocusArea onLeave={leave}>
        <Card title={title}>
          <Input
            ref={field}
            value={typed}
            placeholder={required ? `${placeholder}*` : placeholder}
            autoCorrect={false}
            autoCapitalize="sentences"
            onFocus={() => change('')}
            onChange={change}
            style={[styles.field, error !== undefined && styles.invalid]}
          />
          {error !== undefined && <ValidationError text={t(error, { defaultValue: error })} style={styles.error} />}
          {suggestions.map((competence) => (
            <Touchable key={competence.id} onPress={() => choose(competence)} style={styles.suggestion}>
              <Text style={text.body}>{competence.name}</Text>
            </Touchable>
          ))}
        </Card>
      </FocusArea>
      {subTitle ? (
        <Text accessibilityRole="header" style={styles.subTitle}>
          {subTitle}
        </Text>
      ) : null}
      <Card style={styles.chosen}>
        {chosen.map(({ id, name }) => (
          <ChosenCompetence
            key={id}
            name={name}
            onDelete={() => setFieldValue(FIELD, withoutCompetence(chosen, name))}
          />
        ))}
        {chosen.length === 0 && <ListPlaceholder text={placeholder} onPress={() => field.current?.focus()} />}
      </Card>
    </>
  );
};

const styles = StyleSheet.create({
  field: { height: 52 },
  invalid: { borderBottomColor: colors.red },
  error: { fontSize: 12, marginTop: space.xSmall, marginBottom: space.small },
  suggestion: {
    minHeight: TOUCH_SIZE,
    justifyContent: 'center',
    paddingVertical: space.small,
    borderTopWidth: 1,
    borderTopColor: colors.mintGreen,
  },
  subTitle: { ...text.subtitle, marginTop: space.xLarge, marginBottom: space.small, paddingHorizontal: '5%' },
  chosen: { paddingVertical: space.medium },
});
