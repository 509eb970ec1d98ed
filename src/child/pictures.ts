/** What only a child's own place shows. */
export const childPictures = {
  /** Three times as wide as high, and its edges meet. */
  land: require('../../assets/images/childHome_background_wide.png'),
  bird: require('../../assets/images/bird.png'),
  folder: require('../../assets/images/childHome_folder.png'),
  game: require('../../assets/images/childHome_game.png'),
  medal: require('../../assets/images/childHome_medal.png'),
  coralcaper: {
    zh: require('../../assets/images/card_coralcaper_zh.png'),
    cn: require('../../assets/images/card_coralcaper_cn.png'),
    english: require('../../assets/images/card_coralcaper_english.png'),
  },
  awardactivity: {
    zh: require('../../assets/images/card_awardactivity_zh.png'),
    cn: require('../../assets/images/card_awardactivity_cn.png'),
    english: require('../../assets/images/card_awardactivity_english.png'),
  },
};

/** Why a child can't play a lesson. */
export const obstacles = {
  withGrownUp: require('../../assets/images/childHome_hands.png'),
  notYet: require('../../assets/images/childHome_egg.png'),
};
export type Obstacle = keyof typeof obstacles;
