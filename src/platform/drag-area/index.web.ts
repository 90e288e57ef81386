/** For a view that is dragged: keeps a browser from scrolling the page or marking texts under the finger. */
export const dragAreaStyle = { touchAction: 'none', userSelect: 'none', cursor: 'grab' };
