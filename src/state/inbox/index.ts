export { addChatLastMessage, addChatToUnread, type InboxChat, loadChats, removeChatFromUnread } from './inbox';
export * from './selectors';
