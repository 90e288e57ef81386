export { Switch as SystemSwitch } from 'react-native';
