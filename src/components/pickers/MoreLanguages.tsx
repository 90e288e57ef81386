import { useState } from 'react';
import { type StyleProp, StyleSheet, Text, type ViewStyle } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { t } from '@/core/i18n';
import { colors, font } from '@/core/theme';
import { LanguagesDialog } from './LanguagesDialog';
import type { TrainerLanguage } from './trainerLanguages';

type Props = {
  languages: readonly TrainerLanguage[];
  /** How many of them stand beside the marker already. */
  shown: number;
  style?: StyleProp<ViewStyle>;
};

/** "+3", which opens the whole list. */
export const MoreLanguages = ({ languages, shown, style }: Props) => {
  const [isOpen, setOpen] = useState(false);
  if (languages.length <= shown) return null;
  return (
    <>
      <Touchable
        hitSlop={14}
        accessibilityLabel={t('Profile.AVAILABLE_LANGUAGES')}
        onPress={() => setOpen(true)}
        style={style}
      >
        <Text style={styles.text}>+{languages.length - shown}</Text>
      </Touchable>
      {isOpen && <LanguagesDialog languages={languages} onClose={() => setOpen(false)} />}
    </>
  );
};

const styles = StyleSheet.create({
  text: { fontFamily: font.BOLD, fontSize: font.small, color: colors.greenishTeal },
});
