import { mdiChartLine } from '@mdi/js';
import { StyleSheet, Text, View } from 'react-native';
import { space } from '@/components/design';
import { Icon } from '@/components/icons/Icon';
import { look } from './look';

export const ChartHeading = ({ title }: { title: string }) => (
  <View style={styles.heading}>
    <Icon path={mdiChartLine} />
    <Text accessibilityRole="header" style={look.title}>
      {title}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  heading: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: space.small,
    marginBottom: space.large,
  },
});
