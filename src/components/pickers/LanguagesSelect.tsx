import { useNavigation } from '@react-navigation/native';
import type { StyleProp, ViewStyle } from 'react-native';
import { t } from '@/core/i18n';
import { ListSelect } from './ListSelect';

type Props = {
  languages?: number[] | null;
  onChange(languages: number[]): void;
  style?: StyleProp<ViewStyle>;
};

export const LanguagesSelect = ({ languages, onChange, style }: Props) => {
  const navigation = useNavigation();
  return (
    <ListSelect
      label={t('Profile.LANGUAGES')}
      chosen={languages}
      style={style}
      onPress={() =>
        navigation.navigate('Languages', {
          languages: languages ?? [],
          onLanguagesChange: onChange,
        })
      }
    />
  );
};
