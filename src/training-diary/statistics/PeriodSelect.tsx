import { useState } from 'react';
import { Image, ScrollView, type StyleProp, StyleSheet, Text, type ViewStyle } from 'react-native';
import { Touchable } from '@/components/buttons';
import { radius, space, TOUCH_SIZE, text } from '@/components/design';
import { CancelDialog } from '@/components/dialogs';
import { ColorfulSvg, checkmarkGreenOnWhiteIcon } from '@/components/icons';
import { t } from '@/core/i18n';
import { colors } from '@/core/theme';
import type { Period } from './periods';

type Props = {
  periods: readonly Period[];
  value: Period;
  onValueChange: (period: Period) => void;
  style?: StyleProp<ViewStyle>;
};

const nameOf = (period: Period) => t(`TrainingDiary.PERIODS.${period}`);

export const PeriodSelect = ({ periods, value, onValueChange, style }: Props) => {
  const [isOpen, setOpen] = useState(false);
  const choose = (period: Period) => {
    setOpen(false);
    onValueChange(period);
  };
  return (
    <>
      <Touchable
        onPress={() => setOpen(!isOpen)}
        activeOpacity={0.8}
        aria-expanded={isOpen}
        style={[styles.box, style]}
      >
        <Text style={styles.label}>{t('TrainingDiary.PERIODS_TITLE')}</Text>
        <Text style={styles.value}>{nameOf(value)}</Text>
        <ColorfulSvg.ArrowTip.Down style={styles.arrow} />
      </Touchable>
      {isOpen && (
        <CancelDialog onCancel={() => setOpen(false)}>
          <ScrollView accessibilityRole="radiogroup" alwaysBounceVertical={false}>
            {periods.map((period, index) => (
              <Touchable
                key={period}
                accessibilityRole="radio"
                aria-checked={period === value}
                onPress={() => choose(period)}
                style={[styles.choice, index > 0 && styles.divided]}
              >
                <Text style={styles.choiceName}>{nameOf(period)}</Text>
                {period === value && <Image source={checkmarkGreenOnWhiteIcon} aria-hidden style={styles.checkmark} />}
              </Touchable>
            ))}
          </ScrollView>
        </CancelDialog>
      )}
    </>
  );
};

const styles = StyleSheet.create({
  box: {
    minHeight: TOUCH_SIZE + space.xSmall,
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.small,
    paddingVertical: space.xSmall,
    paddingLeft: space.large,
    paddingRight: space.small,
    borderRadius: radius.small,
    backgroundColor: colors.white,
  },
  label: { ...text.body, color: colors.steelGray },
  value: { ...text.body, flex: 1 },
  arrow: { color: colors.slateGray },
  choice: { minHeight: TOUCH_SIZE + space.small, justifyContent: 'center', paddingHorizontal: space.xxLarge },
  divided: { borderTopWidth: 1, borderTopColor: colors.lightBlueGray },
  choiceName: { ...text.body, textAlign: 'center' },
  checkmark: { position: 'absolute', right: space.xSmall, width: 22, height: 22 },
});
