import { StyleSheet, View } from 'react-native';
import { Btn } from '@/components/buttons/Btn';
import { BtnSecondary } from '@/components/buttons/BtnSecondary';
import { space } from '@/components/design';
import { type TextKey, t } from '@/core/i18n';

/** One without `onPress` is left out. */
export type CardButton = { text: TextKey; isPrimary?: boolean; onPress?: () => void };

export const CardButtons = ({ buttons, isStacked = false }: { buttons: CardButton[]; isStacked?: boolean }) => {
  const shown = buttons.filter(({ onPress }) => onPress);
  if (shown.length === 0) return null;
  return (
    <View style={[styles.buttons, !isStacked && styles.row]}>
      {shown.map(({ text, isPrimary, onPress }) => {
        const Button = isPrimary ? Btn : BtnSecondary;
        return <Button key={text} text={t(text)} onPress={() => onPress?.()} style={!isStacked && styles.share} />;
      })}
    </View>
  );
};

const styles = StyleSheet.create({
  buttons: { gap: space.medium, marginTop: space.xSmall },
  row: { flexDirection: 'row' },
  share: { flex: 1, width: 'auto' },
});
