import { Text, type TextProps } from 'react-native';
import { useAnnouncement } from '@/platform/announcement';

type Props = Omit<TextProps, 'children'> & { children?: string };

/** Says what is wrong, also to somebody who can't see it. */
export const AlertText = ({ children, ...rest }: Props) => {
  useAnnouncement(children);
  return (
    <Text accessibilityRole="alert" {...rest}>
      {children}
    </Text>
  );
};
