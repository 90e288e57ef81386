const isSwedish = navigator.language.toLowerCase().startsWith('sv');

/** The few words that a phone's own system would say, in its language. */
export const words = isSwedish
  ? { ok: 'OK', cancel: 'Avbryt', copy: 'Kopiera', takePhoto: 'Ta bild', pickDate: 'Välj datum', pickTime: 'Välj tid' }
  : {
      ok: 'OK',
      cancel: 'Cancel',
      copy: 'Copy',
      takePhoto: 'Take photo',
      pickDate: 'Pick a date',
      pickTime: 'Pick a time',
    };
