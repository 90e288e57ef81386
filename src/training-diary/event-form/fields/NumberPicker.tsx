import { View } from 'react-native';
import { LabelText } from '@/components/inputs';
import { Picker } from '@/components/pickers';
import { fieldLook } from '../fieldLook';

/** Its id is the number as text: a picker takes the id 0 for no choice. */
type NumberChoice = { id: string; name: string };

export const numberChoices = (numbers: number[], nameOf: (value: number) => string): NumberChoice[] =>
  numbers.map((value) => ({ id: String(value), name: nameOf(value) }));

type Props = {
  label: string;
  choices: readonly NumberChoice[];
  value: number | null;
  onChoose: (value: number) => void;
  /** Gives the field a delete control. */
  onDelete?: () => void;
  onShow?: () => void;
};

export const NumberPicker = ({ label, choices, value, onChoose, onDelete, onShow }: Props) => (
  <View>
    <LabelText text={label} />
    <Picker
      items={choices}
      value={choices.find(({ id }) => id === String(value))}
      onValueChange={(choice) => (choice ? onChoose(Number(choice.id)) : onDelete?.())}
      onShow={onShow}
      canDelete={onDelete !== undefined}
      accessibilityLabel={label}
      style={fieldLook.line}
      textStyle={fieldLook.value}
    />
  </View>
);
