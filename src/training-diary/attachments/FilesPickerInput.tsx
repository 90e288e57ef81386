import { mdiChevronRight } from '@mdi/js';
import { useLayoutEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { space, TOUCH_SIZE } from '@/components/design';
import { MaterialsList, useFilesPicker } from '@/components/files';
import { Icon } from '@/components/icons/Icon';
import { LabelText } from '@/components/inputs';
import type { FileForm } from '@/components/inputs/form';
import { ListPlaceholder } from '@/components/screen-states';
import { TovanikActivityIndicator } from '@/components/screen-states/TovanikActivityIndicator';
import { t } from '@/core/i18n';
import { logUnhandled } from '@/core/log';
import { colors } from '@/core/theme';
import { trackDiaryEvent } from '@/core/usageEvents';
import { type AttachmentEntry, AttachmentStatus, withoutEntry, withPickedFiles } from './attachmentEntries';

type Props = {
  form: FileForm;
  attachments: readonly AttachmentEntry[];
  onAttachmentsChange(attachments: AttachmentEntry[]): void;
  /** Shows the crosses that remove a file. */
  isEditMode?: boolean;
  isLoggedEvent?: boolean;
};

export const FilesPickerInput = ({ form, attachments, onAttachmentsChange, isEditMode, isLoggedEvent }: Props) => {
  const { pickFiles, isPicking } = useFilesPicker(form);
  // Copying a large file takes its time, and the list may change meanwhile.
  const newest = useRef({ attachments, onAttachmentsChange });
  useLayoutEffect(() => {
    newest.current = { attachments, onAttachmentsChange };
  });

  const handleAddAttachments = () => {
    trackDiaryEvent(isLoggedEvent ? 'd_horse_log_add_event_files_click' : 'd_horse_plan_add_event_files_click');
    pickFiles()
      .then((files) => files && newest.current.onAttachmentsChange(withPickedFiles(newest.current.attachments, files)))
      .catch(logUnhandled('FilesPickerInput'));
  };
  const handleRemoveAttachment = (entry: AttachmentEntry) => onAttachmentsChange(withoutEntry(attachments, entry));

  const shown = attachments.filter(({ status }) => status !== AttachmentStatus.JUST_REMOVED);
  return (
    <View>
      <Touchable onPress={handleAddAttachments} style={styles.title}>
        <LabelText text={t('TrainingDiary.SELECT_ATTACHMENTS')} style={styles.label} />
        <Icon path={mdiChevronRight} color={colors.tovanikGreen} />
      </Touchable>
      <MaterialsList materials={shown} isEditMode={isEditMode} onRemoveMaterial={handleRemoveAttachment} />
      {isPicking && <TovanikActivityIndicator size="small" style={styles.picking} />}
      {shown.length === 0 && !isPicking && (
        <ListPlaceholder text={t('TrainingDiary.NO_ATTACHMENTS_SELECTED')} onPress={handleAddAttachments} />
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  title: { minHeight: TOUCH_SIZE, flexDirection: 'row', alignItems: 'center', gap: space.small },
  label: { flex: 1 },
  picking: { alignSelf: 'center', marginTop: space.small },
});
