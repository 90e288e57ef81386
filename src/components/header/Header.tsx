import { Children, type ReactNode } from 'react';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { t } from '@/core/i18n/first';
import { BackControl } from './BackControl';
import { HeaderFrame } from './HeaderFrame';
import { HeaderTextButton } from './HeaderTextButton';
import { StatusBarPriority, useShouldDrawStatusBar } from './ShouldDrawStatusBarProvider';

type Props = {
  title?: string;
  backArrow?: boolean;
  backText?: string;
  /** Replaces going back. */
  onClose?: () => void;
  onSave?: () => void;
  /** The text button reads "Send". */
  onSend?: boolean;
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
  /** A `color` in it colours the arrow. */
  backArrowStyle?: StyleProp<TextStyle>;
  isDarkStatusBar?: boolean;
};

export const Header = ({
  title,
  backArrow = false,
  backText,
  onClose,
  onSave,
  onSend = false,
  children,
  style,
  backArrowStyle,
  isDarkStatusBar = false,
}: Props) => {
  const ownsStatusBar = useShouldDrawStatusBar(StatusBarPriority.REGULAR_HEADER);
  const hasTextControl = Boolean(backText || onSave) || Children.count(children) > 0;
  return (
    <HeaderFrame
      look="green"
      title={title}
      ownsStatusBar={ownsStatusBar}
      isDarkStatusBar={isDarkStatusBar}
      widestControl={hasTextControl ? 'text' : 'icon'}
      style={style}
      back={
        (backArrow || backText) && (
          <BackControl arrow={backArrow} text={backText} onPress={onClose} arrowStyle={backArrowStyle} />
        )
      }
    >
      {onSave && <HeaderTextButton text={t(onSend ? 'General.SEND' : 'General.SAVE')} onPress={onSave} />}
      {children}
    </HeaderFrame>
  );
};
