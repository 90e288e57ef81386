import { execFile } from 'node:child_process';
import { randomUUID } from 'node:crypto';
import { basename, join } from 'node:path';
import { promisify } from 'node:util';
import type { FileStorage } from './fileStorage';

const assetsFolder = join(__dirname, '../assets');

/** No playlists: an upload must not make ffmpeg read other files. */
const input = (file: string) => ['-format_whitelist', 'mov,matroska,aac,ogg', '-i', file];

/** A new video whose sound is the voice. Fails without ffmpeg, and for a video that lies elsewhere. */
export async function layVoiceOver(files: FileStorage, videoPath: string, voicePath: string): Promise<string> {
  if (!videoPath.startsWith('/')) throw new Error('The stand-in fetches no videos.');
  const folder = await files.folder();
  const stored = (path: string) => join(folder, basename(path));
  const video = videoPath.startsWith('/pictures/') ? videoPath.replace('/pictures', assetsFolder) : stored(videoPath);
  const result = `/files/${randomUUID()}.mp4`;
  const tracks = '-map 0:v:0 -map 1:a:0 -c:v copy -c:a aac -movflags +faststart'.split(' ');
  const options = ['-nostdin', '-loglevel', 'error', ...input(video), ...input(stored(voicePath)), ...tracks];
  await promisify(execFile)('ffmpeg', [...options, stored(result)], { timeout: 60_000 });
  return result;
}
