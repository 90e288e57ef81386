/*
 * Builds the ready-made checklists once, when the module loads, from pairs of English and Swedish
 * names.
 */
import type { Text } from './texts';

/**
 * Item ids come from the position, counted from 1: in `standard-hack` the hoof pick becomes
 * `standard-hack-2`. Adding an item at the end keeps the other ids, while inserting or moving one
 * shifts those after it. No items gives an empty array.
 */
const checklist = (id: string, name: Text, items: [en: string, sv: string][]) => ({
  id,
  name,
  items: items.map(([en, sv], index) => ({ id: `${id}-${index + 1}`, name: { en, sv } })),
});

/** The templates that everybody is offered and nobody can change. */
export const standardChecklists = [
  checklist('standard-empty', { en: 'Empty list', sv: 'Tom lista' }, []),
  checklist('standard-competition', { en: 'Competition', sv: 'Tävling' }, [
    ['Horse passport', 'Hästpass'],
    ['Saddle and girth', 'Sadel och sadelgjord'],
    ['Bridle', 'Träns'],
    ['Saddle pad', 'Schabrak'],
    ['Helmet', 'Hjälm'],
    ['Show jacket', 'Kavaj'],
    ['Boots and gloves', 'Stövlar och handskar'],
    ['Hay and water', 'Hö och vatten'],
  ]),
  checklist('standard-hack', { en: 'Long hack', sv: 'Långritt' }, [
    ['Hi-vis vest', 'Reflexväst'],
    ['Hoof pick', 'Hovkrats'],
    ['Charged phone', 'Laddad mobil'],
  ]),
  checklist('standard-clinic', { en: 'Trip to the clinic', sv: 'Klinikbesök' }, [
    ['Horse passport', 'Hästpass'],
    ['Insurance papers', 'Försäkringsbrev'],
    ['Travel boots', 'Transportskydd'],
    ['Spare halter', 'Extra grimma'],
    ['Fleece rug', 'Fleecetäcke'],
  ]),
];
