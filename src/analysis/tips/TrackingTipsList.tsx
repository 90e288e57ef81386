import { mdiAccountSwitchOutline, mdiCancel, mdiCellphone, mdiCropFree, mdiTimerOutline } from '@mdi/js';
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { space, text } from '@/components/design';
import { Icon } from '@/components/icons/Icon';
import { t } from '@/core/i18n';
import { colors } from '@/core/theme';
import { WalkIcon } from '../paceIcons';

export const TrackingTipsList = () => (
  <View style={styles.list}>
    <Tip
      iconElement={<WalkIcon style={styles.horse} />}
      title={t('Marnfeld.TIPS.ONE_RIDER.TITLE')}
      message={t('Marnfeld.TIPS.ONE_RIDER.MESSAGE')}
    />
    <Tip faIcon={mdiTimerOutline} title={t('Marnfeld.TIPS.DURATION.TITLE')} />
    <Tip faIcon={mdiCropFree} title={t('Marnfeld.TIPS.FRAME.TITLE')} />
    <Tip
      faIcon={mdiCellphone}
      title={t('Marnfeld.TIPS.ORIENTATION.TITLE')}
      message={t('Marnfeld.TIPS.ORIENTATION.MESSAGE')}
    />
    <Tip
      faIcon={mdiAccountSwitchOutline}
      title={t('Marnfeld.TIPS.POSE.TITLE')}
      message={t('Marnfeld.TIPS.POSE.MESSAGE')}
    />
    <Tip faIcon={mdiCancel} title={t('Marnfeld.TIPS.JUMPING.TITLE')} message={t('Marnfeld.TIPS.JUMPING.MESSAGE')} />
  </View>
);

type TipProps = { faIcon?: string; iconElement?: ReactNode; title: string; message?: string };

const Tip = ({ faIcon, iconElement, title, message }: TipProps) => (
  <View style={styles.tip}>
    {faIcon ? <Icon path={faIcon} size={26} /> : null}
    {iconElement}
    <Text style={styles.title}>{title}</Text>
    {message ? <Text style={styles.message}>{message}</Text> : null}
  </View>
);

const styles = StyleSheet.create({
  list: { gap: 20, paddingHorizontal: space.xLarge },
  horse: { width: 44, height: 44, color: colors.richBlack },
  tip: { alignItems: 'center', gap: space.xSmall },
  title: { ...text.subtitle, textAlign: 'center' },
  message: { ...text.label, color: colors.velor.bodyText, textAlign: 'center' },
});
