export interface StoredPhoto {
  path: string;
  blurhash: string;
}

/** Blurhashes of the pictures in `server/assets`. */
const blurhashes: Record<string, string> = {
  'people/anna.svg': 'LfKe}rt7UGtR~XoMWBofGGbH#8jY',
  'people/erik.svg': 'LpP?55t6?Zxt~poeNKj]ERazsAay',
  'people/maja.svg': 'LjNnN?t7lAtS~VoLRoofIua#w[jZ',
  'people/oskar.svg': 'LlNAbpt7pxtR?^kCrrofi_f7n#jY',
  'people/ingrid.svg': 'LoMtw4t7O^t8~qofRjj]ERa#$ejY',
  'people/lars.svg': 'LnOM..t7%fxt~qofRkj]I=azsAf6',
  'people/elin.svg': 'LgNv$Bt7%ixv~ooLW=ofI]a}xAax',
  'people/johan.svg': 'LfO.%Cxa^*%2~qofa}ofOFa}V@ay',
  'people/sofia.svg': 'LmJvi?oz.mtk~DoLaxofpvj[Ziae',
  'people/hanna.svg': 'LdQRt#xa^,%2.mkCs-ofVxf7X3ay',
  'people/petra.svg': 'LiR2n|xa?t%L.Tj]oLofWBj@afaf',
  'people/viktor.svg': 'LkLXfKt7%%tS_NkCnhofJCa}r;jY',
  'people/freja.svg': 'LlLOTWt7p{tR~qofV@ofKPbHv}jY',
  'horses/saga.svg': 'LpK2eGR5yX%g_NtkjFni%gn*R5WV',
};

export const photo = (file: string): StoredPhoto => ({ path: `/pictures/${file}`, blurhash: blurhashes[file] ?? '' });
