import type { AnimationItem } from 'lottie-web';
import { useEffect, useEffectEvent, useRef } from 'react';
import type { RemoteAnimationProps } from './contract';

const files = new Map<string, Promise<string>>();

const download = async (uri: string) => {
  try {
    const answer = await fetch(uri);
    if (!answer.ok) throw new Error(`The animation was answered with ${answer.status}.`);
    return await answer.text();
  } catch (error) {
    files.delete(uri);
    throw error;
  }
};

/** As text: the player changes the record that it is given, so each needs its own. */
const loadFile = (uri: string) => {
  const file = files.get(uri) ?? download(uri);
  files.set(uri, file);
  return file;
};

/** Builds nothing before it is first seen, and rests out of sight. Gives the operation that ends it. */
const playWhileSeen = (container: HTMLElement, uri: string, onError: (error: unknown) => void) => {
  let animation: AnimationItem | undefined;
  let isSeen = false;

  const play = async () => {
    // The light player runs no expressions, so a file from outside brings no code along.
    const [{ default: lottie }, file] = await Promise.all([
      import('lottie-web/build/player/lottie_light'),
      loadFile(uri),
    ]);
    if (!isSeen) return;
    animation ??= lottie.loadAnimation({ container, loop: true, autoplay: false, animationData: JSON.parse(file) });
    // Otherwise it draws more frames than the file has.
    animation.setSubframe(false);
    if (!matchMedia('(prefers-reduced-motion: reduce)').matches) animation.play();
  };

  const observer = new IntersectionObserver((changes) => {
    isSeen = changes.at(-1)?.isIntersecting ?? false;
    if (isSeen) play().catch(onError);
    else animation?.pause();
  });
  observer.observe(container);

  return () => {
    isSeen = false;
    observer.disconnect();
    animation?.destroy();
  };
};

/** Plays in a loop. */
export const RemoteAnimation = ({ uri, size, onError }: RemoteAnimationProps) => {
  const container = useRef<HTMLDivElement>(null);
  const report = useEffectEvent(onError);
  useEffect(() => (container.current ? playWhileSeen(container.current, uri, report) : undefined), [uri]);
  return <div ref={container} aria-hidden style={{ width: size, height: size, contain: 'strict' }} />;
};
