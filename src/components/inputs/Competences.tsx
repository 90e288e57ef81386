import { useRef } from 'react';
import { StyleSheet, Text, type TextInput } from 'react-native';
import { space, text } from '@/components/design';
import { useLeavingRows } from '@/components/hooks/useLeavingRows';
import { Card } from '@/components/layout/Card';
import { ListPlaceholder } from '@/components/screen-states/ListPlaceholder';
import type { Competence } from '@/core/api';
import { t } from '@/core/i18n';
import { attribution } from '@/platform/attribution';
import { keyboard } from '@/platform/keyboard';
import { ChosenCompetence } from './ChosenCompetence';
import { CompetenceField } from './CompetenceField';
import { withCompetence, withoutCompetence } from './competenceList';

type Props = {
  /** The chosen ones. */
  value: Competence[];
  /** The key of the message. */
  fault: string | undefined;
  onChange(chosen: Competence[]): void;
  onBlur(): void;
  /** All there are to choose from. */
  competences: readonly Competence[];
  title?: string;
  subTitle?: string;
  required?: boolean;
  /** The suggestions stand below the field now. */
  onOpen?: () => void;
};

export const Competences = ({
  value: chosen,
  fault,
  onChange,
  onBlur,
  competences,
  title,
  subTitle,
  required = false,
  onOpen,
}: Props) => {
  const field = useRef<TextInput>(null);
  useLeavingRows(chosen.length);
  const placeholder = t('Registration.ADD_A_SKILL');

  const choose = (competence: Competence) => {
    attribution.logEvent('Added skill');
    keyboard.dismiss();
    onChange(withCompetence(chosen, competence));
  };

  return (
    <>
      <CompetenceField
        ref={field}
        competences={competences}
        placeholder={required ? `${placeholder}*` : placeholder}
        title={title}
        error={fault && t(fault, { defaultValue: fault })}
        onChoose={choose}
        onLeave={onBlur}
        onOpen={onOpen}
      />
      {subTitle ? (
        <Text accessibilityRole="header" style={styles.subTitle}>
          {subTitle}
        </Text>
      ) : null}
      <Card style={styles.chosen}>
        {chosen.map(({ id, name }) => (
          <ChosenCompetence key={id} name={name} onDelete={() => onChange(withoutCompetence(chosen, name))} />
        ))}
        {chosen.length === 0 && <ListPlaceholder text={placeholder} onPress={() => field.current?.focus()} />}
      </Card>
    </>
  );
};

const styles = StyleSheet.create({
  subTitle: { ...text.subtitle, marginTop: space.xLarge, marginBottom: space.small, paddingHorizontal: '5%' },
  chosen: { paddingVertical: space.medium },
});
