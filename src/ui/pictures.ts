/*
 * Gathers images under one object, so that the rest of the app picks them by key and not by path.
 * Single images lie at the top level; those that are chosen by a kind, a language, a number or a
 * place lie in tables of their own. The bundler resolves each `require` when the app is built, so
 * a path has to be a literal string and its file has to exist: a path put together at run time
 * won't do. The object is built once, when the module is first loaded, and holds only references
 * to the images.
 */
import type { ImageRequireSource } from 'react-native';

/**
 * Hands back the very table that it gets; its use lies in the types. `Name` is inferred from the
 * keys, so `pictures.relatives` accepts `mother` but a misspelt key doesn't compile, while each
 * value counts as an ImageRequireSource. A plain annotation as a Record of strings would check the
 * values too, but lose the exact keys.
 */
const named = <Name extends string>(table: Record<Name, ImageRequireSource>) => table;

/**
 * Tables made with `named` have a fixed set of keys. `faces` is open instead: a number that has no
 * face, such as 7, gives undefined, and its type makes the caller provide for that. The lists
 * count from zero, so the third place is `medals[2]`, and `medals[3]` is undefined; their order
 * carries meaning and must be kept. Both modes and each award have the same keys zh, cn and
 * english, so one language key fits them all, and a further language needs a picture in each. The
 * spread table comes first: a name in it that equals a later key, such as `stars`, would be
 * replaced by that one.
 */
