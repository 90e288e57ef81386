/*
 * Holds the choices that describe a horse and its training, each with a numeric id and a name in
 * English and Swedish. Every list numbers its entries on its own, so an id means something only
 * together with its list. `trainingTypeByDiscipline` ties two of them together, from a discipline
 * to a training type.
 */
import type { Text } from './texts';

interface Parameter {
  id: number;
  name: Text;
  isPrimaryCategory: boolean;
}

/**
 * The flag comes last and defaults to false, so only the primary entries spell it out.
 */
const parameter = (id: number, en: string, sv: string, isPrimaryCategory = false): Parameter => ({
  id,
  name: { en, sv },
  isPrimaryCategory,
});

/**
 * The first eight are primary, and the catch-all 'Other' stands last with the id 20. A breed added
 * before it needs a new id, not the next in line.
 */
export const breeds: Parameter[] = [
  parameter(1, 'Swedish Warmblood', 'Svenskt varmblod', true),
  parameter(2, 'Icelandic horse', 'Islandshäst', true),
  parameter(3, 'North Swedish horse', 'Nordsvensk brukshäst', true),
  parameter(4, 'Gotland pony', 'Gotlandsruss', true),
  parameter(5, 'Connemara pony', 'Connemaraponny', true),
  parameter(6, 'Shetland pony', 'Shetlandsponny', true),
  parameter(7, 'Welsh pony', 'Welshponny', true),
  parameter(8, 'Standardbred', 'Varmblodig travare', true),
  parameter(9, 'Arabian', 'Arabiskt fullblod'),
  parameter(10, 'English Thoroughbred', 'Engelskt fullblod'),
  parameter(11, 'Hanoverian', 'Hannoveranare'),
  parameter(12, 'Holsteiner', 'Holsteiner'),
  parameter(13, 'KWPN', 'KWPN'),
  parameter(14, 'Friesian', 'Frieser'),
  parameter(15, 'Fjord horse', 'Fjordhäst'),
  parameter(16, 'Haflinger', 'Haflinger'),
  parameter(17, 'Quarter Horse', 'Quarterhäst'),
  parameter(18, 'Andalusian', 'Andalusier'),
  parameter(19, 'Tinker', 'Tinker'),
  parameter(20, 'Other', 'Annan'),
];

/**
 * The ids are the keys of `trainingTypeByDiscipline`: Endurance, 9, leads to type 4, Hacking.
 * Working equitation, 10, has no key there, so a lookup gives undefined although the type says
 * number.
 */
export const disciplines: Parameter[] = [
  parameter(1, 'Dressage', 'Dressyr', true),
  parameter(2, 'Show jumping', 'Hoppning', true),
  parameter(3, 'Eventing', 'Fälttävlan', true),
  parameter(4, 'Hacking', 'Uteritt', true),
  parameter(5, 'Icelandic horse riding', 'Islandshästridning', true),
  parameter(6, 'All-round', 'Allround', true),
  parameter(7, 'Western', 'Western'),
  parameter(8, 'Driving', 'Körning'),
  parameter(9, 'Endurance', 'Distansritt'),
  parameter(10, 'Working equitation', 'Working equitation'),
];

/**
 * Go by id and not by name across the languages: 'Black' is colour 3 in English, but the Swedish
 * name of colour 7, Dun. None of the colours is primary.
 */
export const colours: Parameter[] = [
  parameter(1, 'Bay', 'Brun'),
  parameter(2, 'Chestnut', 'Fux'),
  parameter(3, 'Black', 'Svart'),
  parameter(4, 'Grey', 'Skimmel'),
  parameter(5, 'Palomino', 'Isabell'),
  parameter(6, 'Buckskin', 'Bork'),
  parameter(7, 'Dun', 'Black'),
  parameter(8, 'Pinto', 'Skäck'),
  parameter(9, 'Roan', 'Konstantskimmel'),
  parameter(10, 'Cream', 'Gulvit'),
];

/** Which kind of training a horse of a discipline does. Working equitation has none. */
export const trainingTypeByDiscipline: Record<string, number> = {
  1: 1,
  2: 2,
  3: 3,
  4: 4,
  5: 15,
  6: 32,
  7: 32,
  8: 12,
  9: 4,
};

/** `icon` names a file in `server/assets/icons`. Only types of the category "riding" have surfaces and a GPS route. */
const trainingType = (id: number, en: string, sv: string, categoryId: 'riding' | 'other', icon: string) => ({
  id,
  name: { en, sv },
  categoryId,
  icon,
});

/**
 * The ids don't follow the order of the list, where 4 stands before 3 and 32 comes last, so find a
 * type by its id and not by its index. The mapping above relies on 1, 2, 3, 4, 12, 15 and 32: both
 * All-round and Western lead to 32, 'Other'.
 */
export const trainingTypes = [
  trainingType(1, 'Dressage', 'Dressyr', 'riding', 'dressage'),
  trainingType(2, 'Show jumping', 'Hoppning', 'riding', 'show-jumping'),
  trainingType(4, 'Hacking', 'Uteritt', 'riding', 'hacking'),
  trainingType(3, 'Cross-country', 'Terräng', 'riding', 'cross-country'),
  trainingType(5, 'Pole work', 'Bommar', 'riding', 'pole-work'),
  trainingType(10, 'Lungeing', 'Longering', 'riding', 'lungeing'),
  trainingType(11, 'Groundwork', 'Arbete från marken', 'riding', 'groundwork'),
  trainingType(6, 'Competition', 'Tävling', 'riding', 'competition'),
  trainingType(15, 'Icelandic horse training', 'Islandshästträning', 'riding', 'icelandic'),
  trainingType(12, 'Driving', 'Körning', 'riding', 'driving'),
  trainingType(30, 'Rest day', 'Vilodag', 'other', 'rest-day'),
  trainingType(34, 'Farrier', 'Hovslagare', 'other', 'farrier'),
  trainingType(35, 'Vaccination', 'Vaccination', 'other', 'vaccination'),
  trainingType(36, 'Veterinary', 'Veterinär', 'other', 'veterinary'),
  trainingType(42, 'Dentist', 'Tandläkare', 'other', 'dentist'),
  trainingType(52, 'AI analytics', 'AI-analys', 'other', 'ai-analytics'),
  trainingType(32, 'Other', 'Annat', 'other', 'other'),
];

/**
 * Has no primary flag, so it uses a plain type of its own instead of `Parameter`.
 */
export const surfaces: { id: number; name: Text }[] = [
  { id: 1, name: { en: 'Sand', sv: 'Sand' } },
  { id: 2, name: { en: 'Fibre sand', sv: 'Fibersand' } },
  { id: 3, name: { en: 'Grass', sv: 'Gräs' } },
  { id: 4, name: { en: 'Gravel', sv: 'Grus' } },
  { id: 5, name: { en: 'Forest track', sv: 'Skogsstig' } },
  { id: 6, name: { en: 'Asphalt', sv: 'Asfalt' } },
];
