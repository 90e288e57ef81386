import { LogBox, RefreshControl } from 'react-native';
import { colors } from '@/core/theme';

LogBox.ignoreAllLogs();

/** The spinner's colour: the first on iOS, the second on Android. */
Object.assign(RefreshControl, { defaultProps: { tintColor: colors.lightgray, colors: [colors.tovanikGreen] } });
