import { LogBox } from 'react-native';
import { keepLastLines } from '@/platform/text-lines';

LogBox.ignoreAllLogs();
keepLastLines();
