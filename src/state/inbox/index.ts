export {
  addChatLastMessage,
  addChatToUnread,
  type InboxChat,
  loadChats,
  readChatMessage,
  refreshChats,
  removeChatFromUnread,
} from './inbox';
export * from './selectors';
