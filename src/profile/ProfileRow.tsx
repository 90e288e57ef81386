import { Text, View } from 'react-native';
import { CachedImage } from '@/platform/cached-image';
import { joinBreakably } from '@/platform/line-joint';
import type { PictureSource } from '@/platform/picture-file';
import { trainerProfileStyles as styles } from './trainerProfileStyles';

type Props = { icon: PictureSource; caption: string; value?: string | null };

/** An e-mail or web address without room goes on in the next line at a joint, not in the middle of a word. */
const withJoints = (value: string) => joinBreakably(value.split(/(?<=[@./])(?=\w)/));

/** One labelled line of a profile's card. */
export const ProfileRow = ({ icon, caption, value }: Props) => (
  <View accessible style={styles.item}>
    <View style={styles.itemCaption}>
      <CachedImage source={icon} />
      <Text style={styles.itemCaptionText}>{caption}</Text>
    </View>
    <Text style={styles.itemContent}>{value && withJoints(value)}</Text>
  </View>
);
