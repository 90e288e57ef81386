import { StyleSheet, View } from 'react-native';
import { Btn } from '@/components/buttons';
import { space } from '@/components/design';
import { Dialog } from '@/components/dialogs';
import { TovanikActivityIndicator } from '@/components/screen-states';
import { t } from '@/core/i18n';

const Result = { CANCEL: 'CANCEL' } as const;

type Props = { title: string; onResolve(result?: typeof Result.CANCEL): void };

/** Only its button closes it. */
export const CancelableLoadingDialog = ({ title, onResolve }: Props) => (
  <Dialog style={styles.box}>
    <Dialog.Title text={title} />
    <View style={styles.content}>
      <TovanikActivityIndicator />
      <Btn text={t('General.CANCEL')} onPress={() => onResolve(Result.CANCEL)} />
    </View>
  </Dialog>
);

CancelableLoadingDialog.Result = Result;

const styles = StyleSheet.create({
  box: { paddingTop: space.xLarge },
  content: { alignItems: 'center', gap: space.large, marginTop: space.large },
});
