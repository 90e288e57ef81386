/**
 * Runs in a page: a rider at walk before the rising sun. `draw(t)` draws the moment t of the clip, from 0 to 1; at 1
 * everything is back in its place, so that the clip can repeat.
 */
const W = 576;
const H = 1024;
const TURN = Math.PI * 2;
const STRIDES = 10;
const HORIZON = 0.505 * H;
const RIDGE = 0.585 * H;

const canvas = document.createElement('canvas');
canvas.width = 720;
canvas.height = 1280;
document.body.append(canvas);
const c = canvas.getContext('2d');
c.scale(canvas.width / W, canvas.height / H);

const mix = (a, b, x) => a + (b - a) * x;
const fraction = (x) => x - Math.floor(x);
const random = (seed) => fraction(Math.sin(seed * 127.1 + 311.7) * 43758.5453);

const gradient = (y0, y1, stops) => {
  const g = c.createLinearGradient(0, y0, 0, y1);
  for (const [at, colour] of stops) g.addColorStop(at, colour);
  return g;
};

const sky = () => {
  c.fillStyle = gradient(0, HORIZON + 40, [
    [0, '#0b3231'],
    [0.35, '#134b48'],
    [0.62, '#2f7068'],
    [0.8, '#7a9a80'],
    [0.92, '#e0b487'],
    [1, '#f6cf9c'],
  ]);
  c.fillRect(0, 0, W, H);
};

const SUN = { x: 0.56 * W, y: HORIZON - 34 };
const sun = (t) => {
  const breath = 1 + 0.03 * Math.sin(TURN * t);
  const glow = (radius, stops) => {
    const g = c.createRadialGradient(SUN.x, SUN.y, 0, SUN.x, SUN.y, radius * breath);
    for (const [at, colour] of stops) g.addColorStop(at, colour);
    c.fillStyle = g;
    c.fillRect(0, 0, W, H);
  };
  glow(420, [
    [0, 'rgba(255,214,160,.55)'],
    [0.35, 'rgba(250,190,130,.22)'],
    [1, 'rgba(250,190,130,0)'],
  ]);
  glow(120, [
    [0, 'rgba(255,240,210,.95)'],
    [0.3, 'rgba(255,228,180,.6)'],
    [1, 'rgba(255,220,170,0)'],
  ]);
  c.fillStyle = '#fff6e2';
  c.beginPath();
  c.arc(SUN.x, SUN.y, 33, 0, TURN);
  c.fill();
};

const clouds = (t) => {
  for (let i = 0; i < 16; i++) {
    const width = mix(160, 420, random(i));
    const x = fraction(random(i + 50) + t) * (W + width * 2) - width;
    const y = mix(0.2 * H, HORIZON - 20, Math.sqrt(random(i + 90)));
    const height = mix(5, 13, random(i + 20));
    const near = y / HORIZON;
    const g = c.createRadialGradient(0, 0, 0, 0, 0, 1);
    const tone = near > 0.72 ? '255,214,170' : '150,190,176';
    g.addColorStop(0, `rgba(${tone},${0.16 * near})`);
    g.addColorStop(1, `rgba(${tone},0)`);
    c.save();
    c.translate(x, y);
    c.scale(width / 2, height);
    c.fillStyle = g;
    c.fillRect(-1, -1, 2, 2);
    c.restore();
  }
};

/** Hills repeat after `period` and pass by once or a few times in a whole clip. */
const hills = (t, { base, height, period, laps, seed, top, bottom, trees = 0 }) => {
  const shift = t * laps * period;
  const profile = (x) => {
    const a = ((x + shift) / period) * TURN;
    return (
      base -
      height * (0.5 * Math.sin(a + seed) + 0.3 * Math.sin(2 * a + seed * 2.3) + 0.2 * Math.sin(5 * a + seed * 4.1))
    );
  };
  c.fillStyle = gradient(base - height, base + 130, [
    [0, top],
    [1, bottom],
  ]);
  c.beginPath();
  c.moveTo(0, H);
  for (let x = 0; x <= W; x += 3) c.lineTo(x, profile(x));
  c.lineTo(W, H);
  c.fill();
  c.fillStyle = top;
  for (let i = 0; i < trees; i++) {
    const at = random(i * 3 + seed) * period;
    for (let lap = -1; lap <= 2; lap++) {
      const x = at + lap * period - (shift % period);
      if (x < -40 || x > W + 40) continue;
      pine(x, profile(x) + 5, mix(22, 52, random(i + seed * 7)));
    }
  }
};

const pine = (x, y, size) => {
  c.beginPath();
  c.moveTo(x, y - size);
  for (let s = 1; s <= 5; s++) {
    const w = size * 0.045 * s + size * 0.03;
    c.lineTo(x + w, y - size + (size * s) / 5.4);
    c.lineTo(x + w * 0.5, y - size + (size * s) / 5.4 - size * 0.02);
  }
  for (let s = 5; s >= 1; s--) {
    const w = size * 0.045 * s + size * 0.03;
    c.lineTo(x - w * 0.5, y - size + (size * s) / 5.4 - size * 0.02);
    c.lineTo(x - w, y - size + (size * s) / 5.4);
  }
  c.fill();
};

