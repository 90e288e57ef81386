import type { File } from 'expo-file-system';
import { type IntentLauncherParams, startActivityAsync } from 'expo-intent-launcher';

const GRANT_READ_PERMISSION = 1;

/** Hands a file to another Android app, which may read it. */
export const startActivityWithFile = (
  action: string,
  file: File,
  params: Pick<IntentLauncherParams, 'type' | 'extra'>,
) => startActivityAsync(action, { ...params, data: file.contentUri, flags: GRANT_READ_PERMISSION });
