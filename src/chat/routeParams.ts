export type ChatRouteParams = {
  Chat: { chatID: string };
  Inbox: undefined;
};
