import { type ComponentType, useEffect, useEffectEvent } from 'react';
import { Text, View } from 'react-native';
import { FocusAwareStatusBar } from '@/components/header/FocusAwareStatusBar';
import { LoadingScreen } from '@/components/screen-states/LoadingScreen';
import type { HorseCreationParameters } from '@/core/api';
import { t } from '@/core/i18n';
import { logUnhandled } from '@/core/log';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { getHorseCreationParams, loadHorseCreationParams } from '@/state/training-diary';
import { horseScreenStyles } from './horseScreenStyles';

/** Shows the screen once the lists of breeds, disciplines and colours are there, and hands them to it. */
export const withHorseCreationParams = <Props extends object>(Screen: ComponentType<Props & HorseCreationParameters>) =>
  function CreationParamsProvider(props: Props) {
    const dispatch = useAppDispatch();
    const { breeds, disciplines, colours, loading, error } = useAppSelector(getHorseCreationParams);

    const loadOnce = useEffectEvent(() => {
      if (breeds || disciplines || colours) return;
      dispatch(loadHorseCreationParams()).catch(logUnhandled('withHorseCreationParams'));
    });
    useEffect(() => loadOnce(), []);

    return (
      <>
        <FocusAwareStatusBar barStyle="light-content" />
        {breeds && disciplines && colours ? (
          <Screen {...props} breeds={breeds} disciplines={disciplines} colours={colours} />
        ) : (
          <Waiting loading={loading} error={error} />
        )}
      </>
    );
  };

const Waiting = ({ loading, error }: { loading: boolean; error: unknown }) => {
  if (loading) return <LoadingScreen size="large" />;
  return error ? (
    <View style={horseScreenStyles.error} accessibilityRole="alert">
      <Text style={horseScreenStyles.errorText}>{t('General.SERVER_ERROR')}</Text>
    </View>
  ) : null;
};
