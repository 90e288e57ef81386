import { File } from 'expo-file-system';
import { Linking, Platform } from 'react-native';
import Share, { Social } from 'react-native-share';
import { untilInFront } from '../app-state/whenInFront';
import { startActivityWithFile } from '../file-viewer/startActivityWithFile';
import type { SocialShare, StoryApp } from './contract';

export type { StoryApp } from './contract';

/** A phone tells only of the apps that `app.config.ts` names. */
const apps = {
  instagram: { scheme: 'instagram-stories://', packageName: 'com.instagram.android', social: Social.InstagramStories },
  facebook: { scheme: 'facebook-stories://', packageName: 'com.facebook.katana', social: Social.FacebookStories },
} as const;

const isPackageInstalled = async (packageName: string) => (await Share.isPackageInstalled(packageName)).isInstalled;

const isInstalled = async (app: StoryApp) =>
  Platform.OS === 'ios' ? Linking.canOpenURL(apps[app].scheme) : isPackageInstalled(apps[app].packageName);

/** Without the app, an iPhone would do nothing and Android open the picture in another one. */
const insistOn = async (installed: Promise<boolean>) => {
  if (!(await installed)) throw new Error('The app is not on this phone.');
};

/** Android writes a data URI to a file first, and can hand on no file of the external cache. */
const storage = { useInternalStorage: true };

/** The sharing package would announce the video to Facebook as a JPEG. */
const openFacebookVideo = (uri: string, appId: string) =>
  startActivityWithFile('com.facebook.stories.ADD_TO_STORY', new File(uri), {
    type: 'video/*',
    extra: { 'com.facebook.platform.extra.APPLICATION_ID': appId },
  });

export const socialShare: SocialShare = {
  findStoryApps: async () => ({ instagram: await isInstalled('instagram'), facebook: await isInstalled('facebook') }),
  openStory: async (app, story) => {
    await insistOn(isInstalled(app));
    // The person may have looked elsewhere while the video came, and a phone opens no app from behind another.
    await untilInFront();
    if (Platform.OS === 'android' && app === 'facebook' && 'backgroundVideo' in story) {
      await openFacebookVideo(story.backgroundVideo, story.appId);
      return true;
    }
    // Its `success` tells nothing: always true on Android, and always false on an iPhone, whose answer it misreads.
    await Share.shareSingle({ ...story, ...storage, social: apps[app].social });
    return true;
  },
  openSnapchat: async (file) => {
    await insistOn(isPackageInstalled('com.snapchat.android'));
    return (await Share.shareSingle({ ...file, ...storage, social: Social.Snapchat })).success;
  },
  openFile: async (file) => (await Share.open({ ...file, ...storage, failOnCancel: false })).success,
};
