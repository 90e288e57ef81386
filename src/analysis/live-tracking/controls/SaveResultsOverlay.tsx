import { mdiCloseCircleOutline, mdiEyeOutline, mdiTrashCanOutline } from '@mdi/js';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { radius, space, text } from '@/components/design';
import { ActionSheet } from '@/components/dialogs';
import { AiPowered, AnalyticsTitle, MarnfeldIconBtn, MarnfeldSpinnerBtn } from '@/components/marnfeld';
import { t } from '@/core/i18n';
import { logUnhandled } from '@/core/log';
import { colors } from '@/core/theme';
import { isSureToDelete } from '../isSureToDelete';

/** The sheet comes up under the finger that pressed Stop, whose second tap must not delete the ride. */
const STRAY_TAP_MILLIS = 400;

type Props = {
  /** When it ends and the sheet is still there, the clip wasn't saved, and all choices are open again. */
  onUpload(): Promise<void>;
  onRestart(): void;
  onExit(): void;
};

export const SaveResultsOverlay = ({ onUpload, onRestart, onExit }: Props) => {
  const hasChosen = useRef(false);
  const mayDiscard = useRef(false);
  const [isUploading, setIsUploading] = useState(false);
  const { height } = useWindowDimensions();

  useEffect(() => {
    const timer = setTimeout(() => (mayDiscard.current = true), STRAY_TAP_MILLIS);
    return () => clearTimeout(timer);
  }, []);

  const choice = (act: () => unknown) => () => {
    if (hasChosen.current) return;
    hasChosen.current = true;
    Promise.resolve(act()).catch(logUnhandled('SaveResultsOverlay'));
  };

  const discarding = (act: () => unknown) => () => mayDiscard.current && choice(act)();

  const asking = (act: () => void) => async () => {
    if (await isSureToDelete()) act();
    else hasChosen.current = false;
  };

  const upload = async () => {
    setIsUploading(true);
    await onUpload().finally(() => {
      setIsUploading(false);
      hasChosen.current = false;
    });
  };

  return (
    <ActionSheet onCancel={discarding(asking(onRestart))}>
      <View style={{ minHeight: 0.7 * height }}>
        <View style={styles.header}>
          <AnalyticsTitle />
          <View style={styles.badge}>
            <AiPowered textStyle={styles.badgeText} iconStyle={styles.badgeText} />
          </View>
        </View>
        <View style={styles.content}>
          <Text accessibilityRole="header" style={[text.title, styles.title]}>
            {t('Marnfeld.LIVE_TRACK.SAVE.TITLE')}
          </Text>
          <Text style={[text.body, styles.message]}>{t('Marnfeld.LIVE_TRACK.SAVE.MESSAGE')}</Text>
          <MarnfeldSpinnerBtn
            text={t('Marnfeld.LIVE_TRACK.SAVE.YES')}
            icon={mdiEyeOutline}
            iconSize={18}
            showSpinner={isUploading}
            disabled={isUploading}
            onPress={choice(upload)}
            style={styles.button}
          />
          <MarnfeldIconBtn
            text={t('Marnfeld.LIVE_TRACK.SAVE.NO')}
            faIcon={mdiTrashCanOutline}
            onPress={discarding(onRestart)}
            style={[styles.button, styles.grey]}
          />
          <MarnfeldIconBtn
            text={t('Marnfeld.LIVE_TRACK.SAVE.EXIT')}
            faIcon={mdiCloseCircleOutline}
            onPress={discarding(asking(onExit))}
            style={[styles.button, styles.grey]}
          />
        </View>
      </View>
    </ActionSheet>
  );
};

const styles = StyleSheet.create({
  // As high as the sheet's close icon, and clear of it.
  header: { height: 50, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', marginRight: 36 },
  badge: { paddingHorizontal: 10, paddingVertical: 5, borderRadius: radius.pill, backgroundColor: '#4242424C' },
  badgeText: { color: colors.richBlack },
  content: { flexGrow: 1, justifyContent: 'center', gap: space.medium, paddingHorizontal: space.small },
  title: { fontSize: 32, lineHeight: 38, textAlign: 'center' },
  message: { marginBottom: space.xLarge, color: colors.velor.bodyText, textAlign: 'center' },
  button: { minHeight: 52 },
  grey: { backgroundColor: colors.velor.gray },
});
