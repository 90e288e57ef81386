import { StyleSheet, View } from 'react-native';
import { useLeavingRows } from '../hooks/useLeavingRows';
import { FilePreview } from './FilePreview';
import type { Material } from './PreviewRow';

type Props<Entry> = { materials: readonly Entry[]; isEditMode?: boolean; onRemoveMaterial?(material: Entry): void };

/** The same file may have been picked twice. */
const withKeys = <Entry extends Material>(materials: readonly Entry[]) =>
  materials.map((material, index) => {
    const earlier = materials.slice(0, index).filter(({ fileUrl }) => fileUrl === material.fileUrl);
    return { material, key: `${earlier.length} ${material.fileUrl}` };
  });

export const MaterialsList = <Entry extends Material>({ materials, isEditMode, onRemoveMaterial }: Props<Entry>) => {
  useLeavingRows(materials.length);
  return (
    <View>
      {withKeys(materials).map(({ material, key }) => (
        <FilePreview
          key={key}
          fileName={material.fileName}
          fileUrl={material.fileUrl}
          fileSize={material.fileSize}
          contentType={material.contentType}
          isEditMode={isEditMode}
          onRemove={() => onRemoveMaterial?.(material)}
          style={styles.preview}
        />
      ))}
    </View>
  );
};

const styles = StyleSheet.create({ preview: { marginTop: 10 } });
