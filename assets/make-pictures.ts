// Writes assets/images; words after the command choose those whose names begin with one of them.
// Chinese captions need the Noto Sans CJK fonts on the machine, small files pngquant and zopflipng.
import { execFileSync } from 'node:child_process';
import { mkdirSync } from 'node:fs';
import path from 'node:path';
import { Resvg } from '@resvg/resvg-js';
import { animals, armOf, figure } from './pictures/animals';
import { areas } from './pictures/areas';
import {
  appIcon,
  bannerLong,
  bannerShort,
  fourAnimals,
  hearth,
  iconGround,
  iconTree,
  mark,
  markInWhite,
} from './pictures/brand';
import * as child from './pictures/child';
import { coins, nothingHere, offline } from './pictures/empty';
import { faces } from './pictures/faces';
import { hosts, studies } from './pictures/hosts';
import { childHome, groveLandscape, grovePortrait } from './pictures/landscapes';
import * as marks from './pictures/marks';
import { childOnlyMode, type Language, parentChildMode } from './pictures/modes';
import * as night from './pictures/night';
import { relatives } from './pictures/relatives';
import { extras, sections } from './pictures/sections';
import { hillsides, stages } from './pictures/stages';
import { place } from './pictures/svg';
import { medals, tools } from './pictures/tools';
import { walkthrough } from './pictures/walkthrough';
import { nook, wonder } from './pictures/wondernook';

const images = path.join(import.meta.dirname, 'images');
/**
 * Pictures for the web page itself go here, and the rest to `images`, which `write` takes when it
 * is given no folder.
 */
const page = path.join(import.meta.dirname, '../public');
/**
 * Handed to the renderer as a file, so lettering in Fredoka needs no installed copy.
 */
const fredoka = path.join(
  import.meta.dirname,
  '../node_modules/@expo-google-fonts/fredoka/700Bold/Fredoka_700Bold.ttf',
);

/**
 * Without words the list is empty, and `write` lets every name through.
 */
const wanted = process.argv.slice(2);

/** `density` is the number of pixels for each unit of the drawing. */
function write(
  name: string,
  [width, height]: [number, number],
  density: number,
  drawing: string,
  folder = images,
) {
  // A word counts from the start of a name only: `icon` gives icon, icon_movie, icon_course and
  // icon_project, but not home_icon. What is left out is spared the rendering and both tools,
  // though its drawing has already been built as an argument.
  if (wanted.length && !wanted.some((start) => name.startsWith(start))) return;
  // The view begins at 0 0, so whatever a drawing has at negative coordinates, or beyond width and
  // height, is cut off. Drawings made around their zero point have to be moved before they come
  // here.
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${height}">${drawing}</svg>`;
  // Only the width is set, and the height follows from the view. The long banner, 162.5 units at
  // density 3, would be 487.5 pixels wide and is rounded to 488.
  const picture = new Resvg(svg, {
    fitTo: { mode: 'width', value: Math.round(width * density) },
    font: { fontFiles: [fredoka] },
  });
  const file = path.join(folder, `${name}.png`);
  // pngquant reduces the picture to a palette, and fails rather than go below quality 70.
  // `--force` lets it replace an older file; the last `-` makes it read the picture from its
  // input.
  const few = ['--quality=70-95', '--speed=1', '--force', '--output', file, '-'];
  // Each tool is waited for, and throws if it fails or is not installed. The run then ends, with
  // earlier pictures already replaced and later ones as they were.
  execFileSync('pngquant', few, { input: picture.render().asPng() });
  // This packs the same pixels more tightly, in place, so it has to come after the palette. `-y`
  // lets it overwrite its own input.
  execFileSync('zopflipng', ['-y', file, file]);
}

/**
 * The return type keeps this a pair: an inferred `number[]` would not fit what `write` asks for.
 */
const square = (size: number): [number, number] => [size, size];
const centred = (drawing: string, size: number) => place(drawing, { x: size / 2, y: size / 2 });

// This has to come before the first `write`, as the tools make no folders. `public` is not made
// here and must exist already.
mkdirSync(images, { recursive: true });

write('plum_grove_tran_rect', square(204), 3, centred(mark, 204));
// Stands in the page while the app is on its way.
write('logo', square(204), 1.6, centred(mark, 204), page);
// For those who put the page on their home screen; Android cuts the second to a shape of its own.
write('home_icon', square(200), 2.56, appIcon, page);
// The tree grows about the middle of the square: 100 × 1.3 − 30 is 100 again. The ground is not
// scaled, so it still reaches the edges.
write(
  'home_icon_round',
  square(200),
  2.56,
  iconGround + place(iconTree, { x: -30, y: -30, scale: 1.3 }),
  page,
);
write('icon', square(200), 5.12, appIcon);
write('android_icon_ground', square(200), 2.16, iconGround);
write('android_icon_tree', square(200), 2.16, iconTree);
// Place and scale are those of `iconTree`, so the white tree stands exactly where the coloured one
// does.
write('android_icon_white', square(200), 2.16, place(markInWhite, { x: 100, y: 98, scale: 0.56 }));
write('android_notification', square(200), 0.48, centred(markInWhite, 200));
write('favicon', square(204), 0.5, centred(mark, 204));
write('splash', square(240), 4, bannerShort);
// The same drawing as the splash, 456 pixels wide instead of 960.
write('banner_short', square(240), 1.9, bannerShort);
write('banner_long', [162.5, 44], 3, bannerLong);

