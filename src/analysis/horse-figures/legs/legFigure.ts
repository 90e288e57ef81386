import { addVectors, type Vector } from '../../figures/geometry';
import { calculateRotatedPivotsCoordinates, type PivotTable } from '../../figures/pivots';
import {
  deleteSvgElements,
  getCirclesCoordinates,
  getSvgElementsByIds,
  type Places,
  setElementNewPositionAndRotation,
} from '../../figures/svgEditing';
import {
  type Arc,
  angleArc,
  axisLine,
  bodyColorOf,
  drawOnTop,
  HorseFigureColor,
  jointDot,
  type Variant,
} from '../toolkit';

export type Leg<Id extends string, Pose> = {
  template: string;
  pivotTable(pose: Pose): PivotTable<Id>;
  /** Element ids, each with the pivot at its lower end. */
  movingParts: Record<string, Id>;
  /** Path data of what hides the tops of the poses, whose colours would show round each other. */
  cover?: string;
};

type LegPose = { color: string; horizontalOffset?: number };

/** The arc of the measured angle, and the bones between which it lies as lines from joint to joint. */
export type Overlay<Id extends string> = (first: Places<Id>, last: Places<Id>) => Arc & { bones: Vector[][] };

export type Poses<Pose> = readonly [Pose, ...Pose[]];

const boneMarks = (joints: Vector[]) => [
  ...joints.slice(1).map((joint, index) => axisLine(joints[index] ?? joint, joint)),
  ...joints.map(jointDot),
];

/** One leg in several poses over each other, the last on top. */
export const createSingleHorseSvg = <Id extends string, Pose extends LegPose>(
  { template, pivotTable, movingParts, cover }: Leg<Id, Pose>,
  poses: Poses<Pose>,
  overlay: Overlay<Id>,
  mode: Variant,
) => {
  const base = template.replaceAll(HorseFigureColor.CURRENT_HORSE, bodyColorOf(mode));
  const order = Object.keys(pivotTable(poses[0])) as Id[];
  const templatePlaces = getCirclesCoordinates(base, order);
  const parts = getSvgElementsByIds(base, Object.keys(movingParts));

  const placesOf = (pose: Pose) => {
    const places = calculateRotatedPivotsCoordinates(order, pivotTable(pose), templatePlaces);
    for (const id of order) places[id] = addVectors(places[id], [pose.horizontalOffset ?? 0, 0]);
    return places;
  };

  const copies = poses.map((pose, index) => {
    const [table, places] = [pivotTable(pose), placesOf(pose)];
    return Object.entries(movingParts)
      .reduce(
        (copy, [id, pivot]) =>
          setElementNewPositionAndRotation(
            copy,
            id,
            templatePlaces[pivot],
            places[pivot],
            table[pivot].rotation,
            places[pivot],
          ),
        parts,
      )
      .replace(/fill="[^"]*"/g, `fill="${pose.color}"`)
      .replaceAll(' id="', ` id="${mode}l${index}`);
  });

  const { bones, ...arc } = overlay(placesOf(poses[0]), placesOf(poses.at(-1) ?? poses[0]));
  return drawOnTop(
    deleteSvgElements(base, [...order, ...Object.keys(movingParts)]),
    ...copies,
    cover ? `<path d="${cover}" fill="${bodyColorOf(mode)}"/>` : '',
    angleArc(arc, '#665EF3', mode),
    ...bones.flatMap(boneMarks),
  );
};
