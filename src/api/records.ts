import type { Language, Region } from '../../deployment/types';

export type { Language, Region, Service } from '../../deployment/types';

/** What the services send; names are the wire's own. Ids come as numbers or as text. */
export type Id = number | string;
export type YesNo = 'Y' | 'N';

export interface FamilyMemberRecord {
  family_id?: Id;
  family_name?: string;
  owner?: string;
  permit_user: Id;
  permit_user_name?: string;
  permit_user_sex?: string;
  permit_user_email?: string;
  permit_user_tel?: string;
  permit_img?: string;
  permit_bg_id?: Id;
  coin?: Id | null;
  permit_kid?: unknown;
  permit_kid_acc?: string | null;
  permit_school_id?: Id | null;
  permit_grade_type?: string;
  permit_user_duration?: Id;
  relation?: string;
  relation_id?: Id;
  status?: string;
}
interface StaffRole {
  type: string;
  module: string;
  ctrl: string;
  action: string;
}
interface StaffRecord {
  user_id: Id;
  merchant_id: Id;
  role_list?: StaffRole[];
}
/** A name as the school platform keeps it. */
export interface SchoolName {
  name_zh?: string | null;
  name_cn?: string | null;
  name_english?: string | null;
}
interface IntranetRecord {
  school_id?: Id;
  acc_passport?: string;
  access_token?: string;
  useGodot?: YesNo;
  school?: SchoolName | null;
  user?: SchoolName | null;
  grade?: SchoolName | null;
  class?: SchoolName | null;
  school_info?: { logo?: string | null };
}
export interface AccountRecord {
  id: Id;
  type: string;
  status?: string;
  first_name?: string;
  full_name?: string;
  name?: string;
  sex?: string;
  email?: string;
  tel?: string;
  region?: string;
  grade_type?: string;
  img?: string;
  coin?: Id;
  token_uid?: Id;
  account_id?: Id;
  is_read?: YesNo;
  subscription?: YesNo;
  role_group_list?: string[];
  intranet?: IntranetRecord | null;
  staff?: StaffRecord[] | null;
  family?: FamilyMemberRecord[];
}
/** Who is signed in. Signed out, the token is empty or absent and so may be everything else. */
export interface SessionRecord extends Partial<AccountRecord> {
  family_id?: Id;
  familyToken?: string;
}

