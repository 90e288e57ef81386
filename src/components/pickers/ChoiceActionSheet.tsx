import { ActionSheet } from '@/components/dialogs/ActionSheet';

type Props<Value extends string | number> = {
  title: string;
  value?: Value | null;
  choices: readonly { value: Value; text: string }[];
  /** Null when the sheet is closed without a choice. */
  onResolve: (value: Value | null) => void;
};

/** One value out of a few, the present one ticked. */
export const ChoiceActionSheet = <Value extends string | number>({
  title,
  value,
  choices,
  onResolve,
}: Props<Value>) => (
  <ActionSheet title={title} onCancel={() => onResolve(null)}>
    {choices.map((choice) => (
      <ActionSheet.CheckmarkItem
        key={choice.value}
        text={choice.text}
        checked={choice.value === value}
        onPress={() => onResolve(choice.value)}
      />
    ))}
  </ActionSheet>
);