export const pictures = {
  ...named({
    logo: require('../../assets/images/plum_grove_tran_rect.png'),
    bannerShort: require('../../assets/images/banner_short.png'),
    bannerLong: require('../../assets/images/banner_long.png'),

    hearthTidings: require('../../assets/images/hearth_tidings.png'),

    fourAnimals: require('../../assets/images/four_animals.png'),
    catHappy: require('../../assets/images/cat_happy.png'),
    catThinking: require('../../assets/images/cat_thinking.png'),
    bearHappy: require('../../assets/images/bear_happy.png'),
    bearThinking: require('../../assets/images/bear_thinking.png'),
    dragonHappy: require('../../assets/images/dragon_happy.png'),
    dragonThinking: require('../../assets/images/dragon_thinking.png'),
    dogHappy: require('../../assets/images/dog_happy.png'),
    dogThinking: require('../../assets/images/dog_thinking.png'),

    /** Stands for a person without a photo. */
    noAvatar: require('../../assets/images/none.png'),
    /** 4:3, shown while a picture loads. */
    placeholder: require('../../assets/images/placeholder.png'),
    iconMovie: require('../../assets/images/icon_movie.png'),
    iconCourse: require('../../assets/images/icon_course.png'),
    iconProject: require('../../assets/images/icon_project.png'),

    childHomeBackground: require('../../assets/images/childHome_background.png'),
    newMode: require('../../assets/images/newMode.png'),
    grovePortrait: require('../../assets/images/grove_portrait.png'),
    groveLandscape: require('../../assets/images/grove_landscape.png'),
    coins: require('../../assets/images/coins.png'),
    offline: require('../../assets/images/offline.png'),
    nothingHere: require('../../assets/images/nothing_here.png'),

    lockerPortrait: require('../../assets/images/locker_portrait.png'),
    lockerLandscape: require('../../assets/images/locker_landscape.png'),
    spaceship1: require('../../assets/images/spaceship_1.png'),
    spaceship2: require('../../assets/images/spaceship_2.png'),
    sleepingBear: require('../../assets/images/sleeping_bear.png'),

    wondernook: require('../../assets/images/wondernook.png'),
    wondernookGround: require('../../assets/images/wondernook_bg.png'),

    toolVideoCamera: require('../../assets/images/tool_video_camera.png'),
    toolVideoLibrary: require('../../assets/images/tool_video_library.png'),
    toolPhotoCamera: require('../../assets/images/tool_photo_camera.png'),
    toolPhotoLibrary: require('../../assets/images/tool_photo_library.png'),
    toolRecorder: require('../../assets/images/tool_recorder.png'),
    toolDrawing: require('../../assets/images/tool_drawing.png'),
    toolDocument: require('../../assets/images/tool_document.png'),
  }),

  /** Who stands for a member of a family without a photo, by the number that the cloud keeps. */
  faces: {
    1: require('../../assets/images/face_cat.png'),
    2: require('../../assets/images/face_bear.png'),
    3: require('../../assets/images/face_dragon.png'),
    4: require('../../assets/images/face_dog.png'),
    5: require('../../assets/images/face_rabbit.png'),
    6: require('../../assets/images/face_panda.png'),
  } as Record<string, ImageRequireSource | undefined>,

  /** The grown-ups of a family. */
  relatives: named({
    mother: require('../../assets/images/face_mother.png'),
    father: require('../../assets/images/face_father.png'),
    grandmother: require('../../assets/images/face_grandmother.png'),
    grandfather: require('../../assets/images/face_grandfather.png'),
    relative: require('../../assets/images/face_relative.png'),
  }),

  /** For the first, the second and the third place. */
  medals: [
    require('../../assets/images/medal_1.png'),
    require('../../assets/images/medal_2.png'),
    require('../../assets/images/medal_3.png'),
  ] as ImageRequireSource[],

  /** Who waits in each section of a lesson. */
  sections: named({
    MAIN: require('../../assets/images/section_main.png'),
    VOCAB: require('../../assets/images/section_vocab.png'),
    MC: require('../../assets/images/section_mc.png'),
    EXTEND: require('../../assets/images/section_extend.png'),
    STORYBOOK: require('../../assets/images/section_storybook.png'),
    EXPLORE: require('../../assets/images/section_explore.png'),
  }),
  /** What stands beside them on a menu. */
  extras: named({
    guide: require('../../assets/images/extra_guide.png'),
    document: require('../../assets/images/extra_document.png'),
    game: require('../../assets/images/extra_game.png'),
    redirect: require('../../assets/images/extra_redirect.png'),
    redirect_rs: require('../../assets/images/extra_redirect_rs.png'),
    missing: require('../../assets/images/offline.png'),
  }),

  parentChildMode: named({
    zh: require('../../assets/images/parentChildMode_zh.png'),
    cn: require('../../assets/images/parentChildMode_cn.png'),
    english: require('../../assets/images/parentChildMode_english.png'),
  }),
  childOnlyMode: named({
    zh: require('../../assets/images/childOnlyMode_zh.png'),
    cn: require('../../assets/images/childOnlyMode_cn.png'),
    english: require('../../assets/images/childOnlyMode_english.png'),
  }),

  /** Games to win something in, with their names. */
  awards: {
    coralcaper: named({
      zh: require('../../assets/images/card_coralcaper_zh.png'),
      cn: require('../../assets/images/card_coralcaper_cn.png'),
      english: require('../../assets/images/card_coralcaper_english.png'),
    }),
    awardactivity: named({
      zh: require('../../assets/images/card_awardactivity_zh.png'),
      cn: require('../../assets/images/card_awardactivity_cn.png'),
      english: require('../../assets/images/card_awardactivity_english.png'),
    }),
  },

  /** Where a child may learn. */
  areas: named({
    challenge: require('../../assets/images/area_challenge.png'),
    childMode: require('../../assets/images/area_childMode.png'),
    parentMode: require('../../assets/images/area_parentMode.png'),
  }),

  /** Transparent groups of stars, one above the other over the night sky. */
  stars: [
    require('../../assets/images/stars_1.png'),
    require('../../assets/images/stars_2.png'),
    require('../../assets/images/stars_3.png'),
  ] as ImageRequireSource[],

  /** One for each page, in their order. */
  walkthrough: [
    require('../../assets/images/walkthrough_1.png'),
    require('../../assets/images/walkthrough_2.png'),
    require('../../assets/images/walkthrough_3.png'),
    require('../../assets/images/walkthrough_4.png'),
    require('../../assets/images/walkthrough_5.png'),
    require('../../assets/images/walkthrough_6.png'),
    require('../../assets/images/walkthrough_7.png'),
  ] as ImageRequireSource[],
};
