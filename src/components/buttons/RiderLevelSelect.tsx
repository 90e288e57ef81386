import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { t } from '@/core/i18n';
import { ChoiceList } from './ChoiceList';
import { questionLook } from './questionLook';

const LEVELS = ['beginner', 'intermediate', 'advanced', 'professional'] as const;

export type RiderLevel = (typeof LEVELS)[number];

type Props = {
  preselectedLevel?: string | null;
  /** Told the level right after the question is shown too; null stands for none. */
  onSelectedLevelChange: (level: RiderLevel | null) => void;
};

export const RiderLevelSelect = ({ preselectedLevel, onSelectedLevelChange }: Props) => {
  const [levels] = useState(() => LEVELS.map((id) => ({ id, name: t(`OnboardingQuestionary.LEVELS.${id}`) })));
  return (
    <View>
      <Text style={[questionLook.question, styles.question]}>{t('OnboardingQuestionary.WHAT_YOUR_LEVEL_LABEL')}</Text>
      <ChoiceList
        data={levels}
        preselectedItems={levels.filter(({ id }) => id === preselectedLevel)}
        onSelectionChange={([level]) => onSelectedLevelChange(level?.id ?? null)}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  question: { marginBottom: 24 },
});
