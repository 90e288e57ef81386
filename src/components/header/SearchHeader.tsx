import { mdiClose, mdiMagnify } from '@mdi/js';
import { useState } from 'react';
import { StyleSheet, Text, TextInput, View } from 'react-native';
import { IconButton } from '@/components/buttons/IconButton';
import { SyncSafeAreaView } from '@/components/layout/SyncSafeAreaView';
import { upperFirstLetter } from '@/core/format';
import { t } from '@/core/i18n';
import { colors, font } from '@/core/theme';
import { BackControl } from './BackControl';
import { FocusAwareStatusBar } from './FocusAwareStatusBar';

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
  const change = (typed: string) => {
    // A hardware keyboard begins no text with a capital by itself.
    const next = upperFirstLetter(typed);
    onSearch?.(next);
    setText(next);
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
      <View style={styles.search}>
        <IconButton
          path={mdiMagnify}
          size={20}
          color={colors.white}
          accessibilityLabel={t('Trainers.SEARCH')}
          onPress={() => onSearch?.(text)}
        />
        <TextInput
          value={text}
          onChangeText={change}
          onFocus={onFocus}
          autoCapitalize="sentences"
          returnKeyType="search"
          selectionColor={colors.white}
          aria-label={t('Trainers.SEARCH')}
          style={styles.field}
        />
        <IconButton
          path={mdiClose}
          size={18}
          color={colors.white}
          accessibilityLabel={t('Marnfeld.RESULT.COMPARE.OVERLAY.CLEAR')}
          onPress={clear}
        />
      </View>
    </SyncSafeAreaView>
  );
};

const styles = StyleSheet.create({
  header: { paddingHorizontal: 16, paddingBottom: 10, backgroundColor: colors.deepGreen },
  top: { minHeight: 40, flexDirection: 'row', alignItems: 'center', gap: 12 },
  title: { flex: 1, fontFamily: font.BOLD, fontSize: font.large, color: colors.white },
  search: {
    height: 36,
    flexDirection: 'row',
    alignItems: 'center',
    marginTop: 10,
    borderRadius: 20,
    backgroundColor: colors.white20,
  },
  field: {
    flex: 1,
    minWidth: 0,
    alignSelf: 'stretch',
    padding: 0,
    outlineStyle: 'solid',
    outlineWidth: 0,
    fontFamily: font.REGULAR,
    fontSize: font.xNormal,
    color: colors.white,
  },
});
