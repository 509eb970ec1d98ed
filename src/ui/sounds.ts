/** A kind word before the play time ends. */
export const remindKid = {
  zh: require('../../assets/sounds/remindKid_zh.mp3'),
  cn: require('../../assets/sounds/remindKid_cn.mp3'),
  english: require('../../assets/sounds/remindKid_english.mp3'),
} as const;
