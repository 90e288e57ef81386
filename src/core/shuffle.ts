/** A copy in which every order is as likely as any other. */
export const shuffle = <Item>(items: readonly Item[]): Item[] => {
  const shuffled: Item[] = [];
  for (const item of items) {
    const place = Math.floor(Math.random() * (shuffled.length + 1));
    shuffled.splice(place, 0, item);
  }
  return shuffled;
};
