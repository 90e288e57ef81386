import { boneEnd, clamp, mix } from './geometry';
import { bentForeleg, type Carriage, clearanceOf, hindLeg, hipOf, type Skeleton, trunkFrame } from './skeleton';

/** Each row goes through take-off, rising, the top, the way down and landing. Legs' angles are the trunk's own. */
const moments = {
  rise: [0, 36, 48, 36, 0],
  pitch: [33, 21, 0, -19, -29],
  bascule: [1, 5, 8, 5, 0],
  neck: [24, 14, 10, 32, 60],
  face: [48, 42, 33, 32, 36],
  elbowAhead: [6, 9, 10, 9, 7],
  forearm: [64, 100, 106, 72, 40],
  knee: [108, 130, 136, 45, 0],
  foreCurl: [40, 48, 50, 20, -30],
  hindSwing: [-52, -54, -50, -40, -12],
  hindReach: [77, 78, 69, 54, 56],
  hindPastern: [-15, -60, -80, -75, -40],
};

/** A jump from the hind hooves' last push (0) to the first forehoof's landing (1). */
export const jumping = (phase: number): Skeleton => {
  const step = clamp(phase) * 4;
  const index = Math.min(3, Math.floor(step));
  const now = (name: keyof typeof moments) =>
    mix(moments[name][index] ?? 0, moments[name][index + 1] ?? 0, step - index);
  const pitch = now('pitch');

  const atHeight = (rise: number): Skeleton => {
    const carriage: Carriage = {
      rise,
      pitch,
      bascule: now('bascule'),
      neck: now('neck'),
      face: now('face'),
      wind: 1,
      sway: phase,
    };
    const trunk = trunkFrame(carriage);
    const fore = (lag: number) => {
      const forearm = pitch + now('forearm') - lag;
      const cannon = forearm - now('knee') * (1 - lag / 150);
      const pastern = cannon - now('foreCurl');
      return bentForeleg(trunk(32 + now('elbowAhead') - lag / 4, 60), forearm, cannon, pastern, pastern - 30);
    };
    const hind = (lag: number) => {
      const pastern = pitch + now('hindPastern') - 20 + lag;
      const fetlock = boneEnd(hipOf(trunk), pitch + now('hindSwing') + lag, now('hindReach') - lag / 6);
      return hindLeg(trunk, { fetlock, pastern, hoof: pastern - 25 });
    };
    return { ...carriage, rightFore: fore(0), leftFore: fore(14), rightHind: hind(0), leftHind: hind(8) };
  };

  const { rightFore, leftFore, rightHind, leftHind } = atHeight(0);
  const onTheGround = -Math.min(...[rightFore, leftFore, rightHind, leftHind].map(clearanceOf));
  return atHeight(Math.max(onTheGround, now('rise')));
};
