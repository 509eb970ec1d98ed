import type { Language, Region } from '../../deployment/types';
import type { Path } from '../http';
import type { Text } from '../making/words';
import type { Magazine } from './magazine/magazine';
import type { RelationId } from './relations';
import type { ThingName } from './series/things';
import type { Unit } from './series/unit';

export interface Person {
  id: string;
  type: 'PARENT' | 'STUDENT';
  /** What one signs in with, beside `email` and `tel`. */
  userName: string;
  password: string;
  email: string;
  tel: string;
  firstName: string;
  fullName: string;
  sex: 'F' | 'M';
  region: Region;
  picture?: Path;
  /** Stands for somebody without a picture, by its number. */
  animal?: string;
  /** VERIFY: registered, but the code that came by mail was never entered. */
  status: 'VALID' | 'VERIFY';
  hasReadAgreements: boolean;
  /** Has agreed to hear about new lessons and offers. */
  wantsNews?: boolean;
  roles: string[];
  coins: number;
  family: string;
  /** By its number in `relations`. */
  relation: RelationId;
  /** INVITED: has been asked in, and counts once the code is entered. */
  membership: 'VALID' | 'INVALID' | 'INVITED';
  /** Minutes a day that the family allows; none for no limit. */
  dailyMinutes?: number;
  grade?: Grade;
  school?: Binding;
  /** A teacher's school. */
  teachesAt?: string;
  /** What a right password leads to instead of a plain sign-in. */
  firstSignIn?: 'set up' | 'registered elsewhere';
  /** Under which a pupil's parent is known to the companion app. */
  parentEmail?: string;
}

export type Grade = 'PN' | 'K1' | 'K2' | 'K3';

/** A pupil's place at a school. */
export interface Binding {
  id: string;
  classId: string;
  account: string;
  token: string;
  hasChallenges: boolean;
}

export interface Family {
  id: string;
  name: string;
  owner: string;
}

export interface School {
  id: string;
  name: Text;
  classes: SchoolClass[];
}
export interface SchoolClass {
  id: string;
  name: Text;
  grade: Grade;
  year: string;
  isCurrent: boolean;
}

export interface SignIn {
  person: string;
  device: string;
  hasEnded: boolean;
  /** In which the app has asked last. */
  language?: Language;
}

/** When pupils may see something; days count from today. */
export interface Period {
  from: string;
  until: string;
  before: 'Y' | 'N' | '';
  after: 'Y' | 'N' | '';
}

export interface Course {
  id: string;
  name: Text;
  description: Text;
  picture?: Path;
  film?: Path;
  period?: Period;
  grade?: Grade;
  /** The school classes that see it; others are for all. */
  classes?: string[];
  rows: Row[];
}
export interface Row {
  course?: string;
  resource?: string;
  status: 'PROGRESS' | 'SOON' | 'FINISH';
  isHot?: boolean;
  hasNameOnPicture?: boolean;
  /** Of a resource that comes out and ends by itself. */
  period?: Period;
}

export interface Category {
  course: string;
  type: 'ZOA' | 'SCHOOL';
  status: 'VALID' | 'INVALID';
  picture: Path;
}

export interface Resource {
  id: string;
  /** The number by which older links know it. */
  oldId: string;
  type: string;
  name: Text;
  description: Text;
  picture: Path;
  items: Item[];
  /** What to do, as a teacher writes it: a piece of a web page. */
  guidelines?: Text;
  /** What there is to learn about its topic; only some topics have one. */
  unit?: Unit;
  isComing?: boolean;
  /** Only for those of a school. */
  school?: string;
}
export interface Item {
  type: string;
  section?: string;
  name: Text;
  file: Path;
  stream?: Path;
  variants: Variant[];
  sounds: Sound[];
  /** Written on the page. */
  text?: Text;
  pinyin?: Text;
  cover?: Path;
  /** A web page; "*" stands for the language. */
  link?: Path;
  /** In which way a film shows a dance. */
  manner?: string;
  /** Its web page opens outside the app. */
  opensOutside?: boolean;
  /** A game of the older platform, by its topic. */
  elsewhere?: string;
  /** Another resource, to which it leads. */
  leadsTo?: { type: string; topic: string };
  /** Of a question: what there is to choose from. */
  answers?: { thing: ThingName; isRight: boolean }[];
  /** Offers the exploration for the whole family. */
  isExplore?: boolean;
}
export interface Variant {
  language: Language;
  voice?: Voice;
  file: Path;
  /** Shows how the word is written. */
  strokes?: Path;
}
export interface Sound {
  voice: Voice;
  file: Path;
}
export type Voice = 'CANTONESE' | 'PUTONGHUA' | 'ENGLISH';

