import { StyleSheet, Text, View } from 'react-native';
import { space, text } from '@/components/design';
import { BackControl } from '@/components/header';
import { useTrackEvent } from '@/components/hooks';
import { Field } from '@/components/inputs/form';
import { HorsePhotoPicker } from '@/components/photos';
import { colors } from '@/core/theme';
import { NavigationService } from '@/navigator/NavigationService';
import { EditHorseTab } from '../EditHorseTab';
import type { HorseForm } from './horseForm';
import { TabSelector } from './TabSelector';

type Props = {
  form: HorseForm;
  /** The one that is saved. */
  photo: string | null | undefined;
  allowedToEditHorse: boolean;
  currentTab: EditHorseTab;
  onTabChange: (tab: EditHorseTab) => void;
};

export const HorseTopArea = ({ form, photo, allowedToEditHorse, currentTab, onTabChange }: Props) => {
  const track = useTrackEvent();
  const goBack = () => {
    track('back_click');
    NavigationService.back();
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
      <Field form={form} name="newPhoto">
        {({ value, onChange }) => (
          <HorsePhotoPicker
            photo={value?.uri ?? photo}
            onSelect={(picked) => {
              track('picture_click');
              onChange(picked);
            }}
            disabled={!allowedToEditHorse}
            style={styles.photo}
          />
        )}
      </Field>
      {/* Its room stays, or the first letter of a name would move the field that it is typed in. */}
      <View style={styles.nameRoom}>
        <Field form={form} name="name">
          {({ value }) =>
            value ? (
              <Text accessibilityRole="header" numberOfLines={1} style={styles.name}>
                {value}
              </Text>
            ) : null
          }
        </Field>
      </View>
      <TabSelector currentTab={currentTab} onTabChange={changeTab} />
    </View>
  );
};

const styles = StyleSheet.create({
  area: { paddingHorizontal: 20, paddingVertical: space.large },
  back: { position: 'absolute', top: space.small, left: space.large, zIndex: 1 },
  photo: { alignSelf: 'center' },
  nameRoom: { minHeight: 48, justifyContent: 'center' },
  name: { ...text.title, color: colors.mintGreen, textAlign: 'center' },
});
