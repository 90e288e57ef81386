import { useIsFocused } from '@react-navigation/native';
import { View } from 'react-native';
import { Btn } from '@/components/buttons';
import { FocusAwareStatusBar } from '@/components/header';
import { AlertText } from '@/components/screen-states/AlertText';
import { t } from '@/core/i18n';
import { BackArrow } from '../session/BackArrow';
import { lessonStyles } from './lessonLook';
import { Reconnector } from './Reconnector';

/** In a lesson's place while it has no token or no permission. */
export const LessonEntrance = ({ isRefused, tryAgain }: { isRefused: boolean; tryAgain(): void }) => {
  // A finished lesson has lost its token while its screen still slides away.
  if (!useIsFocused()) return <View style={lessonStyles.screen} />;
  return (
    <View style={lessonStyles.screen}>
      <FocusAwareStatusBar barStyle="light-content" />
      {isRefused ? (
        <View style={lessonStyles.veil}>
          <AlertText style={lessonStyles.headline}>{t('Training.COULD_NOT_JOIN')}</AlertText>
          <Btn text={t('General.TRY_AGAIN')} onPress={tryAgain} />
        </View>
      ) : (
        <Reconnector />
      )}
      <BackArrow />
    </View>
  );
};