/** Something that children learn to name. */
export type Section = 'movie' | 'vocab' | 'mc' | 'extend' | 'story';

/** What a child has handed in, and what the teacher said to it. */
export interface Submission {
  id: string;
  person: string;
  resource: string;
  course: string;
  section: string;
  sectionId: string;
  file: Path;
  /** Shows a film or a song in a list. */
  cover?: Path;
  comment?: string;
  icon?: Path;
  commentFile?: Path;
  commentVoice?: Path;
  /** From 1 to 4. */
  star?: 1 | 2 | 3 | 4;
  /** Something of the teacher's own choice, in words. */
  reward?: string;
  rank?: 1 | 2 | 3;
  markedAt?: string;
  /** Hangs on the wall of the class, there for all to talk about, and for how long. */
  isShown?: boolean;
  isComment?: boolean;
  shownFrom?: string;
  shownUntil?: string;
}

export interface Lesson {
  start: string;
  end: string;
  title: Text;
  description: Text;
  status: 'DONE' | 'PENDING';
  meeting: { id: string; password: string };
}

export const reactions = ['HEART', 'LIKE', 'FUN'] as const;
export type Reaction = (typeof reactions)[number];

/** A pupil's work on the wall of the school. */
export interface Work {
  id: string;
  school: string;
  classId: string;
  pupil: string;
  course: Text;
  cover: Path;
  file: Path;
  rank: 1 | 2 | 3 | null;
  /** Something of the teacher's own choice, in words. */
  reward?: string;
  /** Undefined: nobody may say anything. */
  comments?: WorkComment[];
  /** By person; strangers have given the others. */
  reactions: Map<string, Reaction>;
  others: Record<Reaction, number>;
}
export interface WorkComment {
  id: string;
  person: string;
  text: string;
  time: string;
}

export interface News {
  id: string;
  region: Region;
  pages: string[];
  isShown: boolean;
  title: Text;
  content: Text;
  time: string;
  /** A web page to read, one for each language below this path. */
  reading?: Path;
  course?: string;
  resource?: string;
}

export interface Message {
  id: string;
  person: string;
  title: Text;
  text: Text;
  time: string;
  from: string;
  isRead: boolean;
  about?: { type: 'ZOOM' | 'PROJECT' | 'EVAL'; resource?: string; course?: string };
}

/** Something that was watched. */
export interface Viewing {
  person: string;
  resource: string;
  /** In milliseconds. */
  time: number;
  minutes: number;
}
export interface CompanyAnswer {
  person: string;
  time: number;
  /** A parent was there. */
  isTogether: boolean;
}
/** Coins gained, or spent where there are less than none. */
export interface CoinRecord {
  person: string;
  category: Text;
  title: Text;
  coins: number;
  time: string;
}

export interface World {
  people: Person[];
  families: Family[];
  schools: School[];
  categories: Category[];
  courses: Map<string, Course>;
  resources: Map<string, Resource>;
  lessons: Lesson[];
  works: Work[];
  news: News[];
  messages: Message[];
  magazine: Magazine;
  submissions: Submission[];
  /** Homework whose marks are published, by school, course and resource. */
  published: Set<string>;
  /** Ids of resources, by person. */
  bookmarks: Map<string, Set<string>>;
  /** What has been finished, by person and resource. */
  progress: Map<string, Set<Section>>;
  /** The latest last. */
  viewings: Viewing[];
  company: CompanyAnswer[];
  coins: CoinRecord[];
  signIns: Map<string, SignIn>;
  /** Codes sent by mail or text message, by person. */
  codes: Map<string, string>;
  /** When they were sent, and how often a wrong one has been entered since the last. */
  codeTrials: Map<string, { sentAt: number[]; wrong: number }>;
  /** Files on their way: puts one where it belongs once it has arrived. */
  uploads: Map<string, (file: Path) => void>;
  /** What the older platform tells an app about newer ones. */
  release: { newest: string; oldest: string; isForced: boolean };
}
