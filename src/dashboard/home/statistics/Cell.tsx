import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Btn } from '@/components/buttons/Btn';
import { Touchable } from '@/components/buttons/Touchable';
import { space, text } from '@/components/design';
import { moreIcon as MoreIcon } from '@/components/icons/symbols';
import { t } from '@/core/i18n';
import type { ApiRequestAction } from '@/core/store';
import { colors, font, size } from '@/core/theme';
import { isAllLoadingCRM } from '@/state/dashboard';
import { useAppSelector } from '@/state/hooks';
import { dashboardStyles } from '../../dashboardStyles';
import { RadiusCard } from '../../RadiusCard';
import { useLoad } from '../../useLoad';

const CELL_PADDING = size.isSmall ? 10 : 14;

type Props = {
  title: string;
  /** Of a white cell; a coloured one shows three dots. */
  icon?: ReactNode;
  color?: string;
  /** Lies over the top right corner. */
  badge?: ReactNode;
  onOpen(): void;
  /** The load of what it shows. */
  request(): ApiRequestAction;
  /** Nothing while the data is missing. */
  children: ReactNode;
};

/** The title leads on even when the figures could not be loaded. */
export const Cell = ({ title, icon, color, badge, onOpen, request, children }: Props) => (
  <RadiusCard style={[styles.card, !!color && { backgroundColor: color }]}>
    <Touchable onPress={onOpen} style={styles.header}>
      <Text numberOfLines={1} style={[styles.title, !!color && styles.onColor]}>
        {title}
      </Text>
      {icon ? (
        <View style={dashboardStyles.iconCircle}>{icon}</View>
      ) : (
        <MoreIcon width={26} height={26} fill={colors.white} />
      )}
    </Touchable>
    {children || <TryAgain request={request} />}
    {badge}
  </RadiusCard>
);

const TryAgain = ({ request }: Pick<Props, 'request'>) => {
  const load = useLoad();
  if (useAppSelector(isAllLoadingCRM)) return null;
  return (
    <View style={styles.failure}>
      <Btn text={t('General.TRY_AGAIN')} onPress={() => load(request())} style={styles.tryAgain} />
    </View>
  );
};

/** What a white cell says until there are figures. */
export const CellHint = ({ text: hint, onOpen }: { text: string; onOpen(): void }) => (
  <Touchable onPress={onOpen} style={[cellStyles.body, styles.hint]}>
    <Text style={styles.hintText}>{hint}</Text>
  </Touchable>
);

export const cellStyles = StyleSheet.create({
  body: { flex: 1, paddingHorizontal: CELL_PADDING, paddingBottom: 20 },
});

const styles = StyleSheet.create({
  card: { flex: 1, minWidth: 0, height: 190, padding: 0 },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 2,
    paddingHorizontal: CELL_PADDING,
    paddingTop: space.medium,
    paddingBottom: 6,
  },
  title: { ...text.caption, flex: 1, fontFamily: font.BOLD, textTransform: 'uppercase' },
  onColor: { color: colors.white },
  failure: { flex: 1, justifyContent: 'center', paddingHorizontal: CELL_PADDING, paddingBottom: 20 },
  tryAgain: { paddingHorizontal: space.xSmall },
  hint: { justifyContent: 'center' },
  hintText: { ...text.label, textAlign: 'center' },
});
