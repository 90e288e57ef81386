export const EditHorseTab = { HORSE_INFO: 0, DAILY_FEED: 1 } as const;
export type EditHorseTab = (typeof EditHorseTab)[keyof typeof EditHorseTab];
