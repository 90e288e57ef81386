import type { Outline } from '@/core/horse-figure/geometry';
import {
  fading,
  gauge,
  group,
  joint,
  knots,
  line,
  mirrored,
  riderTemplate,
  seam,
  shape,
  THIGH_FILL,
  tones,
} from './drawing';

const SPINE = 153.1;

const onTheRight = (outline: Outline) => mirrored(outline, SPINE);

/** From the left half, which begins and ends on the spine. */
const symmetric = (half: string) => {
  const left = knots(half);
  return [...left, ...onTheRight(left.slice(1, -1)).reverse()];
};

const mount = group(
  'mount',
  shape(symmetric('153.1 219, 130 222, 112 238, 101 264, 99 290!, 113 290!, 126 262, 153.1 250'), tones.pad),
  shape(symmetric('153.1 208, 132 207, 122 216, 123 231, 134 238, 153.1 236'), tones.saddle),
  shape(
    symmetric(
      '153.1 241, 138 242, 120 251, 108 272, 105 298, 110 328, 120 354, 124 380!, 141 380!, 144 352, 153.1 322!',
    ),
    fading.legs,
  ),
  shape(
    knots(
      '153.1 250!, 146.5 256, 145.5 274, 143 300, 139 326, 139.5 352, 146 374!, 147.5 356!, 156 379!, 157 358!, 168 376!, 166 354!, 175 364!, 170.5 342, 167 318, 162.5 294, 160.5 274, 159.7 256',
    ),
    fading.tail,
  ),
  seam('M151 272C151 296 146 318 147.5 346M156 284C158 306 157 322 161 344', tones.horse, 0.9),
);

const torso = symmetric(
  '153.1 101, 142 103, 131 108, 124 118, 124.5 132, 128 150, 131.5 170, 128 190, 122.5 206, 126 219, 139 225, 153.1 224',
);
const shoulder = knots('156 97!, 144 98.5, 134 102, 124 103, 118 110, 122 124, 140 130, 156 126!');

// The forearm points away from the camera and toward the withers, so it is short.
const arm = knots(
  '125 103.6, 133 107, 134.6 118, 133.4 138, 132.4 156, 132 166, 124.6 172.4, 116.8 165, 115.6 142, 115 120, 117.4 108',
);
const forearm = knots('123 157, 133 154.5, 148 152, 159 149, 166 152, 165 159.5, 154 163, 137 169.5, 123 172');
const thigh = knots(
  '129 190, 141 196, 144 211, 142 236, 139.6 258, 138.6 272, 128.8 281, 119 272, 116.6 254, 114.4 228, 115 207, 119 195',
);
const knee = knots('128.8 267, 138.6 272, 138 286, 128.8 290, 119.4 286, 118.8 272');
const boot = knots(
  '118.2 277!, 128 281, 139 284!, 140 300, 138.4 320, 135.6 341, 135.8 355, 128.9 361, 122 355, 122 341, 118.6 320, 117 298',
);
const foot = knots('122 350, 135.8 350, 137 360, 136.4 369!, 121.4 369!, 114 366!, 113.6 361, 118.5 357');
const stirrup = 'M128.9 345C116 347 111 358 112 369.5H140.6C142 358 139 347 128.9 345Z';

const head = group(
  'head',
  shape(symmetric('153.1 80, 144.6 82, 145 94, 144 100, 153.1 102'), tones.skin),
  shape(symmetric('153.1 95, 144.2 96!, 141 106, 153.1 112'), tones.jacket),
  shape(symmetric('153.1 66, 138 70, 135.6 76, 138 82.5, 143 88, 153.1 92'), tones.skin),
  shape(symmetric('153.1 70, 140 72, 142 83, 148 90, 153.1 92'), tones.foot),
  shape(symmetric('153.1 52.6, 142 56, 136.4 66, 137 77!, 144 80.5, 153.1 81.6'), tones.jacket),
  shape(knots('153.1 82!, 148 87, 147.6 95, 150 102, 155 107!, 158.4 97, 158.2 87'), tones.foot),
  line('neck-line', [153, 99.2471], [153, 69.7864]),
);

