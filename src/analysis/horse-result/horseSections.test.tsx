import { NavigationContext } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react';
import { type ContextType, Profiler } from 'react';
import type { HorseMetrics } from '@/core/api/records/metrics';
import { strideFrame } from '../horse-figures/strideFrames';
import { HorseAnalyzableTime } from './HorseAnalyzableTime';
import { HorseHeadTime } from './HorseHeadTime';
import { HorseMovie } from './HorseMovie';
import { HorseJowlCarousel } from './HorseNeckCarousel';
import { HorseSimpleMetricSection } from './HorseSimpleMetricSection';

jest.mock('@/components/hooks/useMayMove', () => ({ useMayMove: () => true }));

const onLeft = (left: HorseMetrics['left']): HorseMetrics => ({ rein: 'left', left });
const shown = () => document.body.textContent?.replaceAll('\n', '');

it.each([
  [12.4, 100, 60, 'Duration 12secAnalysable 60%'],
  [90, 100, 25, 'Duration 1min 30secAnalysable 25%Filming could be improved'],
  [119.6, 100, 24, 'Duration 2min 0secAnalysable 24%Filming insufficient'],
  [60, 0, 0, 'Duration 1min 0secAnalysable N/AFilming insufficient'],
  [null, 100, null, 'Duration N/AAnalysable N/AFilming insufficient'],
])('%p seconds, of whose %p frames %p were tracked', (totalTimeSeconds, totalFrames, trackedFrames, text) => {
  render(<HorseAnalyzableTime metrics={{ totalTimeSeconds, totalFrames, trackedFrames }} />);
  expect(shown()).toBe(text);
  expect(screen.queryAllByRole('button')).toHaveLength(text.includes('Filming') ? 1 : 0);
});

it('reads only the analysed rein of each horse', () => {
  const counts = { headBehindFrames: 1, headGoodFrames: 3 };
  render(<HorseHeadTime metrics={{ rein: 'right', left: {}, right: counts }} compareMetrics={{ left: counts }} />);
  expect(shown()).toContain('Behind25%vsN/AVertical75%vsN/AIn front of0%vsN/A');
});

it("pairs the jowl's extremes with the average neck", () => {
  const metrics = onLeft({ neckAvg: 30, neckMin: 0, neckMax: 60, jowlAvg: 95, jowlMin: 89.4, jowlMax: 110 });
  const { container } = render(<HorseJowlCarousel metrics={metrics} horseName="Bella" />);
  expect(shown()).toContain('Avg angle+95°Min angle+89°Max angle+110°');
  const views = [...container.querySelectorAll('svg:has([id^="horse-neck"])')].map((svg) =>
    svg.getAttribute('viewBox'),
  );
  expect(new Set(views)).toEqual(new Set(['0 -14 320 331']));
});

it('draws a compared horse whose leg was not measured, without a value', () => {
  const { container } = render(
    <HorseSimpleMetricSection
      metric="KNEE_BEND"
      metrics={onLeft({ kneeBend: 95.2 })}
      horseName="Bella"
      compareMetrics={{ rein: null }}
      compareHorseName="Molly"
    />,
  );
  expect(shown()).toContain('BellaAvg angle265°vsMollyAvg angleN/A');
  expect(container.querySelectorAll('use')).toHaveLength(2);
});

describe('the moving horse', () => {
  beforeEach(() => jest.useFakeTimers());
  afterEach(() => jest.useRealTimers());

  const pass = (millis: number) => act(() => jest.advanceTimersByTime(millis));
  const bodies = () => [...document.querySelectorAll('svg path:nth-child(3)')].map((path) => path.getAttribute('d'));

  it('takes the mean stride time in the overlay, where a horse without one walks', () => {
    render(
      <HorseMovie
        metrics={onLeft({ strideSeconds: 1 })}
        gait="trot"
        horseName="Bella"
        compareMetrics={onLeft({ strideSeconds: 2 })}
        compareGait="mixed"
        compareHorseName="Molly"
      />,
    );
    pass(480);
    expect(bodies()).toEqual([strideFrame('trot', 480 / 1000).near, strideFrame('walk', 480 / 800).near]);

    fireEvent.click(screen.getByRole('tab', { name: 'Overlay' }));
    pass(0);
    pass(160);
    expect(bodies()).toEqual([strideFrame('trot', 640 / 900).near, strideFrame('walk', 640 / 900).near]);
    expect(shown()).toContain('BellaStride time1.0svsMollyStride timeN/A');
  });

  it('draws no component while it moves, and rests while its screen is covered', () => {
    const listeners: Record<string, () => void> = {};
    const navigation = {
      isFocused: () => true,
      addListener: (event: string, listener: () => void) => {
        listeners[event] = listener;
        return () => delete listeners[event];
      },
    } as unknown as ContextType<typeof NavigationContext>;
    const onRender = jest.fn();
    render(
      <NavigationContext value={navigation}>
        <Profiler id="movie" onRender={onRender}>
          <HorseMovie metrics={onLeft({ strideSeconds: 1 })} gait="canter" horseName="Bella" />
        </Profiler>
      </NavigationContext>,
    );
    const movesOn = () => {
      const [before] = bodies();
      pass(300);
      return bodies()[0] !== before;
    };
    expect(movesOn()).toBe(true);
    listeners.blur?.();
    expect(movesOn()).toBe(false);
    listeners.focus?.();
    expect(movesOn()).toBe(true);
    expect(onRender).toHaveBeenCalledTimes(1);
  });

  it('stands still for a stride that takes no time', () => {
    render(<HorseMovie metrics={onLeft({ strideSeconds: 0 })} gait="trot" horseName="Bella" />);
    pass(300);
    expect(bodies()).toEqual([strideFrame('trot', 0).near]);
  });
});
