import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { SyncSafeAreaView } from '@/components/layout/SyncSafeAreaView';
import { upperFirstLetter } from '@/core/format';
import { colors, font } from '@/core/theme';
import { BackControl } from './BackControl';
import { FocusAwareStatusBar } from './FocusAwareStatusBar';
import { HeaderSearchBar } from './HeaderSearchBar';

type Props = {
  /** The hosting screen's; needed unless `onClose` is given. */
  navigation?: { isFocused: () => boolean; goBack: () => void };
  title?: string;
  backArrow?: boolean;
  backText?: string;
  onClose?: () => void;
  onSearch?: (text: string) => void;
  onClean?: () => void;
  onFocus?: () => void;
};

export const SearchHeader = ({
  navigation,
  title,
  backArrow = false,
  backText,
  onClose,
  onSearch,
  onClean,
  onFocus,
}: Props) => {
  const [text, setText] = useState('');
  // Not every keyboard begins a text with a capital. The field keeps its own: Android's would double letters otherwise.
  const search = (typed: string) => onSearch?.(upperFirstLetter(typed));
  const change = (typed: string) => {
    search(typed);
    setText(typed);
  };
  const clear = () => {
    onClean?.();
    setText('');
  };
  const goBack = () => {
    if (navigation?.isFocused()) navigation.goBack();
  };
  return (
    <SyncSafeAreaView edges={['top', 'left', 'right']} style={styles.header}>
      <FocusAwareStatusBar barStyle="light-content" />
      <View style={styles.top}>
        {(backArrow || backText) && <BackControl arrow={backArrow} text={backText} onPress={onClose ?? goBack} />}
        <Text accessibilityRole="header" style={styles.title}>
          {title}
        </Text>
      </View>
      <HeaderSearchBar
        value={text}
        onChangeText={change}
        onFocus={onFocus}
        onSearch={() => search(text)}
        onClear={clear}
      />
    </SyncSafeAreaView>
  );
};

const styles = StyleSheet.create({
  header: { paddingHorizontal: 16, paddingBottom: 10, backgroundColor: colors.deepGreen },
  top: { minHeight: 40, flexDirection: 'row', alignItems: 'center', gap: 12 },
  title: { flex: 1, fontFamily: font.BOLD, fontSize: font.large, color: colors.white },
});