write('hearth_tidings', square(200), 1.2, centred(hearth, 200));

write('four_animals', [472, 190], 2, fourAnimals);
for (const animal of animals) {
  // A figure reaches from -62 to 108, so with its zero point at 70 it fills 8 to 178 of the 184
  // units.
  const alone = (name: string, drawing: string) =>
    write(`${animal}_${name}`, [170, 184], 2.4, place(drawing, { x: 85, y: 70 }));
  alone('happy', figure(animal, 'happy', 'waving'));
  alone('thinking', figure(animal, 'thinking', 'thinking'));
  alone('laughing', figure(animal, 'laughing', 'moving'));
  // The laughing figure above leaves this arm out. Here the shoulder is the middle of the picture,
  // so turning the picture about its middle turns the arm at the shoulder.
  write(`${animal}_arm`, square(80), 2.4, centred(armOf(animal), 80));
}
// It has the same frame as the other bears, so one can take another's place without a jump. Its
// arm is left out too.
write('bear_yawning', [170, 184], 2.4, place(figure('bear', 'yawning', 'moving'), { x: 85, y: 70 }));
// Both lists share one prefix, so a name found in both would leave only the relative's picture.
for (const { name, drawing } of [...faces, ...relatives]) write(`face_${name}`, square(120), 2, drawing);

for (const [section, drawing] of Object.entries(sections))
  write(`section_${section.toLowerCase()}`, square(200), 1.6, drawing);
for (const [kind, drawing] of Object.entries(extras)) write(`extra_${kind}`, square(200), 1.2, drawing);

write('none', square(100), 3, marks.avatar);
write('placeholder', [400, 300], 1.5, marks.placeholder);
write('icon_movie', square(100), 1.8, marks.movie);
write('icon_course', square(100), 1.8, marks.course);
write('icon_project', square(100), 1.8, marks.project);

write('childHome_background', [1600, 1000], 1, childHome());
write('newMode', [120, 70], 2, marks.newBadge);
for (const language of ['zh', 'cn', 'english'] as Language[]) {
  write(`parentChildMode_${language}`, square(240), 2.5, parentChildMode(language));
  write(`childOnlyMode_${language}`, square(240), 2.5, childOnlyMode(language));
}
for (const [name, scene] of Object.entries(areas)) write(`area_${name}`, square(230), 2, centred(scene, 230));
write('grove_portrait', [1080, 1800], 1, grovePortrait());
write('grove_landscape', [1600, 1000], 1, groveLandscape());
write('offline', [320, 260], 2.4, offline);
write('coins', [300, 170], 1.6, coins);
write('nothing_here', [320, 260], 2.4, nothingHere);

write('locker_portrait', [1080, 1800], 1, night.lockerPortrait());
write('locker_landscape', [1600, 1000], 1, night.lockerLandscape());
for (const group of [0, 1, 2]) write(`stars_${group + 1}`, square(900), 1, night.stars(group));
write('spaceship_1', [170, 260], 2, place(night.rocket, { x: 85, y: 146 }));
write('spaceship_2', [240, 180], 2, place(night.saucer, { x: 120, y: 118 }));
write('sleeping_bear', [300, 230], 2.6, place(night.sleepingBear, { x: 148, y: 130 }));

// The keys become file names without a prefix, and for a key in both lists the medal wins.
for (const [name, drawing] of Object.entries({ ...tools, ...medals })) write(name, square(100), 2, drawing);

write('wondernook', square(200), 1.5, nook);
write('wondernook_bg', square(800), 1, wonder);

// Silent and speaking hosts get the same frame and position, so that changing between them moves
// nothing else.
for (const [name, host] of Object.entries(hosts)) {
  write(`host_${name}`, square(206), 1.6, place(host(false), { x: 103, y: 95 }));
  write(`host_${name}_speaks`, square(206), 1.6, place(host(true), { x: 103, y: 95 }));
}
for (const [part, drawing] of Object.entries(studies)) write(`study_${part}`, square(200), 1.4, drawing);
for (const [name, stage] of Object.entries(stages)) write(`stage_${name}`, square(1000), 1, stage());
for (const [index, hillside] of hillsides.entries()) write(`hillside_${index + 1}`, [720, 1200], 1, hillside);

// Within this loop `page` is a drawing and hides the folder of that name; these pictures go to
// `images`.
for (const [index, page] of walkthrough.entries()) write(`walkthrough_${index + 1}`, square(300), 2.5, page);

write('childHome_background_wide', [2400, 800], 0.85, child.wideGrove());
write('bird', square(100), 1.4, child.bird);
write('childHome_folder', square(100), 1.6, child.folder);
write('childHome_game', square(100), 1.8, child.game);
write('childHome_hands', square(100), 1.8, child.hands);
write('childHome_egg', square(100), 1.8, child.egg);
// The gold medal is also written as `gold` by the loop below, at 260 pixels instead of 180.
write('childHome_medal', square(100), 1.8, child.medals.gold);
for (const [medal, drawing] of Object.entries(child.medals)) write(medal, square(100), 2.6, drawing);
for (const language of ['zh', 'cn', 'english'] as Language[]) {
  write(`card_coralcaper_${language}`, [320, 180], 2, child.coralCaper(language));
  write(`card_awardactivity_${language}`, [320, 180], 2, child.awardActivity(language));
}
for (const [voice, drawing] of Object.entries(child.voices))
  write(`wondernook_${voice}`, square(120), 1.6, drawing);
