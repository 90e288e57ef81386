import { memo, useRef } from 'react';
import { StyleSheet, type TextInput, View } from 'react-native';
import { space } from '@/components/design';
import { useTrackEvent } from '@/components/hooks';
import { ClearableTextInput, LabelText } from '@/components/inputs';
import { Row } from '@/components/layout';
import { spokenField } from '@/components/spokenField';
import { t } from '@/core/i18n';
import { hasContent } from './dailyFeed';
import type { FormLine, LineField, LineGroup } from './feedForm';

const groups = {
  hayFeeds: { title: 'DailyFeed.HAY_LABEL', event: 'hay_feed' },
  hardFeeds: { title: 'DailyFeed.HARD_FEED_LABEL', event: 'hard_feed' },
  supplements: { title: 'DailyFeed.SUPPLEMENTS_LABEL', event: 'supplement' },
} as const;

type GroupProps = {
  group: LineGroup;
  isReadOnly: boolean;
  onLineChange: (group: LineGroup, key: number, field: LineField, value: string | null) => void;
};

export const FeedList = memo(function FeedList({ lines, ...group }: GroupProps & { lines: FormLine[] }) {
  const shown = group.isReadOnly ? lines.filter(hasContent) : lines;
  if (shown.length === 0) return null;
  return (
    <View style={styles.group}>
      <Row style={styles.line}>
        <LabelText text={t(groups[group.group].title)} style={styles.name} />
        <LabelText text={t('DailyFeed.AMOUNT_LABEL')} style={styles.amount} />
      </Row>
      {shown.map((line, index) => (
        <FeedListItem key={line.key} {...group} line={line} isFirst={index === 0} />
      ))}
    </View>
  );
});

type ItemProps = GroupProps & { line: FormLine; isFirst: boolean };

const FeedListItem = memo(function FeedListItem({ group, line, isFirst, isReadOnly, onLineChange }: ItemProps) {
  const track = useTrackEvent();
  const amountInput = useRef<TextInput>(null);
  const { title, event } = groups[group];
  const input = (field: LineField) =>
    ({
      value: line[field],
      isReadOnly,
      returnKeyType: 'done',
      onFocus: () => track(`${event}_${field}_select`),
      onChange: (typed: string) => onLineChange(group, line.key, field, typed),
      onClear: () => onLineChange(group, line.key, field, null),
    }) as const;
  return (
    <Row style={styles.line}>
      <ClearableTextInput
        {...input('name')}
        placeholder={t(isFirst ? 'DailyFeed.WHAT_DOES_HORSE_EAT_PLACEHOLDER' : 'DailyFeed.ANYTHING_ELSE_PLACEHOLDER')}
        accessibilityLabel={t(title)}
        autoCapitalize="words"
        submitBehavior="submit"
        onSubmitEditing={() => amountInput.current?.focus()}
        style={styles.name}
      />
      <ClearableTextInput
        {...input('amount')}
        ref={amountInput}
        placeholder={t('DailyFeed.AMOUNT_PLACEHOLDER')}
        accessibilityLabel={spokenField(t('DailyFeed.AMOUNT_LABEL'), t(title))}
        style={styles.amount}
      />
    </Row>
  );
});

const styles = StyleSheet.create({
  group: { gap: space.xSmall },
  line: { gap: 20 },
  name: { flex: 1, minWidth: 0 },
  amount: { width: 114 },
});
