import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Btn, BtnSecondary } from '@/components/buttons';
import { space } from '@/components/design';
import { CancelDialog, Dialog } from '@/components/dialogs';
import { ColorfulSvg } from '@/components/icons';
import { t } from '@/core/i18n';
import { colors } from '@/core/theme';

const Result = { OK: 1, CANCEL: 2 } as const;
type Answer = (typeof Result)[keyof typeof Result];

export type PermissionRationaleModalProps = {
  iconElement: ReactNode;
  title: string;
  message: string;
  onResolve(answer: Answer): void;
};

const { ShineBottomLeft } = ColorfulSvg.Scribbles;

/** Says what a permission is good for, before the phone asks for it. */
export const PermissionRationaleModal = ({ iconElement, title, message, onResolve }: PermissionRationaleModalProps) => {
  const cancel = () => onResolve(Result.CANCEL);
  return (
    <CancelDialog onCancel={cancel}>
      <View style={styles.icon}>
        {iconElement}
        <ShineBottomLeft style={[styles.scribble, styles.bottomLeft]} />
        <ShineBottomLeft style={[styles.scribble, styles.topRight]} />
      </View>
      <Dialog.Title text={title} />
      <Dialog.Message text={message} />
      <View style={styles.buttons}>
        <BtnSecondary text={t('PermissionRationale.NOT_NOW')} onPress={cancel} style={styles.button} />
        <Btn text={t('General.OK')} onPress={() => onResolve(Result.OK)} style={styles.button} />
      </View>
    </CancelDialog>
  );
};

PermissionRationaleModal.Result = Result;

const SCRIBBLE = 32;
/** Not its whole size: the icon leaves the corners of its own frame free. */
const OUTSIDE = -22;

const styles = StyleSheet.create({
  icon: { alignSelf: 'center', marginBottom: space.xxLarge },
  scribble: { position: 'absolute', width: SCRIBBLE, height: SCRIBBLE, color: colors.warmYellow },
  bottomLeft: { left: OUTSIDE, bottom: OUTSIDE },
  topRight: { right: OUTSIDE, top: OUTSIDE, transform: [{ rotate: '180deg' }] },
  buttons: { flexDirection: 'row', gap: space.medium, marginTop: space.xLarge },
  button: { flex: 1, width: 'auto' },
});
