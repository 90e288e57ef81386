import { FullScreenImage } from '@/components/images/FullScreenImage';

type Props = { imageUrl: string; onResolve(): void };

export const FullScreenImageDialog = ({ imageUrl, onResolve }: Props) => (
  <FullScreenImage imageURL={imageUrl} onRequestClose={() => onResolve()} />
);
