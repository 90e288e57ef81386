import { mdiCloseCircleOutline } from '@mdi/js';
import { ScrollView, StyleSheet } from 'react-native';
import { IconButton } from '@/components/buttons/IconButton';
import { space } from '@/components/design';
import { FullScreenOverlay, SimpleDraggableHeader } from '@/components/marnfeld';
import { t } from '@/core/i18n';
import { colors } from '@/core/theme';
import { GotItButton } from './GotItButton';
import { MoreTipsLink } from './MoreTipsLink';
import { TrackingTipsList } from './TrackingTipsList';

export const TrackingTipsOverlay = ({ onResolve }: { onResolve(nothing: undefined): void }) => {
  const close = () => onResolve(undefined);
  return (
    <FullScreenOverlay onCancel={close}>
      <SimpleDraggableHeader />
      <ScrollView contentContainerStyle={styles.tips}>
        <TrackingTipsList />
      </ScrollView>
      <GotItButton onPress={close} />
      <MoreTipsLink onOpened={close} />
      <IconButton
        path={mdiCloseCircleOutline}
        size={26}
        color={colors.slateGray}
        accessibilityLabel={t('General.CLOSE')}
        onPress={close}
        style={styles.close}
      />
    </FullScreenOverlay>
  );
};

const styles = StyleSheet.create({
  tips: { flexGrow: 1, justifyContent: 'center', paddingVertical: space.large },
  close: { position: 'absolute', top: space.xSmall, right: space.xSmall },
});
