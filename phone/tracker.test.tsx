import { act, render, screen } from '@testing-library/react-native';
import { MarnfeldLive, MarnfeldModule } from '@/platform/tracker';

const endPage = () => {
  const [page] = screen.UNSAFE_root.findAll(({ props }: { props: object }) => 'onRenderProcessGone' in props);
  act(() => page?.props.onRenderProcessGone());
};
const start = () => MarnfeldModule.startLiveTracking({ trackingMode: 'rider', isColoredPreview: true });

test('the camera starts again after the system has ended its page in the background, however late it tells', async () => {
  render(<MarnfeldLive />);
  await act(start);
  await act(MarnfeldModule.stopLiveTracking);
  endPage();
  await act(start);
  await act(MarnfeldModule.stopLiveTracking);

  const starting = start();
  endPage();
  await act(() => starting);
});
