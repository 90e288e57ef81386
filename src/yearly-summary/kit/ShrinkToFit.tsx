import { type PropsWithChildren, useState } from 'react';
import { StyleSheet, View } from 'react-native';

/** A slide doesn't scroll: on a short phone, or with a long name or large type, its content is drawn smaller. */
export const ShrinkToFit = ({ children }: PropsWithChildren) => {
  const [room, setRoom] = useState(0);
  const [needed, setNeeded] = useState(0);
  const scale = room > 0 && needed > room ? room / needed : 1;
  return (
    <View style={styles.room} onLayout={({ nativeEvent }) => setRoom(nativeEvent.layout.height)}>
      <View
        style={[styles.content, { transform: [{ scale }] }]}
        onLayout={({ nativeEvent }) => setNeeded(nativeEvent.layout.height)}
      >
        {children}
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  room: { flex: 1 },
  content: { position: 'absolute', top: 0, left: 0, right: 0, minHeight: '100%', transformOrigin: 'center top' },
});
