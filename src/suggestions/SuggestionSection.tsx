import type { ReactElement } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { space, TOUCH_SIZE } from '@/components/design';
import { CarouselWithFocusAnimation } from '@/components/lists/CarouselWithFocusAnimation';
import { TitleWithViewAll } from '@/components/lists/TitleWithViewAll';
import { LoadingScreen } from '@/components/screen-states/LoadingScreen';

const MOST_CARDS = 10;
const ROOM_FOR_SHADOW = space.medium;

type Props<Item> = {
  title: string;
  items: Item[] | null | undefined;
  isLoading: boolean;
  /** The indicator takes the room of the cards, so that nothing below moves when they come. */
  cardHeight: number;
  renderCard(slide: { item: Item }): ReactElement;
  onViewAll(): void;
};

export const SuggestionSection = <Item,>({
  title,
  items,
  isLoading,
  cardHeight,
  renderCard,
  onViewAll,
}: Props<Item>) => {
  const { width } = useWindowDimensions();
  if (!isLoading && !items?.length) return null;
  return (
    <View style={[styles.section, { minHeight: TOUCH_SIZE + cardHeight + space.xSmall + ROOM_FOR_SHADOW }]}>
      {isLoading || !items ? (
        <LoadingScreen size="large" />
      ) : (
        <>
          <TitleWithViewAll text={title} onViewAll={onViewAll} style={styles.title} />
          <CarouselWithFocusAnimation
            data={items.slice(0, MOST_CARDS)}
            carouselWidth={width}
            itemWidth={0.6 * width}
            contentContainerStyle={styles.cards}
            renderItem={renderCard}
          />
        </>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  section: { marginTop: space.large, marginBottom: -ROOM_FOR_SHADOW },
  title: { marginHorizontal: space.large },
  cards: { paddingLeft: space.large, paddingTop: space.xSmall, paddingBottom: ROOM_FOR_SHADOW },
});
