import { act, fireEvent, render, screen } from '@testing-library/react';
import { FormattedText } from './FormattedText';
import { ReadMore, type ReadMoreProps } from './ReadMore';

const LINE_HEIGHT = 20;
const LETTERS_A_LINE = 10;
const CUT_TO = 3;

/** Lays texts out in lines of ten letters and reports each change of height, as a browser does. */
class LayoutObserver implements ResizeObserver {
  static readonly all: LayoutObserver[] = [];
  private readonly heights = new Map<Element, number>();
  constructor(private readonly report: ResizeObserverCallback) {
    LayoutObserver.all.push(this);
  }
  observe = (element: Element) => void this.heights.set(element, -1);
  unobserve = (element: Element) => void this.heights.delete(element);
  disconnect = () => this.heights.clear();
  layOut() {
    for (const [target, height] of this.heights) {
      const next = heightOf(target);
      if (next === height) continue;
      this.heights.set(target, next);
      const none = { borderBoxSize: [], contentBoxSize: [], devicePixelContentBoxSize: [] };
      this.report([{ target, contentRect: target.getBoundingClientRect(), ...none }], this);
    }
  }
}

let isScreenCovered = false;

/** The test window forgets the number of lines, but a cut text has its own class. */
const heightOf = ({ textContent, className }: Element) => {
  if (isScreenCovered) return 0;
  const lines = Math.ceil((textContent ?? '').length / LETTERS_A_LINE);
  return LINE_HEIGHT * (className.includes('WebkitBoxOrient') ? Math.min(lines, CUT_TO) : lines);
};

const layOut = async () => {
  for (let pass = 0; pass < 4; pass++) {
    await act(async () => {
      for (const observer of LayoutObserver.all) observer.layOut();
      await new Promise((resolve) => setTimeout(resolve, 5));
    });
  }
};

const link = () => screen.queryByRole('button')?.textContent;

describe('ReadMore', () => {
  beforeAll(() => {
    globalThis.ResizeObserver = LayoutObserver;
    Object.defineProperty(HTMLElement.prototype, 'offsetHeight', {
      configurable: true,
      get() {
        return heightOf(this);
      },
    });
  });

  const long = 'x'.repeat(45);

  it.each<[string, ReadMoreProps, string | undefined]>([
    ['cuts to 3 lines', { text: long }, 'See all'],
    ['takes 0 as 3 lines', { text: long, numberOfLines: 0 }, 'See all'],
    ['never cuts with null', { text: long, numberOfLines: null }, undefined],
    ['leaves a text that fits', { text: 'x'.repeat(30) }, undefined],
  ])('%s', async (_, props, expected) => {
    render(<ReadMore {...props} />);
    await layOut();
    expect(link()).toBe(expected);
  });

  it('expands for good, or until "See less"', async () => {
    const { rerender } = render(<ReadMore text={long} />);
    await layOut();
    fireEvent.click(screen.getByText('See all'));
    expect(link()).toBeUndefined();
    rerender(<ReadMore text={long} seeLess />);
    fireEvent.click(screen.getByText('See less'));
    expect(link()).toBe('See all');
  });

  it('measures again when the text grows or shrinks', async () => {
    const { rerender } = render(<ReadMore text="short" />);
    await layOut();
    expect(link()).toBeUndefined();
    rerender(<ReadMore text={long} />);
    await layOut();
    expect(link()).toBe('See all');
    rerender(<ReadMore text="short" />);
    await layOut();
    expect(link()).toBeUndefined();
  });

  it('takes no text for cut because another screen has covered it', async () => {
    render(<ReadMore text="short" />);
    for (const isCovered of [false, true, false]) {
      isScreenCovered = isCovered;
      await layOut();
    }
    expect(link()).toBeUndefined();
  });
});

it.each([
  ['before <strong>strong</strong> after', ['before ', 'strong', ' after']],
  ['<strong>strong</strong>', ['', 'strong', '']],
  ['plain <b>text</b>', ['plain <b>text</b>', undefined, '']],
  ['a <strong>b</strong> c <strong>d</strong> e', ['a ', 'b', ' c ']],
])('FormattedText marks one run of "%s"', (text, [before, strong, after]) => {
  const { container } = render(<FormattedText strongStyle={{ color: 'red' }}>{text}</FormattedText>);
  expect(container.textContent).toBe([before, strong, after].join(''));
  expect(container.querySelector('span')?.textContent).toBe(strong);
});
