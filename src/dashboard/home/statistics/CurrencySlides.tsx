import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CarouselDots } from '@/components/lists/CarouselDots';
import { SnapCarousel } from '@/components/lists/SnapCarousel';

type Props = { currencies: string[]; dotColor: string; children(currency: string): ReactNode };

/** Fills the rest of a cell with one slide for each currency. */
export const CurrencySlides = ({ currencies, dotColor, children }: Props) => {
  const [itemWidth, setItemWidth] = useState(0);
  const [activeDotIndex, setActiveDotIndex] = useState(0);
  return (
    <View onLayout={({ nativeEvent }) => setItemWidth(nativeEvent.layout.width)} style={styles.fill}>
      {itemWidth > 0 && (
        <>
          <SnapCarousel
            data={currencies}
            renderItem={({ item }) => children(item)}
            itemWidth={itemWidth}
            loop={false}
            onSnap={setActiveDotIndex}
            style={styles.carousel}
          />
          <CarouselDots
            count={currencies.length}
            index={activeDotIndex}
            color={dotColor}
            inactiveColor="rgba(190, 190, 190, 0.6)"
            inactiveScale={0.7}
            style={styles.dots}
          />
        </>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  fill: { flex: 1 },
  carousel: { flexGrow: 1 },
  dots: { position: 'absolute', right: 8, bottom: 3, transformOrigin: 'right', transform: [{ scale: 9 / 14 }] },
});
