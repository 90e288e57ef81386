/**
 * For a text field of a fixed height, and for the view that holds it alone. A browser lays the whole page out for each
 * letter, unless the field is contained and stands in no flex box.
 */
export const textBox = { field: { display: 'block', width: '100%', contain: 'strict' }, frame: { display: 'block' } };
