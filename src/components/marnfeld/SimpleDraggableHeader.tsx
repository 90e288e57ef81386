/*
 * Makes a sheet header of the handle alone, placed in the area that takes the drag.
 */
import { DraggableHeader } from './DraggableHeader';
import { DragHandle } from './DragHandle';

export const SimpleDraggableHeader = () => (
  <DraggableHeader>
    <DragHandle />
  </DraggableHeader>
);
