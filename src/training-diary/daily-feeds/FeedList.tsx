import { useRef } from 'react';
import { StyleSheet, type TextInput, View } from 'react-native';
import { space } from '@/components/design';
import { useTrackEvent } from '@/components/hooks';
import { ClearableTextInput, type ClearableTextInputProps, LabelText } from '@/components/inputs';
import { useFormPart } from '@/components/inputs/form';
import { Row } from '@/components/layout';
import { spokenField } from '@/components/spokenField';
import { t } from '@/core/i18n';
import { hasContent } from './dailyFeed';
import { changeLine, type FeedForm, type LineField, type LineGroup } from './feedForm';

const groups = {
  hayFeeds: { title: 'DailyFeed.HAY_LABEL', event: 'hay_feed' },
  hardFeeds: { title: 'DailyFeed.HARD_FEED_LABEL', event: 'hard_feed' },
  supplements: { title: 'DailyFeed.SUPPLEMENTS_LABEL', event: 'supplement' },
} as const;

type GroupProps = { form: FeedForm; group: LineGroup; isReadOnly: boolean };

export const FeedList = ({ form, group, isReadOnly }: GroupProps) => {
  // As one text, which stays the same while somebody types into a line.
  const keys = useFormPart(form, () => {
    const lines = form.getValues()[group];
    return (isReadOnly ? lines.filter(hasContent) : lines).map(({ key }) => key).join();
  });
  if (!keys) return null;
  return (
    <View style={styles.group}>
      <Row style={styles.line}>
        <LabelText text={t(groups[group].title)} style={styles.name} />
        <LabelText text={t('DailyFeed.AMOUNT_LABEL')} style={styles.amount} />
      </Row>
      {keys.split(',').map((key, index) => (
        <FeedListItem
          key={key}
          form={form}
          group={group}
          isReadOnly={isReadOnly}
          lineKey={Number(key)}
          isFirst={index === 0}
        />
      ))}
    </View>
  );
};

type LineProps = GroupProps & { lineKey: number };

const FeedListItem = ({ isFirst, ...line }: LineProps & { isFirst: boolean }) => {
  const amountInput = useRef<TextInput>(null);
  const title = t(groups[line.group].title);
  return (
    <Row style={styles.line}>
      <LineInput
        {...line}
        field="name"
        placeholder={t(isFirst ? 'DailyFeed.WHAT_DOES_HORSE_EAT_PLACEHOLDER' : 'DailyFeed.ANYTHING_ELSE_PLACEHOLDER')}
        accessibilityLabel={title}
        autoCapitalize="words"
        submitBehavior="submit"
        onSubmitEditing={() => amountInput.current?.focus()}
        style={styles.name}
      />
      <LineInput
        {...line}
        field="amount"
        ref={amountInput}
        placeholder={t('DailyFeed.AMOUNT_PLACEHOLDER')}
        accessibilityLabel={spokenField(t('DailyFeed.AMOUNT_LABEL'), title)}
        style={styles.amount}
      />
    </Row>
  );
};

type LineInputProps = LineProps & { field: LineField } & Omit<ClearableTextInputProps, 'onClear'>;

const LineInput = ({ form, group, lineKey, field, ...settings }: LineInputProps) => {
  const track = useTrackEvent();
  const value = useFormPart(form, () => form.getValues()[group].find(({ key }) => key === lineKey)?.[field]);
  const change = (next: string | null) =>
    form.change((values) => ({ ...values, [group]: changeLine(values[group], lineKey, field, next) }));
  return (
    <ClearableTextInput
      {...settings}
      value={value}
      returnKeyType="done"
      onFocus={() => track(`${groups[group].event}_${field}_select`)}
      onChange={change}
      onClear={() => change(null)}
    />
  );
};

const styles = StyleSheet.create({
  group: { gap: space.xSmall },
  line: { gap: 20 },
  name: { flex: 1, minWidth: 0 },
  amount: { width: 114 },
});