const mist = (t, y, height, alpha, seed, laps) => {
  for (let i = 0; i < 9; i++) {
    const width = mix(300, 620, random(i + seed));
    const x = fraction(random(i + seed + 9) - t * laps) * (W + width * 2) - width;
    c.save();
    c.translate(x, y + mix(-12, 12, random(i + seed + 30)));
    c.scale(width / 2, height);
    const g = c.createRadialGradient(0, 0, 0, 0, 0, 1);
    g.addColorStop(0, `rgba(250,222,190,${alpha})`);
    g.addColorStop(1, 'rgba(250,222,190,0)');
    c.fillStyle = g;
    c.fillRect(-1, -1, 2, 2);
    c.restore();
  }
};

// The horse: 100 units from the ground to the withers, facing right, its middle above 0.
const limb = (points, widths) => {
  for (let i = 0; i + 1 < points.length; i++) {
    const [ax, ay] = points[i],
      [bx, by] = points[i + 1];
    const length = Math.hypot(bx - ax, by - ay) || 1;
    const nx = (by - ay) / length,
      ny = -(bx - ax) / length;
    const wa = widths[i] / 2,
      wb = widths[i + 1] / 2;
    c.beginPath();
    c.moveTo(ax + nx * wa, ay + ny * wa);
    c.lineTo(bx + nx * wb, by + ny * wb);
    c.lineTo(bx - nx * wb, by - ny * wb);
    c.lineTo(ax - nx * wa, ay - ny * wa);
    c.fill();
    c.beginPath();
    c.arc(bx, by, wb, 0, TURN);
    c.fill();
  }
};

/** The joint between two bones; `side` says to which side it bends. */
const joint = ([ax, ay], [bx, by], first, second, side) => {
  const d = Math.min(Math.hypot(bx - ax, by - ay), first + second - 0.01);
  const along = (first * first - second * second + d * d) / (2 * d);
  const off = Math.sqrt(Math.max(0, first * first - along * along)) * side;
  const ux = (bx - ax) / d,
    uy = (by - ay) / d;
  return [ax + ux * along + uy * off, ay + uy * along - ux * off];
};

const STANCE = 0.62,
  REACH = 21;
const leg = (phase, { top, first, second, side, widths, offset }) => {
  const p = fraction(phase);
  const isDown = p < STANCE;
  const swing = isDown ? 0 : (p - STANCE) / (1 - STANCE);
  const ease = 0.5 - 0.5 * Math.cos(Math.PI * swing);
  const x = offset + (isDown ? mix(REACH, -REACH, p / STANCE) : mix(-REACH, REACH, ease));
  const lift = Math.sin(Math.PI * swing) * (isDown ? 0 : 1);
  const fold = isDown
    ? p > STANCE * 0.85
      ? ((p - STANCE * 0.85) / (STANCE * 0.15)) * 0.5
      : 0
    : mix(0.5, 0, swing) + lift * 0.9;
  const fetlock = [x - 4 - fold * 3, -12 - lift * 11 - fold * 3];
  const angle = mix(0.95, 2.5, Math.min(1, fold));
  const hoof = [fetlock[0] + Math.cos(angle) * 9, fetlock[1] + Math.sin(angle) * 9];
  const middle = joint(top, fetlock, first, second, side);
  limb([top, middle, fetlock, hoof], widths);
  c.save();
  c.translate(hoof[0], hoof[1]);
  c.rotate(angle - 0.95);
  c.beginPath();
  c.moveTo(-3.6, -2.5);
  c.lineTo(3, -3);
  c.lineTo(6, 3.4);
  c.lineTo(-4.2, 3.4);
  c.fill();
  c.restore();
};

const FRONT = { top: [27, -66], first: 30, second: 27.5, side: 1, widths: [17, 8.4, 6, 5.4], offset: 28 };
const HIND = { top: [-29, -72], first: 34, second: 33, side: -1, widths: [25, 9.6, 6.4, 5.6], offset: -34 };

const curve = (path) => {
  c.fill(new Path2D(path));
};

