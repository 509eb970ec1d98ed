/*
 * Defines what somebody can ask support about: the names, the looks, the choice before and after a
 * sign-in, and the code for the mail's subject. The keys of the texts are the source of the topic
 * type, and the other parts build on it. For region "hk", topic "live" and no type the code is
 * "PLUMGROVE-HK-APP-LIVE".
 */
import { pack } from '../../app/pack';
import type { AppState } from '../../app/state';
import type { IconName } from '../../ui/Icon';
import { colors } from '../../ui/theme';

/** Before somebody is signed in, other things go wrong. */
export type SupportType = 'prelogin';

export const topicTexts = pack({
  password: ['忘記密碼', '忘记密码', 'Password'],
  code: ['收不到驗証碼', '收不到验证码', 'No code came'],
  register: ['註冊', '注册', 'Sign-up'],
  school: ['學校帳號', '学校帐号', 'School account'],
  account: ['帳號和家庭', '帐号和家庭', 'Account and family'],
  lessons: ['課程和影片', '课程和影片', 'Lessons and films'],
  homework: ['功課', '功课', 'Homework'],
  live: ['實時課堂', '实时课堂', 'Live lessons'],
  idea: ['意見和建議', '意见和建议', 'An idea'],
  other: ['其他', '其他', 'Something else'],
});
export type Topic = keyof typeof topicTexts;

/**
 * A new key in `topicTexts` doesn't compile until it has a look here.
 */
export const TOPIC_LOOKS: Record<Topic, { icon: IconName; color: string }> = {
  password: { icon: 'password', color: colors.orange },
  code: { icon: 'message', color: colors.blue },
  register: { icon: 'add', color: colors.green },
  school: { icon: 'intranet', color: colors.plum },
  account: { icon: 'parents', color: colors.green },
  lessons: { icon: 'movie', color: colors.blue },
  homework: { icon: 'submission', color: colors.orange },
  live: { icon: 'lesson', color: colors.plum },
  idea: { icon: 'extend', color: colors.orange },
  other: { icon: 'question', color: colors.red },
};

/**
 * The tiles appear in the order of these lists. A topic that is in neither list is never offered.
 */
export const topicsFor = (type?: SupportType): Topic[] =>
  type === 'prelogin'
    ? ['password', 'code', 'register', 'school', 'other']
    : ['account', 'lessons', 'homework', 'live', 'idea', 'other'];

/** Stands in front of the mail's subject: whoever helps sorts by product, region, time and topic. */
export const mailCode = ({ region }: Pick<AppState, 'region'>, topic: Topic, type?: SupportType): string =>
  ['PLUMGROVE', region, type ?? 'app', topic].join('-').toUpperCase();