const iron = (flip = '') =>
  `<path d="${stirrup}"${flip} stroke="${tones.saddle}" stroke-width="2.2" stroke-linejoin="round"/>`;

const lowerLeg = (side: (outline: Outline) => Outline) => [
  shape(side(knee), tones.thigh),
  shape(side(foot), tones.foot),
  shape(side(boot), tones.limb),
];
const upperArm = (side: (outline: Outline) => Outline) => [
  shape(side(forearm), tones.jacket),
  shape(side(arm), tones.jacket),
];
const onTheLeft = (outline: Outline) => outline;

/** A rider seen from behind, with arms and legs hanging straight down. */
export const backViewTemplate = riderTemplate(
  group(
    'back',
    mount,
    shape(torso, tones.jacket, 'torso'),
    shape(shoulder, tones.jacket, 'left-shoulder'),
    shape(onTheRight(shoulder), tones.jacket, 'right-shoulder'),
    gauge(
      'head-quality',
      { center: [152.92, 100.45], inner: 48.2, outer: 61.9 },
      ['head-bad', '#FD926C', -40, 40],
      ['head-ok', '#FFCA61', -7, 7],
      ['head-green', '#00C68E', -2, 2],
    ),
    group(
      'right-upper-leg',
      shape(onTheRight(thigh), THIGH_FILL),
      line('right-upper-leg-line', [177.594, 205.244], [177.596, 273.851]),
    ),
    group(
      'left-upper-leg',
      shape(thigh, THIGH_FILL),
      line('left-upper-leg-line', [128.406, 205.244], [128.404, 273.851]),
    ),
    group(
      'right-foot',
      iron(` transform="translate(${2 * SPINE} 0) scale(-1 1)"`),
      ...lowerLeg(onTheRight),
      line('right-foot-line', [177.508, 356.123], [177.705, 273.417]),
    ),
    group('left-foot', iron(), ...lowerLeg(onTheLeft), line('left-foot-line', [128.899, 354.934], [128.902, 272.227])),
    line('right-hip-line', [178, 204.529], [153.5, 204.529]),
    line('left-hip-line', [152.905, 204.529], [128.405, 204.529]),
    group('right-arm', ...upperArm(onTheRight), line('right-arm-line', [180.917, 164.972], [180.921, 111.025])),
    group('left-arm', ...upperArm(onTheLeft), line('left-arm-line', [124.775, 164.745], [124.772, 110.798])),
    line('right-shoulder-line', [181, 111.529], [156, 111.529]),
    line('left-shoulder-line', [150, 111.529], [125, 111.529]),
    gauge(
      'torso-quality',
      { center: [152.92, 202.45], inner: 48.2, outer: 61.9 },
      ['torso-bad', '#FD926C', -19.6, 20],
      ['torso-ok', '#FFCA61', -10, 10],
      ['torso-good', '#00C68E', -4, 4],
    ),
    line('torso-line', [153.227, 204.982], [153, 111.529]),
    head,
    joint('right-foot', [177.508, 356.123]),
    joint('left-foot', [128.899, 355.028]),
    joint('right-knee', [177.595, 271.821]),
    joint('left-knee', [128.861, 271.823]),
    joint('right-hip', [177.454, 204.529]),
    joint('left-hip', [129, 204.529]),
    joint('hip', [153.227, 204.982]),
    joint('right-arm', [180.743, 164.745]),
    joint('left-arm', [124.626, 164.745]),
    joint('right-shoulder', [180.743, 111.529]),
    joint('left-shoulder', [125.257, 111.529]),
    joint('torso', [153, 111.529]),
    joint('neck', [152.866, 99.2471]),
    joint('head', [153.114, 69.7864]),
  ).replace('<g id="back"', '$& clip-path="url(#frame)"'),
);
