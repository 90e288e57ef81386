import { mdiTrashCanOutline } from '@mdi/js';
import { Touchable } from '@/components/buttons/Touchable';
import { Icon } from '@/components/icons/Icon';
import { t } from '@/core/i18n';
import { MarnfeldHeader } from '../MarnfeldHeader';
import { analysisDeletePressed } from './analysisDeletePressed';

export const AnalysisResultsHeader = () => (
  <MarnfeldHeader title="Tovanik AI Analytics" backText={t('General.GO_BACK')}>
    <Touchable accessibilityLabel={t('General.DELETE')} hitSlop={8} onPress={() => analysisDeletePressed.emitEvent()}>
      <Icon path={mdiTrashCanOutline} />
    </Touchable>
  </MarnfeldHeader>
);
