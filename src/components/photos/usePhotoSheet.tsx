import { useState } from 'react';
import { useFileHolder } from '@/components/hooks/useFileHolder';
import type { PickedAsset } from '@/platform/image-picker';
import { ImagePickerActionSheet } from './ImagePickerActionSheet';

export type PickedImage = Pick<PickedAsset, 'uri' | 'type' | 'fileName'>;

export const usePhotoSheet = (onPick: (photo: PickedImage) => void) => {
  const [isOpen, setOpen] = useState(false);
  const hold = useFileHolder();
  const close = () => setOpen(false);
  const select = ({ uri, type, fileName }: PickedAsset) => {
    close();
    hold(uri);
    onPick({ uri, type, fileName });
  };
  return {
    open: () => setOpen(true),
    sheet: isOpen && <ImagePickerActionSheet onSelect={select} onCancel={close} />,
  };
};
