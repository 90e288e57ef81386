import { useMemo } from 'react';
import { useIsMounted } from '@/components/hooks/useIsMounted';
import { TokenStore } from '@/core/api/tokens/TokenStore';
import { t } from '@/core/i18n';
import { promiseDialog } from './promiseDialog';
import { SingleActionDialog } from './SingleActionDialog';

/**
 * A form may be left while it saves. Should the save then fail, what was entered has no form to return to: the person
 * is told, and may send it again. A form that is still open tells of the failure by itself.
 */
export const useAnotherTry = () => {
  const isMounted = useIsMounted();
  return useMemo(() => {
    const isSamePerson = TokenStore.rememberSignIn();

    const isAnotherTryWanted = async () => {
      if (isMounted() || !isSamePerson()) return false;
      const answer = await promiseDialog(SingleActionDialog, {
        title: t('General.UNSAVED_CHANGES'),
        message: t('General.COULD_NOT_BE_SAVED'),
        okText: t('General.TRY_AGAIN'),
      });
      return answer === SingleActionDialog.Result.OK && isSamePerson();
    };

    /** Fails as the last try did. */
    const withAnotherTry = async <Result>(save: () => Promise<Result>): Promise<Result> => {
      try {
        return await save();
      } catch (error) {
        if (await isAnotherTryWanted()) return withAnotherTry(save);
        throw error;
      }
    };

    return { withAnotherTry, isAnotherTryWanted, isFormOpen: () => isMounted() && isSamePerson() };
  }, [isMounted]);
};
