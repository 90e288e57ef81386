import { mdiLicense } from '@mdi/js';
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/icons/Icon';
import { colors } from '@/core/theme';
import { TransitionBar } from '../kit/GenericTransition';
import { useAdvanceAfter, useBlink } from '../kit/motion';
import { SlideFrame } from '../kit/SlideFrame';
import { PICTURE_GREEN } from './pictureStyles';

export const ShareTransition = ({ onNextSlide }: { onNextSlide(): void }) => {
  useAdvanceAfter(600, onNextSlide);
  return (
    <SlideFrame>
      <View style={styles.middle}>
        <Award />
      </View>
      <TransitionBar color={PICTURE_GREEN} />
    </SlideFrame>
  );
};

const Award = () => (
  <Icon path={mdiLicense} size={200} color={useBlink(100, 100) ? colors.velor.green : colors.black} />
);

const styles = StyleSheet.create({ middle: { flex: 1, alignItems: 'center', justifyContent: 'center' } });
