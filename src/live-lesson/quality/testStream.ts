/** As heavy as a lesson's, and never lightened by dropping the picture: that would flatter the connection. */
export const TEST_STREAM = { resolution: '1280x720', frameRate: 30, audioFallbackEnabled: false } as const;