/** One language version of a resource's file. Older ones don't say which voice speaks. */
export interface LanguageVariant {
  lang?: string;
  vo_lang?: string;
  file?: string | null;
  /** The same film in pieces, where there is one. */
  streaming_url?: string | null;
}
/** Something said aloud. */
export interface VoiceClip {
  vo_lang?: string;
  file?: string | null;
}
export interface ResourceDisplayInfo {
  type?: string;
  name?: string;
  lang?: { lang: string; name?: string | null }[] | null;
  /** The voices that speak in it, where that is said. */
  support_vo?: string[] | null;
  item?: DisplayedItem[] | null;
}
export interface DisplayedItem {
  item_type: string;
  file?: string | null;
  lang?: LanguageVariant[] | null;
}
export interface ResourceFullInfo {
  id: Id;
  type?: string;
  name?: string;
  course_id?: Id;
  teaching_point?: string | null;
  lang?: ResourceRecord['lang'];
  /** Its picture. */
  file?: string | null;
  is_download?: YesNo;
  item?: TaskFileRecord[] | null;
  [more: string]: unknown;
}
/** Something that comes with a task. */
export interface TaskFileRecord {
  file?: string | null;
  file_name?: string | null;
  streaming_url?: string | null;
  lang?: (LanguageVariant & { file?: string | null; name?: string | null })[] | null;
  sound?: VoiceClip[] | null;
}
/** A unit of a course, with what the child has done of it. */
export interface ResourceRecord {
  id: Id;
  type: string;
  name?: string;
  teaching_point?: string | null;
  lang?: (LanguageVariant & { name?: string | null; teaching_point?: string | null })[] | null;
  /** One for each section that it has, whose code is the type. */
  images?: { type?: string | null; file?: string | null }[] | null;
  /** By code; a section is done when its status is 1 or more. */
  section?: Partial<Record<string, { status: Id; file?: string | null }>> | null;
  num_of_guide?: Id;
  num_of_resources?: Id;
}
/** What an item shows or says; each language version has the same fields. */
export interface ItemContent {
  name?: string | null;
  file?: string | null;
  streaming_url?: string | null;
  /** How a character is written, stroke by stroke. */
  video_file?: string | null;
  link?: string | null;
  /** What the link is called. */
  caption?: string | null;
  text?: string | null;
  phonics?: string | null;
}
/** One of the pieces that a resource is made of. */
export interface ResourceItemRecord extends ItemContent {
  id?: Id;
  sort?: Id;
  item_type: string;
  section?: string | null;
  cover?: string | null;
  /** In which way a film shows a dance. */
  play_type?: string | null;
  /** What a document is called. */
  type?: string | null;
  is_explore?: YesNo;
  /** The link opens outside the app. */
  click_to_go?: YesNo | null;
  /** A resource of the older web platform. */
  resource_id?: Id | null;
  lang?: (LanguageVariant & ItemContent)[] | null;
  sound?: VoiceClip[] | null;
}
export interface NewsRecord {
  id: Id;
  region?: string;
  page?: string[];
  is_show?: YesNo;
  title: string;
  content?: string;
  iframe_url?: string;
  course_id?: Id;
  course_name?: string;
  res_id?: Id;
  res_type?: string;
  res_name?: string;
  create_time?: string;
}
/** A push message that this device has received. */
export interface MessageRecord {
  id: Id;
  title?: string | null;
  /** A new line is written as "\\r\\n", in four plain letters. */
  msg?: string | null;
  send_time?: string | null;
  create_user_name?: string | null;
  create_user_img?: string | null;
  data?: {
    is_read?: YesNo | null;
    /** What it is about, if anything. */
    type?: 'ZOOM' | 'PROJECT' | 'EVAL' | '' | null;
    res_id?: Id;
    res_type?: string;
    res_name?: string | null;
    course_id?: Id;
  } | null;
}
/** Where a lesson meets in the meeting app. */
export interface MeetingRecord {
  meeting_id: Id;
  pwd: string;
}
export interface LiveLessonRecord {
  /** Day and time where the lesson is held, as 2024-03-05 09:07:03. */
  start: string;
  end: string;
  title?: string | null;
  description?: string | null;
  /** "DONE" once its meeting is arranged. */
  status?: string;
  third_party?: MeetingRecord[] | null;
}
export interface CourseMenuRecord {
  id: Id;
  name: string;
  file?: string | null;
  menu_type?: string;
  status?: string;
  num_of_item?: Id;
}

