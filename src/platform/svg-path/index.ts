import type { Path } from 'react-native-svg';

export type PathElement = Path;

/** Gives a drawn path another outline without drawing its component again. */
export const reshapePath = (path: PathElement | null | undefined, d: string) => path?.setNativeProps({ d });
