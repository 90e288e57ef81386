import { loadAsync } from 'expo-font';

/** Each file as `require` gives it, by the name that styles use. */
export const loadFontFiles = (files: Record<string, number>) => loadAsync(files);
