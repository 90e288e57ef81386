import { useMemo } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { t } from '@/core/i18n';
import { ChoiceList } from './ChoiceList';
import { questionLook } from './questionLook';

type Interest = { id: number; displayName: string };
type ChosenInterests = readonly Pick<Interest, 'id'>[];

type Props = {
  interests: readonly Interest[];
  preselectedInterests?: ChosenInterests;
  onSelectedInterestsChange?: (selection: ChosenInterests) => void;
};

export const InterestsSelect = ({ interests, preselectedInterests, onSelectedInterestsChange }: Props) => {
  const choices = useMemo(() => interests.map(({ id, displayName }) => ({ id, name: displayName })), [interests]);
  return (
    <View>
      <View style={styles.question}>
        <Text style={questionLook.question}>{t('OnboardingQuestionary.WHAT_ARE_YOU_INTERESTED_LABEL')}</Text>
        <Text style={questionLook.hint}>{t('OnboardingQuestionary.ADD_EDIT_TOPICS_LABEL')}</Text>
        <Text style={questionLook.question}>{t('OnboardingQuestionary.CHOOSE_THREE_OR_MORE_LABEL')}</Text>
      </View>
      <ChoiceList<(typeof choices)[number]>
        data={choices}
        multiselect
        preselectedItems={preselectedInterests}
        onSelectionChange={onSelectedInterestsChange}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  question: { gap: 12, marginBottom: 24 },
});
