import { mdiAccountCircle } from '@mdi/js';
import { Image, StyleSheet } from 'react-native';
import { ColorfulSvg, Icon, infoIcon, premiumIcon } from '@/components/icons';
import { colors } from '@/core/theme';

const { white } = colors;

/** The server's name for a picture; any other name gets the rosette. */
export const BannerIcon = ({ name }: { name: string }) => {
  switch (name) {
    case 'profile':
      return <Icon path={mdiAccountCircle} size={SIZE} color={white} />;
    case 'info':
      return <Image source={infoIcon} style={styles.info} />;
    case 'Calendar':
      return <ColorfulSvg.Calendar width={SIZE} height={SIZE} fill={white} />;
    default:
      return <Image source={premiumIcon} style={styles.rosette} />;
  }
};

const SIZE = 28;

const styles = StyleSheet.create({
  info: { width: SIZE, height: SIZE, resizeMode: 'contain', tintColor: white },
  rosette: { width: 24, height: 32, resizeMode: 'contain' },
});
