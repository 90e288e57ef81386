import { mdiTrashCanOutline } from '@mdi/js';
import { Touchable } from '@/components/buttons/Touchable';
import { Icon } from '@/components/icons/Icon';
import { t } from '@/core/i18n';
import { getRiderAnalysisResults, wasSentToMe } from '@/state/analysis';
import { useAppSelector } from '@/state/hooks';
import { MarnfeldHeader } from '../MarnfeldHeader';
import { analysisDeletePressed } from './analysisDeletePressed';

export const AnalysisResultsHeader = ({ analysisId }: { analysisId: string }) => {
  const isDeletable = useAppSelector(
    (state) => !wasSentToMe(state, analysisId) && !getRiderAnalysisResults(state, analysisId).isGone,
  );
  return (
    <MarnfeldHeader title="Tovanik AI Analytics" backText={t('General.GO_BACK')}>
      {isDeletable && (
        <Touchable
          accessibilityLabel={t('General.DELETE')}
          hitSlop={8}
          onPress={() => analysisDeletePressed.emitEvent()}
        >
          <Icon path={mdiTrashCanOutline} />
        </Touchable>
      )}
    </MarnfeldHeader>
  );
};
