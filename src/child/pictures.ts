/** What only a child's own place shows. */
export const childPictures = {
  /** Three times as wide as high, and its edges meet. */
  land: require('../../assets/images/childHome_background_wide.png'),
  bird: require('../../assets/images/bird.png'),
  folder: require('../../assets/images/childHome_folder.png'),
  hands: require('../../assets/images/childHome_hands.png'),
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
