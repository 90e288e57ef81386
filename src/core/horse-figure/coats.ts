/** A colour for each part. `far` is for the legs and the ear on the other side. */
export type Coat = Record<
  | 'body'
  | 'far'
  | 'mane'
  | 'hoof'
  | 'eye'
  | 'leather'
  | 'boot'
  | 'iron'
  | 'helmet'
  | 'pad'
  | 'jacket'
  | 'breeches'
  | 'skin',
  string
>;

/** Against the light: one dark tone, a lighter one for the far legs, and one for what sets the rider off. */
export const silhouette = (near: string, far = near, accent = far): Coat => ({
  body: near,
  far,
  mane: near,
  hoof: near,
  eye: near,
  leather: near,
  boot: accent,
  iron: accent,
  helmet: near,
  pad: far,
  jacket: near,
  breeches: accent,
  skin: near,
});

const turnout = {
  hoof: '#3b3532',
  eye: '#17110f',
  leather: '#4a2c1d',
  boot: '#1b1717',
  iron: '#aab2b4',
  helmet: '#1b1717',
  pad: '#f1f6f2',
  jacket: '#21605a',
  breeches: '#e9dcc3',
  skin: '#e9b895',
};

export const coats = {
  bay: { ...turnout, body: '#82492b', far: '#5d321e', mane: '#201715' },
  chestnut: { ...turnout, body: '#b9632f', far: '#8f4721', mane: '#e8bd84' },
  grey: { ...turnout, body: '#e4e6e2', far: '#b4bcba', mane: '#7f8a8b' },
} satisfies Record<string, Coat>;
