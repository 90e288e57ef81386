import { Switch, type SwitchProps } from 'react-native';

/** In the browser the knob has a colour of its own while the switch is on. */
export const SystemSwitch = (props: SwitchProps) => <Switch {...props} {...{ activeThumbColor: props.thumbColor }} />;
