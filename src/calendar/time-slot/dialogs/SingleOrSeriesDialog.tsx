import { ActionSheet } from '@/components/dialogs/ActionSheet';
import { promiseDialog } from '@/components/dialogs/promiseDialog';
import { t } from '@/core/i18n';

const Result = { CANCEL: 'CANCEL', SINGLE: 'SINGLE', SERIES: 'SERIES' } as const;

type Props = { title: string; onResolve(result: keyof typeof Result): void };

const SingleOrSeriesDialog = ({ title, onResolve }: Props) => (
  <ActionSheet title={title} onCancel={() => onResolve(Result.CANCEL)}>
    <ActionSheet.Item text={t('Calendar.THIS_EVENT')} onPress={() => onResolve(Result.SINGLE)} />
    <ActionSheet.Item text={t('Calendar.ALL_EVENTS')} onPress={() => onResolve(Result.SERIES)} />
  </ActionSheet>
);

/** True for this occurrence alone, false for the series from here on, nothing when the sheet was closed. */
export const askSingleOrSeries = async (title: string) => {
  const choice = await promiseDialog(SingleOrSeriesDialog, { title });
  return !choice || choice === Result.CANCEL ? undefined : choice === Result.SINGLE;
};
