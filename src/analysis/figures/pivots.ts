import { addVectors, rotateVector, subVectors } from './geometry';
import {
  getCirclesCoordinates,
  type Places,
  setElementNewPosition,
  setElementNewPositionAndRotation,
} from './svgEditing';

type Pivot<Id extends string> = {
  parent: Id | null;
  /** How far the segment from the parent is turned from its direction in the template. Turns don't add up. */
  rotation: number;
  /** Its place in the table is only where its drop-angle line starts from. */
  isPositionedViaDropAngleLine?: boolean;
};

/** Parents stand before their children. */
export type PivotTable<Id extends string> = Record<Id, Pivot<NoInfer<Id>>>;

export const calculateRotatedPivotsCoordinates = <Id extends string>(
  order: readonly Id[],
  table: PivotTable<Id>,
  templatePlaces: Places<Id>,
) => {
  const places: Partial<Places<Id>> = {};
  for (const id of order) {
    const { parent, rotation } = table[id];
    if (parent === null) {
      places[id] = templatePlaces[id];
      continue;
    }
    const parentPlace = places[parent];
    if (!parentPlace) {
      throw new Error(`Order parent pivots first: ${id} requires ${parent} position to be calculated first.`);
    }
    const offset = subVectors(templatePlaces[id], templatePlaces[parent]);
    places[id] = addVectors(parentPlace, rotateVector(offset, rotation));
  }
  return places as Places<Id>;
};

/** Element ids, each with the pivot that it goes with. */
type Attachments<Id extends string> = {
  /** Carried along and turned: body parts. */
  turning: Record<string, Id>;
  /** Only carried along: gauges. */
  following?: Record<string, Id>;
};

/** Moves the table's joints, and what is attached to them, to where its angles put them. */
export const poseFigure = <Id extends string>(
  template: string,
  table: PivotTable<Id>,
  { turning, following = {} }: Attachments<NoInfer<Id>>,
) => {
  const order = Object.keys(table) as Id[];
  const templatePlaces = getCirclesCoordinates(template, order);
  const places = calculateRotatedPivotsCoordinates(order, table, templatePlaces);
  const circles = order.filter((id) => !table[id].isPositionedViaDropAngleLine).map((id) => [id, id] as const);

  let svg = template;
  for (const [id, pivot] of [...circles, ...Object.entries(following)]) {
    svg = setElementNewPosition(svg, id, templatePlaces[pivot], places[pivot]);
  }
  for (const [id, pivot] of Object.entries(turning)) {
    const place = places[pivot];
    svg = setElementNewPositionAndRotation(svg, id, templatePlaces[pivot], place, table[pivot].rotation, place);
  }
  return { svg, templatePlaces, places };
};
