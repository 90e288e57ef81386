import { Text, View } from 'react-native';
import { CachedImage } from '@/platform/cached-image';
import type { PictureSource } from '@/platform/picture-file';
import { trainerProfileStyles as styles } from './trainerProfileStyles';

type Props = { icon: PictureSource; caption: string; value?: string | null };

/** One labelled line of a profile's card. */
export const ProfileRow = ({ icon, caption, value }: Props) => (
  <View accessible style={styles.item}>
    <View style={styles.itemCaption}>
      <CachedImage source={icon} />
      <Text style={styles.itemCaptionText}>{caption}</Text>
    </View>
    <Text style={styles.itemContent}>{value}</Text>
  </View>
);
