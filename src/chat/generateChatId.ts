/** The trainer comes first, whoever writes. */
export const generateChatId = (trainerId: string, riderId: string) => `${trainerId}_${riderId}`;
