import { memo } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { space, text } from '@/components/design';
import { BackControl } from '@/components/header';
import { useTrackEvent } from '@/components/hooks';
import { HorsePhotoPicker, type PickedImage } from '@/components/photos';
import { colors } from '@/core/theme';
import { NavigationService } from '@/navigator/NavigationService';
import { EditHorseTab } from '../EditHorseTab';
import { TabSelector } from './TabSelector';

type Props = {
  photo: string | null | undefined;
  name: string | null | undefined;
  allowedToEditHorse: boolean;
  onPhotoPicked: (photo: PickedImage) => void;
  currentTab: EditHorseTab;
  onTabChange: (tab: EditHorseTab) => void;
};

export const HorseTopArea = memo(function HorseTopArea({
  photo,
  name,
  allowedToEditHorse,
  onPhotoPicked,
  currentTab,
  onTabChange,
}: Props) {
  const track = useTrackEvent();
  const goBack = () => {
    track('back_click');
    NavigationService.back();
  };
  const pickPhoto = (picked: PickedImage) => {
    track('picture_click');
    onPhotoPicked(picked);
  };
  const changeTab = (tab: EditHorseTab) => {
    track(tab === EditHorseTab.HORSE_INFO ? 'info_tab_click' : 'daily_feed_tab_click');
    onTabChange(tab);
  };
  return (
    <View style={styles.area}>
      <View style={styles.back}>
        <BackControl arrow onPress={goBack} />
      </View>
      <HorsePhotoPicker photo={photo} onSelect={pickPhoto} disabled={!allowedToEditHorse} style={styles.photo} />
      {/* Its room stays, or the first letter of a name would move the field that it is typed in. */}
      <View style={styles.nameRoom}>
        {name ? (
          <Text accessibilityRole="header" numberOfLines={1} style={styles.name}>
            {name}
          </Text>
        ) : null}
      </View>
      <TabSelector currentTab={currentTab} onTabChange={changeTab} />
    </View>
  );
});

const styles = StyleSheet.create({
  area: { paddingHorizontal: 20, paddingVertical: space.large },
  back: { position: 'absolute', top: space.small, left: space.large, zIndex: 1 },
  photo: { alignSelf: 'center' },
  nameRoom: { minHeight: 48, justifyContent: 'center' },
  name: { ...text.title, color: colors.mintGreen, textAlign: 'center' },
});
