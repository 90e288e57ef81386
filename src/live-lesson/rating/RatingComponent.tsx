import { StyleSheet, Text, View } from 'react-native';
import { StarsRow } from '@/components/buttons/StarsRow';
import { space, text } from '@/components/design';
import { StarRounded } from '@/components/icons/ownDrawings';
import { starOrangeFilled } from '@/components/icons/stars';
import { Input } from '@/components/inputs/Input';
import { t } from '@/core/i18n';
import { colors, font } from '@/core/theme';

export type Rating = { stars?: number; comment?: string };

const UnchosenStar = () => (
  <StarRounded width={30} height={30} fill={colors.lightPaleGray} stroke={colors.silver} strokeWidth={1.4} />
);

type Props = { title: string; value: Rating; onChange(rating: Rating): void };

export const RatingComponent = ({ title, value, onChange }: Props) => (
  <View style={styles.rating}>
    <Text style={styles.title}>{title}</Text>
    <StarsRow
      accessibilityLabel={title}
      filledStarIcon={starOrangeFilled}
      outlinedStarIcon={UnchosenStar}
      value={value.stars}
      onValueChange={(stars) => onChange({ ...value, stars })}
      style={styles.stars}
    />
    <Input
      placeholder={t('Activity.ENTER_YOUR_COMMENT')}
      autoCapitalize="sentences"
      value={value.comment ?? ''}
      onChange={(comment) => onChange({ ...value, comment })}
      style={styles.comment}
    />
  </View>
);

const styles = StyleSheet.create({
  rating: { marginTop: space.xLarge, gap: space.xSmall },
  title: { ...text.body, fontFamily: font.BOLD, textAlign: 'center' },
  stars: { alignSelf: 'center', width: 240 },
  comment: { fontFamily: font.REGULAR, borderBottomColor: colors.silver },
});
