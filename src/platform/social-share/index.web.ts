import { note } from '../browser/journal';
import { offerCopy } from '../browser/offerCopy';
import { shareByBrowser } from '../browser/shareByBrowser';
import type { SharedFile, SocialShare } from './contract';

export type { StoryApp } from './contract';

const offerPicture = ({ url, type, title }: SharedFile, picture: Blob) => {
  const content = document.createElement('img');
  content.src = url;
  content.alt = title;
  content.style.cssText = 'display: block; margin: auto; max-width: 100%; max-height: 60vh; border-radius: 10px';
  return offerCopy(title, content, async () => navigator.clipboard.write([new ClipboardItem({ [type]: picture })]));
};

const openFile = async (shared: SharedFile) => {
  note('shared', shared);
  const { url, type, title, message } = shared;
  const file = new File([await (await fetch(url)).blob()], `tovanik.${type.split('/')[1]}`, { type });
  const content = { files: [file], title, text: message };
  // Most browsers on a computer have no share sheet.
  return navigator.canShare?.(content) ? shareByBrowser(content) : offerPicture(shared, file);
};

/** A browser can't open another app: a picture meant for one goes to the share sheet. */
export const socialShare: SocialShare = {
  findStoryApps: async () => ({ instagram: false, facebook: false }),
  openStory: async (app, story) => {
    if (!('backgroundImage' in story)) throw new Error("A browser can't open another app's story.");
    note('story', { app, ...story });
    return openFile({ url: story.backgroundImage, type: story.type ?? 'image/png', title: story.title ?? '' });
  },
  openSnapchat: openFile,
  openFile,
};
