import { unstable_createElement as createElement, StyleSheet, Switch, type SwitchProps } from 'react-native';

/** In the browser the knob has a colour of its own while the switch is on. */
export const SystemSwitch = (props: SwitchProps) =>
  createElement('label', {
    style: styles.reach,
    children: <Switch {...props} {...{ activeThumbColor: props.thumbColor }} />,
  });

const styles = StyleSheet.create({
  // A press on the label is one on the switch, which is drawn only half as high as a finger needs.
  reach: { display: 'flex', padding: 12, margin: -12 },
});
