/**
 * Draws every picture of the app and of its server anew, and a contact sheet to look at them.
 * With `--screens` it also photographs the built app for the slides of the tools home and for the README.
 * Horses come from `src/core/horse-figure`, other shapes from the icon families, colours from the theme.
 */
import { execFileSync } from 'node:child_process';
import { mkdirSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { type Browser, chromium, type Page } from '@playwright/test';
import { createServer } from '../server/createServer';
import { colors } from '../src/core/theme/colors';
import { PICTURE_DENSITY } from '../src/platform/picture-file/contract';
import { activityPictures } from './pictures/activity';
import { photographFeatures } from './pictures/analysis/featureSlides';
import { drawAnalysisMedia } from './pictures/analysis/media';
import { appIcons, browserIcon } from './pictures/appIcons';
import { achievementPictures, BADGE, badges } from './pictures/badges';
import { blurhashesOf } from './pictures/blurhashes';
import { drawContactSheet } from './pictures/contactSheet';
import { CLUB_POSTER, feedPosters, STABLE_POSTER } from './pictures/feed';
import { flags } from './pictures/flags';
import { kitIcons, paceIcons, riderBust, trainingIcons } from './pictures/horseIcons';
import { drawLoader } from './pictures/loader';
import { filled, placed, svgFile } from './pictures/markup';
import { partnerLogos } from './pictures/partnerLogos';
import { paymentPictures } from './pictures/payments';
import { PORTRAIT, portraits } from './pictures/portraits';
import { profilePictures } from './pictures/profile';
import { progressPictures } from './pictures/progress';
import { photographForReadme } from './pictures/readmeScreens';
import { recordingPictures } from './pictures/recordings';
import { cutRideClip, filmLanding } from './pictures/scenery/landingClip';
import { SCENE, scenes } from './pictures/scenery/scenes';
import { EXERCISE, exercisePictures } from './pictures/seed-media/exercisePictures';
import { filmSeed } from './pictures/seed-media/filmSeed';
import { PACE_CLIP, posters } from './pictures/seed-media/paceClips';
import { drawThumbnails } from './pictures/seed-media/topicMedia';
import { stabilityPictures } from './pictures/stability';
import { type Picture, pictures } from './pictures/table';
import { yearlySummaryPictures } from './pictures/yearlySummary';

const root = join(__dirname, '..');
const kitAssets = join(root, 'src/components/assets');
const serverAssets = join(root, 'server/assets');
const sheetFolder = join(root, 'dist/pictures');

const drawPicture = async (page: Page, { file, width, height, svg }: Picture) => {
  await page.setViewportSize({ width, height });
  await page.setContent(`<style>body { margin: 0 } svg { display: block }</style>${svg}`);
  const format = file.endsWith('.jpg') ? { quality: 92 } : { omitBackground: true };
  await page.screenshot({ path: join(kitAssets, file), ...format });
};

const writeDrawings = (folder: string, width: number, height: number, drawings: Record<string, string>) => {
  mkdirSync(join(serverAssets, folder), { recursive: true });
  for (const [name, content] of Object.entries(drawings))
    writeFileSync(join(serverAssets, folder, `${name}.svg`), svgFile(name, width, height, content));
};

const writeModule = (file: string, values: Record<string, string | Record<string, string>>) => {
  const exported = Object.entries(values).map(
    ([name, value]) =>
      `export const ${name}${typeof value === 'string' ? '' : ': Record<string, string>'} = ${JSON.stringify(value, null, 2)};`,
  );
  writeFileSync(join(root, file), ['// Written by `npm run draw`.', ...exported].join('\n\n'));
  execFileSync('npx', ['biome', 'format', '--write', file], { cwd: root });
};

const drawForTheServer = async (page: Page) => {
  writeDrawings('scenes', SCENE.width, SCENE.height, scenes);
  writeDrawings('horses', PORTRAIT, PORTRAIT, portraits);
  writeDrawings('img/feed', STABLE_POSTER, STABLE_POSTER, { 'inside-stable': feedPosters.insideStable });
  writeDrawings('img/feed', CLUB_POSTER.width, CLUB_POSTER.height, {
    'riders-with-horses': feedPosters.ridersWithHorses,
  });
  writeDrawings('badges', BADGE, BADGE, badges);
  writeDrawings('exercises', EXERCISE, EXERCISE, exercisePictures);
  writeDrawings('posters', PACE_CLIP.width, PACE_CLIP.height, posters);
  await drawThumbnails(page, serverAssets);
  // A phone may turn a drawing into pixels at its own size before it tints it, so the icons are given a large one.
  const icons = Object.entries(await trainingIcons(page)).map(([name, path]) => [
    name,
    placed(0, 0, 6, filled(path, colors.deepGreen)),
  ]);
  writeDrawings('icons', 144, 144, Object.fromEntries(icons));
  writeModule('server/database/blurhashes.ts', { blurhashes: await blurhashesOf(page, serverAssets) });
};

const drawForTheApp = async (browser: Browser, exactPage: Page) => {
  const page = await browser.newPage({ deviceScaleFactor: PICTURE_DENSITY });
  for (const picture of [
    ...pictures,
    ...flags,
    ...profilePictures,
    ...paymentPictures,
    ...yearlySummaryPictures,
    ...activityPictures,
    ...recordingPictures,
    ...stabilityPictures,
    ...progressPictures,
    ...achievementPictures,
    ...partnerLogos,
  ])
    await drawPicture(page, picture);
  writeFileSync(join(kitAssets, 'loader-green.gif'), await drawLoader(page));
  for (const picture of [...appIcons, browserIcon]) await drawPicture(exactPage, picture);
  const icons = await kitIcons(page);
  writeModule('src/components/icons/horsePaths.ts', icons);
  writeModule('src/components/icons/riderPaths.ts', await riderBust(page));
  const paces = await paceIcons(page);
  writeModule('src/analysis/pacePaths.ts', paces);
  return Object.values({ ...icons, ...paces });
};

const photographApp = async (browser: Browser) => {
  const server = await createServer({
    dataFolder: null,
    startFresh: true,
    withTestControls: false,
    webAppFolder: join(root, 'dist/web'),
    report: () => undefined,
  });
  try {
    const address = await server.listen({ host: '127.0.0.1', port: 0 });
    await photographFeatures(browser, address, join(serverAssets, 'velor/features'));
    await photographForReadme(browser, address, join(root, 'docs'));
  } finally {
    await server.close();
  }
};

const draw = async () => {
  const browser = await chromium.launch({ executablePath: process.env.CHROMIUM_PATH });
  try {
    const page = await browser.newPage({ deviceScaleFactor: 1 });
    await drawForTheServer(page);
    const icons = await drawForTheApp(browser, page);
    const withClips = !process.argv.includes('--no-clip');
    writeModule('src/analysis/mediaBlurhashes.ts', {
      mediaBlurhashes: await drawAnalysisMedia(page, serverAssets, withClips),
    });
    if (withClips) {
      await filmLanding(page, join(root, 'src/landing/assets'));
      cutRideClip(join(root, 'src/landing/assets/landing.mp4'), join(root, 'server/assets/clips/ride.mp4'));
      await filmSeed(page, serverAssets);
    }
    if (process.argv.includes('--screens')) await photographApp(browser);
    mkdirSync(sheetFolder, { recursive: true });
    await drawContactSheet(page, root, sheetFolder, icons);
    console.log(`Look at ${join(sheetFolder, 'contact-sheet.png')}`);
  } finally {
    await browser.close();
  }
};

draw();
