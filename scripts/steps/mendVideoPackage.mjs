import { readFile, rename, writeFile } from 'node:fs/promises';
import { root } from './run.mjs';

const PACKAGE = `${root}node_modules/opentok-react-native/`;
const SPEC = 'RNOpentokReactNativeSpec';

/**
 * React Native's code generator refuses a union of an object and a boolean, and with it every phone build. The package
 * has two in the type of an event, whose fields cross to JavaScript unchecked whatever they are called.
 */
const withReadableTypes = (text) => text.replace(/(oldValue|newValue):\s+\| \{[^}]*\}\s+\| boolean;/g, '$1: Object;');

/** An iPhone draws only the views that a package names here: without them a live lesson has neither picture nor sound. */
const withNamedViews = (text) => {
  const { codegenConfig, ...others } = JSON.parse(text);
  const components = Object.fromEntries(
    ['OTRNPublisher', 'OTRNSubscriber'].map((view) => [view, { className: `${view}ComponentView` }]),
  );
  return `${JSON.stringify({ ...others, codegenConfig: { ...codegenConfig, ios: { components } } }, null, 2)}\n`;
};

/** The app compiles the generated code of all packages; this one compiles its own again, which no linker accepts. */
const withoutGeneratedCode = (text) =>
  text.replace(/s\.private_header_files = .*/, 's.exclude_files = "ios/build/**/*"');

const withSharedHeaders = (text) =>
  text
    .replace(
      /<OpentokReactNative\/(ComponentDescriptors|EventEmitters|Props|RCTComponentViewHelpers)\.h>/g,
      `<react/renderer/components/${SPEC}/$1.h>`,
    )
    .replace(`<OpentokReactNative/${SPEC}.h>`, `<${SPEC}/${SPEC}.h>`);

const MENDS = {
  'src/NativeOpentok.ts': withReadableTypes,
  'package.json': withNamedViews,
  'OpentokReactNative.podspec': withoutGeneratedCode,
  'ios/OpentokReactNative.mm': withSharedHeaders,
  'ios/OTRNPublisherComponentView.mm': withSharedHeaders,
  'ios/OTRNSubscriberComponentView.mm': withSharedHeaders,
};

/** Fits the video package (2.33) to the installed React Native (0.86). */
export const mendVideoPackage = async () => {
  for (const [name, mend] of Object.entries(MENDS)) {
    const file = PACKAGE + name;
    const text = await readFile(file, 'utf8');
    const mended = mend(text);
    if (mended === text) continue;
    // A new file: the old one may be a link into a store of packages.
    await writeFile(`${file}.new`, mended);
    await rename(`${file}.new`, file);
  }
};
