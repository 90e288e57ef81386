export {
  addChatLastMessage,
  addChatToUnread,
  type InboxChat,
  loadChats,
  refreshChats,
  removeChatFromUnread,
} from './inbox';
export * from './selectors';
