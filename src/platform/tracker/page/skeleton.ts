import type { Joint, Landmarks } from '../measuring/landmarks';

const BONE_COLOR = '#01FFB7';
const JOINT_COLOR = '#FFFFFF';

const BONES: [Joint, Joint][] = [
  ['leftShoulder', 'rightShoulder'],
  ['leftHip', 'rightHip'],
  ...(['left', 'right'] as const).flatMap((side): [Joint, Joint][] => [
    [`${side}Ear`, `${side}Shoulder`],
    [`${side}Shoulder`, `${side}Elbow`],
    [`${side}Elbow`, `${side}Wrist`],
    [`${side}Shoulder`, `${side}Hip`],
    [`${side}Hip`, `${side}Knee`],
    [`${side}Knee`, `${side}Ankle`],
  ]),
];

export const drawSkeleton = (surface: CanvasRenderingContext2D, body: Landmarks) => {
  const width = Math.max(surface.canvas.width, surface.canvas.height) / 320;
  const bones = new Path2D();
  const joints = new Path2D();
  for (const [from, to] of BONES.map((ends) => ends.map((joint) => body[joint]))) {
    if (!from || !to) continue;
    bones.moveTo(from.x, from.y);
    bones.lineTo(to.x, to.y);
    for (const { x, y } of [from, to]) {
      joints.moveTo(x, y);
      joints.arc(x, y, width, 0, 2 * Math.PI);
    }
  }
  Object.assign(surface, { lineWidth: width, strokeStyle: BONE_COLOR, fillStyle: JOINT_COLOR });
  surface.stroke(bones);
  surface.fill(joints);
};
