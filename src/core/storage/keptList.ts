import { keyValueStore } from '@/platform/key-value';
import { createSerialExecutor } from '@/platform/serial-executor';

export type KeptList<Item> = {
  read(): Promise<Item[]>;
  change(toNext: (kept: Item[]) => Item[]): Promise<void>;
};

/** A list that outlives the app's run. A change reads before it writes, so all take turns. `revive` as in `JSON.parse`. */
export const createKeptList = <Item>(key: string, revive?: Parameters<typeof JSON.parse>[1]): KeptList<Item> => {
  const inTurn = createSerialExecutor();
  const read = async (): Promise<Item[]> => JSON.parse((await keyValueStore.get(key)) ?? '[]', revive);
  return {
    read: () => inTurn(read),
    change: (toNext: (kept: Item[]) => Item[]) =>
      inTurn(async () => {
        const kept = toNext(await read());
        await (kept.length > 0 ? keyValueStore.set(key, JSON.stringify(kept)) : keyValueStore.remove(key));
      }),
  };
};
