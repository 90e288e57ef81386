const fixedTextSize = { allowFontScaling: false };
const fullScrollBar = { automaticallyAdjustsScrollIndicatorInsets: false };

const DEFAULTS = {
  Text: fixedTextSize,
  TextInput: fixedTextSize,
  ScrollView: fullScrollBar,
  FlatList: fullScrollBar,
  SectionList: fullScrollBar,
};

/** The name under which "react-native" knows the element, also where it stands as `Animated.Text`. */
const nativeName = ({ node, scope }) => {
  const { name } = node;
  const first = name.type === 'JSXMemberExpression' ? name.object : name;
  const imported = scope.getBinding(first.name)?.path;
  if (!imported?.isImportSpecifier() || imported.parent.source.value !== 'react-native') return undefined;
  if (first === name) return imported.node.imported.name;
  return imported.node.imported.name === 'Animated' ? name.property.name : undefined;
};

/**
 * React gives function components no default properties any more, so they are written into each use.
 * Can go when React Native takes them as settings of the whole app.
 */
module.exports = ({ types }) => ({
  name: 'phone-defaults',
  visitor: {
    JSXOpeningElement(path) {
      const defaults = DEFAULTS[nativeName(path)];
      if (!defaults) return;
      const attributes = Object.entries(defaults).map(([name, value]) =>
        types.jsxAttribute(types.jsxIdentifier(name), types.jsxExpressionContainer(types.booleanLiteral(value))),
      );
      // First, so that what the use itself says wins.
      path.node.attributes.unshift(...attributes);
    },
  },
});
