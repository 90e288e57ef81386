import { act, fireEvent, screen } from '@testing-library/react';
import { drawScreen } from '@/components/testWindow';
import type { HorseComparisonAnalysis } from '@/core/api';
import { startTestServer } from '@/core/api/testServer';
import { createStore } from '@/state/store';
import { AnalysesListDataSource } from '../../AnalysesListDataSource';
import { AnalysisCreator } from '../../AnalysisCreator';
import { HorseComparisonSection } from './HorseComparisonSection';
import { thumbnailColors } from './thumbnailColors';

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: () => ({ isFocused: () => true }),
}));

it.each([
  [undefined, '#00C68E', '#fff'],
  [5, '#FFC960', '#665EF3'],
  [7, '#FC916B', '#fff'],
  [17, '#FC916B', '#21605A'],
  [9, '#B0DCD8', '#242D30'],
])('colours the thumbnail of hash %s', (hash, background, mark) => {
  expect(thumbnailColors(hash)).toEqual({ background, mark });
});

it('tells of failed lists once, tries again, and offers a new analysis when there is none to compare with', async () => {
  const server = startTestServer();
  const startAnalysis = jest.spyOn(AnalysisCreator, 'startAnalysis').mockResolvedValue();
  const onChange = jest.fn();
  drawScreen(
    <HorseComparisonSection analysisId="open" pace="trot" onCompareAnalysisChange={onChange} />,
    createStore(),
  );
  const press = async (text: string) => {
    const control = await screen.findByText(text);
    await act(async () => fireEvent.click(control));
  };
  await press('Compare');
  await press('Compare');
  await press('OK');
  expect(server.requests).toHaveLength(2);

  server.answer('GET /trask-tools/analysis/horse/comparisons/tovanik?pace=trot', { analyses: [] });
  server.answer('GET /trask-tools/analysis/horse/comparisons/my', { analyses: [] });
  await press('Compare');
  await press('New Analysis');
  expect(startAnalysis).toHaveBeenCalledWith({ trackingMode: 'horse' });
  expect(onChange).not.toHaveBeenCalled();
});

it('renews the chosen analysis when it may have changed, and leaves it when another one has', async () => {
  const chosen = { id: 'chosen', name: 'Before', pace: 'trot', hash: 1 } as HorseComparisonAnalysis;
  const server = startTestServer();
  server.answer('GET /trask-tools/analysis/horse/comparisons/my', { analyses: [{ ...chosen, name: 'After' }] });
  const onChange = jest.fn();
  drawScreen(
    <HorseComparisonSection
      analysisId="open"
      pace="trot"
      compareAnalysis={chosen}
      onCompareAnalysisChange={onChange}
    />,
    createStore(),
  );
  await act(async () => AnalysesListDataSource.invalidate({ invalidateIds: ['another'] }));
  expect(server.requests).toEqual([]);
  await act(async () => AnalysesListDataSource.invalidate({ invalidateIds: ['chosen'] }));
  expect(onChange).toHaveBeenCalledWith({ ...chosen, name: 'After' });
});
