export {
  addChatLastMessage,
  addChatToUnread,
  type InboxChat,
  loadChats,
  readChatMessage,
  removeChatFromUnread,
} from './inbox';
export * from './selectors';
