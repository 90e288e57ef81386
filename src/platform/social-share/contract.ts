export type StoryApp = 'instagram' | 'facebook';

/** The address of a file of this device, or a data URI. */
type Story = { appId: string; title?: string; type?: string } & (
  | { backgroundVideo: string }
  | { backgroundImage: string }
);

export type SharedFile = { url: string; type: string; title: string; message?: string };

/** Hands files to other apps. The answer is false when the person backed out. */
export type SocialShare = {
  findStoryApps(): Promise<Record<StoryApp, boolean>>;
  openStory(app: StoryApp, story: Story): Promise<boolean>;
  /** On Android only. */
  openSnapchat(file: SharedFile): Promise<boolean>;
  /** The system's share sheet. */
  openFile(file: SharedFile): Promise<boolean>;
};
