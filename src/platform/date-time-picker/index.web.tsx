import { createElement, useEffect, useRef } from 'react';
import { faces } from '../browser/pageStyle';
import { openSheet } from '../browser/sheet';
import { words } from '../browser/words';
import { device } from '../device';
import type { DateTimePickerProps } from './contract';
import { fromFieldValue, toFieldValue } from './fieldValue';

export type { DateTimePickerProps } from './contract';

const titleOf = (mode: DateTimePickerProps['mode']) => (mode === 'date' ? words.pickDate : words.pickTime);

const limitsOf = ({ mode, min, max }: DateTimePickerProps) =>
  mode === 'date' ? { min: toFieldValue(mode, min), max: toFieldValue(mode, max) } : {};

const FIELD_STYLE = {
  alignSelf: 'center',
  width: '100%',
  maxWidth: 280,
  boxSizing: 'border-box',
  minHeight: 52,
  margin: '16px 0',
  padding: '0 14px',
  border: '1px solid #d5f0ec',
  borderRadius: 8,
  font: `20px/1 ${faces.bold}`,
  textAlign: 'center',
  color: '#242D30',
  background: '#fff',
  accentColor: '#00795a',
};

/** A browser's own field is its spinner: on a phone it opens one. */
const InlinePicker = (props: DateTimePickerProps) => {
  const { mode, value, onChange } = props;
  return createElement('input', {
    type: mode,
    'aria-label': titleOf(mode),
    defaultValue: toFieldValue(mode, value),
    ...limitsOf(props),
    style: FIELD_STYLE,
    onChange: ({ currentTarget }: { currentTarget: HTMLInputElement }) => {
      const date = fromFieldValue(mode, currentTarget.value, value);
      if (date) onChange(date);
    },
  });
};

const askForDate = async (props: DateTimePickerProps, signal: AbortSignal): Promise<Date | undefined> => {
  const { mode, value } = props;
  const field = document.createElement('input');
  Object.assign(field, { type: mode, value: toFieldValue(mode, value), ...limitsOf(props) });
  field.setAttribute('aria-label', titleOf(mode));
  const isPicked = await openSheet({
    title: titleOf(mode),
    content: field,
    buttons: { [words.cancel]: false, [words.ok]: true },
    signal,
  });
  return isPicked ? fromFieldValue(mode, field.value, value) : undefined;
};

const DialogPicker = (props: DateTimePickerProps) => {
  const opening = useRef(props);
  useEffect(() => {
    const { onChange } = opening.current;
    const leaving = new AbortController();
    askForDate(opening.current, leaving.signal).then((date) => {
      if (!leaving.signal.aborted) onChange(date);
    });
    return () => leaving.abort();
  }, []);
  return null;
};

export const DateTimePicker = device.os === 'android' ? DialogPicker : InlinePicker;
