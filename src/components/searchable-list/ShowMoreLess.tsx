import { mdiChevronDown, mdiChevronUp } from '@mdi/js';
import { StyleSheet, Text } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { TOUCH_SIZE, text } from '@/components/design';
import { Icon } from '@/components/icons/Icon';
import { t } from '@/core/i18n';
import { colors } from '@/core/theme';

type Props = { isExpanded: boolean; onPress: () => void };

export const ShowMoreLess = ({ isExpanded, onPress }: Props) => (
  <Touchable aria-expanded={isExpanded} onPress={onPress} style={styles.button}>
    {isExpanded && <Icon path={mdiChevronUp} size={12} color={colors.slateGray} />}
    <Text style={text.label}>{t(isExpanded ? 'General.SHOW_LESS' : 'General.SHOW_MORE')}</Text>
    {!isExpanded && <Icon path={mdiChevronDown} size={12} color={colors.slateGray} />}
  </Touchable>
);

const styles = StyleSheet.create({
  button: { minHeight: TOUCH_SIZE, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 6 },
});
