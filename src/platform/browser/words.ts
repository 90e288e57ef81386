export const isSwedish = navigator.language.toLowerCase().startsWith('sv');

const english = {
  ok: 'OK',
  cancel: 'Cancel',
  copy: 'Copy',
  cannotCopy: "The browser doesn't let this page copy. Mark what you see here and copy it yourself.",
  close: 'Close',
  fail: 'Fail',
  takePhoto: 'Take photo',
  pickDate: 'Pick a date',
  pickTime: 'Pick a time',
  pageSettings: 'Press the icon to the left of the address to change what this page may use.',
};

const swedish: typeof english = {
  ok: 'OK',
  cancel: 'Avbryt',
  copy: 'Kopiera',
  cannotCopy: 'Webbläsaren låter inte sidan kopiera. Markera det du ser här och kopiera det själv.',
  close: 'Stäng',
  fail: 'Misslyckas',
  takePhoto: 'Ta bild',
  pickDate: 'Välj datum',
  pickTime: 'Välj tid',
  pageSettings: 'Tryck på ikonen till vänster om adressen för att ändra vad sidan får använda.',
};

/** The few words that a phone's own system would say, in its language. */
export const words = isSwedish ? swedish : english;
