import { BlurhashFastImage } from '@/components/images';
import { AnalysisToolMedia } from '../AnalysisToolMedia';

const { URL: uri, BLURHASH } = AnalysisToolMedia.UNASSIGNED_HORSE;

export const UnassignedHorsePhoto = ({ size }: { size: number }) => (
  <BlurhashFastImage
    source={{ uri }}
    blurhash={BLURHASH}
    style={{ width: size, height: size, borderRadius: size / 2, overflow: 'hidden' }}
  />
);
