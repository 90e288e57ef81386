export type AppAction = { type: string };

/** An action creator that reducers can match by its `type`, typed by the fields it carries. */
export type ActionCreator<Fields extends object> = {
  (...fields: object extends Fields ? [Fields?] : [Fields]): Fields & { type: string };
  type: string;
};

export const defineAction = <Fields extends object = object>(type: string): ActionCreator<Fields> =>
  Object.assign((...[fields]: [Fields?]) => ({ ...(fields as Fields), type }), { type });
