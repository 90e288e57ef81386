import { type Ref, useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, Text, type TextInput } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { space, TOUCH_SIZE, text } from '@/components/design';
import { Card } from '@/components/layout/Card';
import type { Competence } from '@/core/api';
import { colors } from '@/core/theme';
import { FocusArea } from '@/platform/focus-area';
import { suggest } from './competenceList';
import { FieldError } from './FieldError';
import { Input } from './Input';

type Props = {
  ref: Ref<TextInput>;
  competences: readonly Competence[];
  placeholder: string;
  title?: string;
  error?: string;
  onChoose: (competence: Competence) => void;
  onLeave: () => void;
  /** The suggestions stand below the field now. */
  onOpen?: () => void;
};

/** Suggests what begins with the typed text. */
export const CompetenceField = ({ ref, competences, placeholder, title, error, onChoose, onLeave, onOpen }: Props) => {
  const [typed, setTyped] = useState('');
  const [suggestions, setSuggestions] = useState<readonly Competence[]>([]);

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
    onLeave();
    setSuggestions([]);
  };
  const choose = (competence: Competence) => {
    setTyped('');
    setSuggestions([]);
    onChoose(competence);
  };

  return (
    <FocusArea onLeave={leave}>
      <Card title={title}>
        <Input
          ref={ref}
          value={typed}
          placeholder={placeholder}
          autoCorrect={false}
          autoCapitalize="sentences"
          onFocus={() => change('')}
          onChange={change}
          style={[styles.field, error !== undefined && styles.invalid]}
        />
        <FieldError error={error} style={styles.error} />
        {suggestions.map((competence) => (
          <Touchable key={competence.id} onPress={() => choose(competence)} style={styles.suggestion}>
            <Text style={text.body}>{competence.name}</Text>
          </Touchable>
        ))}
      </Card>
    </FocusArea>
  );
};

const styles = StyleSheet.create({
  field: { height: 52 },
  invalid: { borderBottomColor: colors.red },
  error: { fontSize: 12, marginBottom: space.small },
  suggestion: {
    minHeight: TOUCH_SIZE,
    justifyContent: 'center',
    paddingVertical: space.small,
    borderTopWidth: 1,
    borderTopColor: colors.mintGreen,
  },
});
