import { ErrorDialog, promiseDialog } from '@/components/dialogs';
import {
  type ActivityRecord,
  type BulkOperation,
  failureStatus,
  getActivitiesForBulkOperation,
  withSecondTry,
} from '@/core/api';
import { WriteKeys } from '@/core/api/idempotency';
import { TokenStore } from '@/core/api/tokens';
import { t } from '@/core/i18n';
import { createLogger } from '@/core/log';
import { getStore } from '@/state/getStore';
import { isTrainer } from '@/state/profile';
import { BookingActionSuccessDialog } from './BookingActionSuccessDialog';
import { type OperationData, type OperationPlan, otherPartyOf, planOperation } from './operationPlans';
import { SuggestBulkOperationDialog } from './SuggestBulkOperationDialog';

const log = createLogger('BookingService');

type Send = (ids: string[], data: OperationData, silenceNotifications: boolean, failure: string) => Promise<boolean>;

/** The other open activities of the same two people. Without them the chosen one is answered all the same. */
const findOthers = async (operation: BulkOperation, activity: ActivityRecord, otherUserId: string) => {
  try {
    const since = new Date(Math.min(Date.now(), Date.parse(activity.date))).toISOString();
    const { activities } = await getActivitiesForBulkOperation({ operation, otherUserId, since });
    return activities.map(({ id }) => id).filter((id) => id !== activity.id);
  } catch (e) {
    log.error("Can't get activities for bulk operation", { operation, e });
    return [];
  }
};

/** Gives nothing when the person dismisses the dialog. */
const askAndSend = async (
  plan: OperationPlan,
  id: string,
  others: Promise<string[]>,
  send: Send,
  entered?: OperationData,
) => {
  let answer: { data: OperationData; otherIds: string[]; isDone: boolean } | undefined;
  await plan.ask(async (data) => {
    const otherIds = await others;
    answer = { data, otherIds, isDone: await send([id], data, false, 'Unhandled error during individual execution') };
  }, entered);
  return answer;
};

const offerOthers = async (
  { bulkTexts }: OperationPlan,
  count: number,
  userName: string,
  send: () => Promise<boolean>,
) => {
  let outcome = 'canceled' as 'canceled' | 'success' | 'error';
  await promiseDialog(SuggestBulkOperationDialog, {
    title: t(`${bulkTexts}.TITLE`),
    message: t(`${bulkTexts}.BODY`, { count, userName }),
    bulkOperationButtonText: t(`${bulkTexts}.OK`, { count }),
    onBulkOperation: async () => {
      outcome = (await send()) ? 'success' : 'error';
    },
  });
  return outcome;
};

const ENDINGS = { none: 'no bulk', canceled: 'cancel bulk', success: 'bulk', error: 'bulk' } as const;

/** One operation from its first dialog to its listeners. A sign-out ends it wherever it stands. */
export const runOperation = async (operation: BulkOperation, activity: ActivityRecord, notifyListeners: () => void) => {
  const isSamePerson = TokenStore.rememberSignIn();
  const keys = WriteKeys.current();
  const asTrainer = isTrainer(getStore().getState());
  const other = otherPartyOf(activity, asTrainer);
  const plan = planOperation[operation](activity, asTrainer);

  /** It was answered on another phone, or called off: no second try can succeed. */
  let isOutdated = false;
  const send: Send = async (activitiesIds, data, silenceNotifications, failure) => {
    if (!isSamePerson()) return false;
    try {
      await keys.during(() => withSecondTry(() => plan.send({ activitiesIds, silenceNotifications }, data)));
      return true;
    } catch (e) {
      log.error(failure, { operation, e });
      isOutdated = (failureStatus(e) ?? 500) < 500;
      return false;
    }
  };
  const tellOutcome = async (isDone: boolean) => {
    if (!isSamePerson()) return;
    await (isDone ? promiseDialog(BookingActionSuccessDialog, plan.success) : promiseDialog(ErrorDialog));
  };

  const others = findOthers(operation, activity, other.id);
  const answerChosen = async (entered?: OperationData): ReturnType<typeof askAndSend> => {
    const answer = await askAndSend(plan, activity.id, others, send, entered);
    if (!answer) return undefined;
    await tellOutcome(answer.isDone);
    // A horse counts, and so does the choice of none.
    const wouldLoseEntry = !answer.isDone && !isOutdated && Object.values(answer.data).some((entry) => entry !== '');
    return wouldLoseEntry && isSamePerson() ? answerChosen(answer.data) : answer;
  };

  const answer = await answerChosen();
  if (!isSamePerson()) return false;
  if (isOutdated) notifyListeners();
  if (!answer?.isDone) return false;
  const { data, otherIds } = answer;

  const sendOthers = () => send(otherIds, data, true, 'Unhandled error during bulk operation');
  const bulk = otherIds.length > 0 ? await offerOthers(plan, otherIds.length, other.name, sendOthers) : 'none';
  if (bulk === 'success' || bulk === 'error') await tellOutcome(bulk === 'success');
  if (!isSamePerson()) return false;

  // Also when the others failed: the chosen activity is answered.
  try {
    await plan.complete(isSamePerson);
  } catch (e) {
    log.error(`Unhandled error in completion handler (${ENDINGS[bulk]})`, { operation, e });
  }
  if (isSamePerson()) notifyListeners();
  return bulk !== 'error';
};
