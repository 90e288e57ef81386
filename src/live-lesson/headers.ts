import { withHeader } from '@/navigator/withHeader';

export const recordingNavigationOptions = withHeader('Recording.LIST_TITLE', 'General.PROFILE');

export const streamingQualityNavigationOptions = withHeader('Streaming.STREAMING_QUALITY_HEADER');
