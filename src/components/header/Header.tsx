import { Children, type ReactNode } from 'react';
import { type StyleProp, StyleSheet, Text, type TextStyle, type ViewStyle } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { t } from '@/core/i18n';
import { styles as theme } from '@/core/theme';
import { BackControl } from './BackControl';
import { HeaderFrame } from './HeaderFrame';
import { StatusBarPriority, useShouldDrawStatusBar } from './ShouldDrawStatusBarProvider';

const { colors, font } = theme;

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
      {onSave && (
        <Touchable onPress={onSave} hitSlop={12} style={styles.save}>
          <Text style={styles.saveText}>{t(onSend ? 'General.SEND' : 'General.SAVE')}</Text>
        </Touchable>
      )}
      {children}
    </HeaderFrame>
  );
};

const styles = StyleSheet.create({
  save: { minHeight: 40, justifyContent: 'center' },
  saveText: { fontFamily: font.BOLD, fontSize: font.normal, color: colors.white },
});
