/** A file costs a request; code below this size isn't worth one of its own. */
const SMALLEST_SHARED_PART = 24_000;

/** All that has to be there before a module can run, itself included. */
const closureOf = (modules, start) => {
  const found = new Set([start]);
  // The loop also goes through what is added on the way.
  for (const id of found) for (const needed of modules.get(id).needs) found.add(needed);
  return found;
};

/** Each module after those it needs: what lies side by side is then much alike, and compresses better. */
const inOrderOfNeed = (modules) => {
  const visited = new Set();
  const ordered = [];
  const visit = (id) => {
    if (visited.has(id)) return;
    visited.add(id);
    modules.get(id).needs.forEach(visit);
    ordered.push(id);
  };
  for (const id of modules.keys()) visit(id);
  return ordered;
};

/** For each module that an `import()` opens: what is there when it begins, whichever way led to it. */
const findLoadedBefore = (modules, closures, entry) => {
  const loadedBefore = new Map([[entry, new Set()]]);
  const toVisit = new Set([entry]);
  for (const opener of toVisit) {
    toVisit.delete(opener);
    const loaded = new Set([...loadedBefore.get(opener), ...closures.get(opener)]);
    for (const opened of [...closures.get(opener)].flatMap((id) => modules.get(id).opens)) {
      const known = loadedBefore.get(opened);
      const certain = known ? new Set([...known].filter((id) => loaded.has(id))) : loaded;
      if (certain.size === known?.size) continue;
      loadedBefore.set(opened, certain);
      toVisit.add(opened);
    }
  }
  return loadedBefore;
};

const countMissing = (users, others) => [...users].filter((user) => !others.has(user)).length;

/** How much would be fetched for nothing if two parts became one. */
const wasteOf = (one, other) =>
  one.size * countMissing(other.users, one.users) + other.size * countMissing(one.users, other.users);

const joinSmallParts = (parts) => {
  while (parts.length > 1) {
    const smallest = parts.reduce((least, part) => (part.size < least.size ? part : least));
    if (smallest.size >= SMALLEST_SHARED_PART) break;
    parts.splice(parts.indexOf(smallest), 1);
    const partner = parts.reduce((best, part) => (wasteOf(part, smallest) < wasteOf(best, smallest) ? part : best));
    partner.ids.push(...smallest.ids);
    partner.size += smallest.size;
    partner.users = new Set([...partner.users, ...smallest.users]);
  }
  return parts;
};

/** A module whose own needs are missing would fail for good when an `import()` opens it. */
const checkParts = (parts, closures, loadedBefore) => {
  for (const [user, before] of loadedBefore) {
    const loaded = new Set([...before, ...parts.filter(({ users }) => users.has(user)).flatMap(({ ids }) => ids)]);
    for (const [opened, closure] of closures) {
      const isWhole = !loaded.has(opened) || [...closure].every((id) => loaded.has(id));
      if (!isWhole) throw new Error(`Module ${opened} would come without all its needs when ${user} is opened.`);
    }
  }
};

/**
 * Divides the modules that the start doesn't need into parts to be fetched as one, each with its `users`: the modules
 * whose `import()` needs it. `modules` gives for each id its `size`, what it `needs`, and what it `opens` by `import()`.
 * `stages` lists those that a start opens, in their order: a stage gets nothing that only later ones or others need.
 */
export const groupModules = (modules, entry, stages) => {
  const opened = [...modules.values()].flatMap(({ opens }) => opens);
  const closures = new Map([entry, ...opened].map((id) => [id, closureOf(modules, id)]));
  const loadedBefore = findLoadedBefore(modules, closures, entry);

  const ordered = inOrderOfNeed(modules);
  const start = { ids: ordered.filter((id) => closures.get(entry).has(id)), users: new Set([entry]) };
  const parts = new Map();
  for (const id of ordered) {
    const users = [...loadedBefore.keys()].filter(
      (user) => closures.get(user).has(id) && !loadedBefore.get(user).has(id),
    );
    if (users.length === 0 || users.includes(entry)) continue;
    const part = parts.get(users.join()) ?? { ids: [], size: 0, users: new Set(users) };
    parts.set(users.join(), part);
    part.ids.push(id);
    part.size += modules.get(id).size;
  }
  const isOpened = ({ ids }) => ids.some((id) => closures.has(id));
  const stageOf = ({ users }) => stages.findIndex((stage) => stage.some((id) => users.has(id)));
  const all = [...parts.values()];
  const shared = all.filter((part) => !isOpened(part));
  const byStage = [...stages.keys(), -1].map((stage) => shared.filter((part) => stageOf(part) === stage));
  const grouped = [start, ...all.filter(isOpened), ...byStage.flatMap(joinSmallParts)];
  checkParts(grouped, closures, loadedBefore);
  return grouped;
};
