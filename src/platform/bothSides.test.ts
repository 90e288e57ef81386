/** @jest-environment node */
import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import ts from 'typescript';

const sideOf = (folder: string, name: string) =>
  [`${name}.ts`, `${name}.tsx`].map((file) => join(__dirname, folder, file)).find(existsSync);

const capabilities = readdirSync(__dirname, { withFileTypes: true })
  .filter((entry) => entry.isDirectory())
  .map(({ name }) => ({ name, phone: sideOf(name, 'index'), browser: sideOf(name, 'index.web') }))
  .flatMap(({ name, phone, browser }) => (phone && browser ? [{ name, phone, browser }] : []));

/** Values that a file exports; types are checked by the compiler wherever they are used. */
const exportedValues = (path: string) => {
  const file = ts.createSourceFile(path, readFileSync(path, 'utf8'), ts.ScriptTarget.Latest);
  const names = file.statements.flatMap((statement) => {
    if (ts.isExportDeclaration(statement) && !statement.isTypeOnly && statement.exportClause) {
      const { exportClause } = statement;
      return ts.isNamedExports(exportClause)
        ? exportClause.elements.filter((element) => !element.isTypeOnly).map((element) => element.name.text)
        : [];
    }
    const isExported = ts.canHaveModifiers(statement) && ts.getModifiers(statement)?.some(isExportKeyword);
    if (!isExported) return [];
    if (ts.isVariableStatement(statement)) {
      return statement.declarationList.declarations.map(({ name }) => (ts.isIdentifier(name) ? name.text : ''));
    }
    const isValue = ts.isFunctionDeclaration(statement) || ts.isClassDeclaration(statement);
    return isValue && statement.name ? [statement.name.text] : [];
  });
  return names.sort();
};

const isExportKeyword = ({ kind }: ts.ModifierLike) => kind === ts.SyntaxKind.ExportKeyword;

test.each(capabilities)('$name offers the same on the phone and in the browser', ({ phone, browser }) => {
  expect(exportedValues(browser)).toEqual(exportedValues(phone));
  // For the browser the bundler looks for "index.ts" before "index.web.tsx" and would take the phone's side.
  expect(phone.endsWith('.ts') && browser.endsWith('.tsx')).toBe(false);
});
