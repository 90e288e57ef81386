import { createContext, useContext, useEffect, useState, useSyncExternalStore } from 'react';
import { View } from 'react-native';
import type { SessionProps } from '../contract';
import { useNewest } from '../useNewest';
import { Room } from './room.web';

const RoomContext = createContext<Room | null>(null);

export const Session = ({ sessionId, token, eventHandlers, style, children }: SessionProps) => {
  const newest = useNewest(eventHandlers);
  const [room] = useState(() => new Room({ sessionId, token }, () => newest.current));

  useEffect(() => {
    room.open();
    return () => room.close();
  }, [room]);

  return (
    <View style={style}>
      <RoomContext value={room}>{children}</RoomContext>
    </View>
  );
};

export const useRoom = () => {
  const room = useContext(RoomContext);
  if (!room) throw new Error('Publishers and subscribers belong inside a session.');
  return { room, ...useSyncExternalStore(room.listen, () => room.state) };
};
