const icons = require('@mdi/js');

const PACKAGE = '@mdi/js';

/**
 * The icon package is one module of 3 MB, and the bundler takes modules whole.
 * So each file gets the path data of the icons it names in place of the import.
 * Can go when the bundler leaves out exports that nobody uses.
 */
module.exports = ({ types }) => ({
  name: 'inline-icon-paths',
  visitor: {
    ImportDeclaration(path) {
      if (path.node.source.value !== PACKAGE) return;
      const paths = path.node.specifiers.map((specifier) => {
        const data = types.isImportSpecifier(specifier) && icons[specifier.imported.name];
        if (!data) throw path.buildCodeFrameError(`Import icons of ${PACKAGE} by their names.`);
        path.scope.removeBinding(specifier.local.name);
        return types.variableDeclarator(types.identifier(specifier.local.name), types.stringLiteral(data));
      });
      const [declaration] = path.replaceWith(types.variableDeclaration('const', paths));
      path.scope.registerDeclaration(declaration);
    },
    ExportNamedDeclaration(path) {
      if (path.node.source?.value === PACKAGE)
        throw path.buildCodeFrameError('Import the icons first, then export them.');
    },
  },
});
