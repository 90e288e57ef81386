import { useRef } from 'react';
import { StyleSheet } from 'react-native';
import { space } from '@/components/design';
import { MaterialsList, useFilesPicker } from '@/components/files';
import type { FileForm } from '@/components/inputs/form';
import { Card } from '@/components/layout/Card';
import { ListPlaceholder } from '@/components/screen-states';
import { TovanikActivityIndicator } from '@/components/screen-states/TovanikActivityIndicator';
import { t } from '@/core/i18n';
import { logUnhandled } from '@/core/log';
import { type MaterialsChangeSet, withoutFile, withPicked } from './materialsChangeSet';

type Props = {
  form: FileForm;
  materials: MaterialsChangeSet;
  onMaterialsChange: (materials: MaterialsChangeSet) => void;
};

export const MaterialsUploader = ({ form, materials, onMaterialsChange }: Props) => {
  const { pickFiles, isPicking } = useFilesPicker(form);
  // The list may be loaded anew while the picker is open.
  const newest = useRef(materials);
  newest.current = materials;

  const add = async () => {
    const picked = await pickFiles();
    if (picked) onMaterialsChange(withPicked(newest.current, picked));
  };

  return (
    <Card title={t('Profile.PUBLIC_UPLOADS')} style={styles.card}>
      <ListPlaceholder
        text={t('TrainingDiary.SELECT_ATTACHMENTS')}
        onPress={() => add().catch(logUnhandled('MaterialsUploader'))}
      />
      <MaterialsList
        materials={materials.files}
        isEditMode
        onRemoveMaterial={({ id }) => onMaterialsChange(withoutFile(materials, id))}
      />
      {isPicking && <TovanikActivityIndicator size="small" style={styles.picking} />}
    </Card>
  );
};

const styles = StyleSheet.create({
  card: { paddingVertical: space.large },
  picking: { alignSelf: 'center', marginTop: space.small },
});