export interface PublishWindow {
  publish_time?: string;
  end_time?: string;
  publish_before?: YesNo | '';
  publish_after?: YesNo | '';
}
export interface CourseRecord extends PublishWindow {
  id?: Id;
  name?: string;
  description?: string;
  zh_name?: string;
  cn_name?: string;
  english_name?: string;
  zh_description?: string;
  cn_description?: string;
  english_description?: string;
  file?: string;
  video?: string;
  /** For whom it is: a list, or a text with commas. */
  grade?: string | string[] | null;
  class_id?: Id | Id[] | null;
}
export interface CourseItemUserLog {
  movie_status?: YesNo;
  vocab_status?: YesNo;
  mc_status?: YesNo;
  extend_status?: YesNo;
  trek_user_record_file?: string;
  trek_icon?: string;
  user_record_file?: string;
  comment?: unknown;
  icon?: string;
  /** What a teacher has given for it, from 1 to 4. */
  star?: Id | null;
}
export interface CourseItemRecord extends CourseRecord {
  type: 'COURSE' | 'RESOURCE';
  status?: string;
  parent_id?: Id | null;
  ref_id: Id;
  res_type?: string;
  course_id?: Id;
  bg_id?: Id;
  bg_file?: string;
  is_hot?: YesNo;
  is_seen?: YesNo;
  item_count?: Id;
  item_list?: unknown;
  display_id?: Id;
  publish_status?: 'PROGRESS' | 'SOON' | 'FINISH';
  grade?: string;
  school_id?: Id;
  lang?: unknown;
  class_id?: Id;
  user_log?: CourseItemUserLog | null;
}
/** How much of a course somebody has finished. */
export interface CourseCompletionRecord {
  course_id: Id;
  course_name: string;
  course_type?: string;
  /** In percent. */
  rate: Id;
  count: Id;
  total: Id;
  file?: string | null;
}
/** A resource as lists name it that stand outside its course. */
export interface ListedResource {
  res_type?: string | null;
  course_id?: Id;
  name?: string;
  zh_name?: string | null;
  cn_name?: string | null;
  english_name?: string | null;
  /** Its picture. */
  file?: string | null;
}
export interface BookmarkRecord extends ListedResource {
  res_id: Id;
}
export interface ViewHistoryRecord extends ListedResource {
  ref_id: Id;
}
export interface DailyUsageRecord {
  /** 2024-03-05 */
  date: string;
  week_day_name: string;
  /** In minutes, with a fraction. */
  duration: Id;
}
export interface CourseUsageRecord {
  course_name: string;
  zh_name?: string | null;
  cn_name?: string | null;
  english_name?: string | null;
  duration: Id;
}
/** How often a parent was there, from 0 for never to 3 for always. */
export interface ParentChildTimeRecord {
  point: Id;
}
export interface CoinHistoryRecord {
  /** The member of the family whose coins they are. */
  create_user: Id;
  cat_name?: string;
  title?: string;
  create_time?: string;
  add_coin?: Id | null;
  sub_coin?: Id | null;
}
export interface SchoolClassRecord {
  year_id?: Id;
  year_name: string;
  year_status?: string;
  grade_id: Id;
  grade_type: string;
  grade_name?: string;
  class_id: Id;
  class_name: string;
}
/** A list as the services send it, a page at a time. */
export interface Rows<T> {
  /** No number where the service doesn't say. */
  total: number;
  rows: T[];
  /** So many have come, those that were left out among them: behind them begins the next page. */
  came: number;
}

export const REGIONS: readonly Region[] = ['hk', 'mo', 'cn', 'my', 'tw'];
export const LANGUAGES: readonly Language[] = ['zh', 'cn', 'english'];

/** A cover of the magazine for parents, or a part of what lies behind one. */
export interface ArticleMenuRecord {
  id: Id;
  /** None for a cover. */
  parent_id?: Id | null;
  sort?: Id;
  name: string;
  alias?: string;
  cover?: string | null;
  banner?: string | null;
  /** A piece of a web page. */
  description?: string | null;
  platforms?: unknown;
  region?: unknown;
}
export interface ArticleListRecord {
  id: Id;
  title: string;
  description?: string | null;
  thumbnail?: string | null;
  publish_time?: string;
  is_ceo_done?: YesNo;
  /** Its badge, for whoever has read it. */
  ceo_icon?: string | null;
}
export interface ArticleItemRecord {
  type?: string;
  text?: string | null;
  file?: string | null;
  sort?: Id;
}
export interface ArticleQuestionRecord {
  id: Id;
  title: string;
}
export interface ArticleAnswerRecord {
  id: Id;
  question_id: Id;
  title: string;
  is_correct?: YesNo;
  sort?: Id;
}
/** What a parent has said of an article, for good, and how all have voted. */
export interface ArticleFeedbackRecord {
  user_star?: Id | null;
  user_vote?: Id | null;
  vote?: Id[] | null;
  user_answer_list?: { question_id: Id; answer: Id }[] | null;
}
export interface ArticleDisplayRecord {
  info?: { thumbnail?: string | null }[] | null;
  item?: ArticleItemRecord[] | null;
  question_list?: ArticleQuestionRecord[] | null;
  answer?: ArticleAnswerRecord[] | null;
  other_info?: ArticleFeedbackRecord | null;
  create_time?: string | null;
}
export interface ArticleCommentRecord {
  img?: string | null;
  name?: string;
  create_time?: string;
  comment?: string;
}
