import { Fragment, type ReactElement } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

type Props<Section extends { key: string; data: { id: string }[] }> = {
  style?: StyleProp<ViewStyle>;
  sections: Section[];
  ListHeaderComponent?: ReactElement;
  renderSectionHeader(section: Section): ReactElement;
  renderItem(item: Section['data'][number]): ReactElement;
};

/** All rows at once, for a place inside another scrolling view. */
export const NotScrollableSectionList = <Section extends { key: string; data: { id: string }[] }>({
  style,
  sections,
  ListHeaderComponent,
  renderSectionHeader,
  renderItem,
}: Props<Section>) => (
  <View style={style}>
    {ListHeaderComponent}
    {sections.map((section) => (
      <Fragment key={section.key}>
        {renderSectionHeader(section)}
        {section.data.map((item) => (
          <Fragment key={item.id}>{renderItem(item)}</Fragment>
        ))}
      </Fragment>
    ))}
  </View>
);