const horse = (t) => {
  const stride = t * STRIDES;
  const beat = Math.sin(TURN * 2 * stride);
  const far = '#123f3d',
    near = '#082726';
  c.fillStyle = far;
  leg(stride + 0.5 + 0.25, FRONT);
  leg(stride + 0.5, HIND);
  c.fillStyle = near;
  c.save();
  c.translate(0, beat * 0.7);
  // tail
  const sway = Math.sin(TURN * stride) * 2.5;
  curve(
    `M-43 -93 C-54 -95 -59 -84 -58 -70 C-57 -56 ${-62 + sway} -46 ${-60 + sway} -30 C${-52 + sway} -38 -49 -50 -49 -62 C-49 -74 -48 -82 -43 -86 Z`,
  );
  // trunk
  curve(
    'M18 -101 C8 -96 -6 -94 -16 -97 C-28 -102 -40 -100 -45 -90 C-49 -80 -47 -68 -38 -60 C-30 -55 -20 -57 -8 -55 C6 -51 20 -54 30 -58 C40 -62 45 -74 41 -84 L34 -98 Z',
  );
  // neck and head nod with the steps
  c.save();
  c.translate(32, -84);
  c.rotate(0.05 + beat * 0.035);
  curve(
    'M-16 -15 C-8 -22 2 -38 18 -50 C22 -53 27 -55 31 -54 L32.5 -61 L35.5 -55 L37.5 -60.5 L38.5 -52 C41 -50 43 -46 45 -41 L55 -24 C57 -20 56 -16 52 -15 C49 -14 46 -15 44 -18 L35 -27 C31 -29 28 -30 26 -30 C22 -22 16 -8 11 6 L-4 14 Z',
  );
  // mane
  curve('M-14 -16 C-6 -26 6 -42 20 -53 C26 -57 31 -57 33 -53 C26 -50 14 -38 6 -26 C0 -18 -6 -14 -14 -16 Z');
  c.restore();
  // rider
  const lean = Math.sin(TURN * 2 * stride + 0.6) * 0.018;
  c.save();
  c.translate(3, -100);
  c.rotate(lean);
  curve('M-10 4 C-14 -3 -9 -10 -8 -16 C-8 -24 -7 -30 -5 -33 C-2 -38 7 -38 9 -33 C11 -24 9 -12 12 -3 L16 6 Z');
  c.fillStyle = '#0f3735';
  limb(
    [
      [0, -1],
      [15, 9],
      [8, 31],
      [15, 34],
    ],
    [13, 9.5, 6, 4.4],
  );
  c.fillStyle = near;
  limb(
    [
      [3, -31],
      [9, -17],
      [24, -13],
    ],
    [7.5, 5.6, 3.8],
  );
  c.beginPath();
  c.ellipse(4, -46, 6.4, 7.4, 0, 0, TURN);
  c.fill();
  curve('M-4.5 -46 C-5 -56 13 -57 12.5 -48 L17 -46.5 L12 -45.6 Z');
  limb(
    [
      [3, -40],
      [2, -34],
    ],
    [5, 6],
  );
  c.restore();
  c.strokeStyle = near;
  c.lineWidth = 0.9;
  c.beginPath();
  c.moveTo(27, -113);
  c.quadraticCurveTo(52, -104, 80, -106);
  c.stroke();
  c.restore();
  leg(stride + 0.25, FRONT);
  leg(stride, HIND);
};

const grass = (t, { base, period, laps, colour, blades, size }) => {
  const shift = fraction(t * laps) * period;
  c.strokeStyle = colour;
  c.lineCap = 'round';
  for (let i = 0; i < blades; i++) {
    for (let lap = 0; lap < Math.ceil(W / period) + 1; lap++) {
      const x = random(i) * period + lap * period - shift;
      if (x < -20 || x > W + 20) continue;
      const h = mix(0.4, 1, random(i + 400)) * size;
      const bend = mix(-4, 6, random(i + 800)) + Math.sin(TURN * (t * 4 + random(i + 60))) * 2;
      c.lineWidth = mix(0.8, 1.8, random(i + 200));
      c.beginPath();
      c.moveTo(x, base + 4);
      c.quadraticCurveTo(x, base - h * 0.6, x + bend, base - h);
      c.stroke();
    }
  }
};

const SCALE = 1.16;
// The ground passes as fast as the hooves push it.
const GROUND = ((REACH * 2) / STANCE) * SCALE * STRIDES;

window.draw = (t) => {
  sky();
  clouds(t);
  sun(t);
  hills(t, { base: HORIZON + 6, height: 26, period: 900, laps: 0, seed: 1.2, top: '#7f9c86', bottom: '#a9b08f' });
  mist(t, HORIZON + 26, 26, 0.3, 3, 1);
  hills(t, { base: HORIZON + 34, height: 20, period: 700, laps: 0, seed: 4, top: '#4a7a70', bottom: '#86998092' });
  hills(t, {
    base: HORIZON + 50,
    height: 14,
    period: GROUND / 6,
    laps: 1,
    seed: 2.2,
    top: '#2f655e',
    bottom: '#6d8a7a',
    trees: 16,
  });
  mist(t, HORIZON + 66, 22, 0.32, 70, 1);
  // the ridge
  c.fillStyle = gradient(RIDGE - 6, H, [
    [0, '#0a2c2b'],
    [0.25, '#0a2e2d'],
    [1, '#0b3534'],
  ]);
  c.fillRect(0, RIDGE, W, H - RIDGE);
  grass(t, { base: RIDGE, period: GROUND / 2, laps: 2, colour: '#0a2c2b', blades: 130, size: 11 });
  c.save();
  c.translate(0.47 * W, RIDGE + 1);
  c.scale(SCALE, SCALE);
  horse(t);
  c.restore();
  grass(t, { base: RIDGE + 5, period: GROUND / 2, laps: 2, colour: '#072423', blades: 170, size: 13 });
};
