import { memo } from 'react';
import { type StyleProp, Text, type TextProps, type TextStyle } from 'react-native';

type Props = Omit<TextProps, 'children'> & {
  /** One run may stand between the marks "<strong>" and "</strong>". */
  children: string;
  strongStyle?: StyleProp<TextStyle>;
};

const MARKS = /<\/?strong>/;

export const FormattedText = memo(function FormattedText({ children, strongStyle, ...rest }: Props) {
  const [before, strong, after] = children.split(MARKS);
  return (
    <Text {...rest}>
      {before}
      {!!strong && <Text style={strongStyle}>{strong}</Text>}
      {after}
    </Text>
  );
});
