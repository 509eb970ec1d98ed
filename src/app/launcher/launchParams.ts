import type { Id, Language, Region } from '../../api/records';
import type { App } from '../App';
import { scriptOf, type VoiceLanguage, type VoiceMenu } from './voices';

/** What a row, a bookmark or a message must say of a resource so that it can be opened. */
export interface ResourceRef {
  ref_id: Id;
  res_type?: string | null;
  course_id?: Id;
  name?: string;
  /** The part of it that a link leads to, such as "answer". */
  section?: string;
}

export interface ResourceLaunchParams extends VoiceMenu {
  accessToken: string;
  deviceId: string;
  language: Language;
  region: Region;
  baseUrl: '';
  userData: object;
  rsLanguage: VoiceLanguage;
  voLanguage: VoiceLanguage;
  languageCode: 'zh-Hant' | 'zh-Hans' | 'en';
  countryCode: Language;
  orientation: 'portrait';
  gradeType: string;
  userAccType: 'student' | 'staff';
  rightButtonTitle: string;
  displayHiddenMenu: boolean;
  displayTeachingPoint: boolean;
  displayActionSheet: boolean;
  resourceId: Id;
  resourceType: string;
  courseId?: Id;
  resourceTitle?: string;
  section?: string;
  navigateTo: string;
  fullscreen: boolean;
}

function languageCodeOf(region: Region, language: Language): ResourceLaunchParams['languageCode'] {
  if (language === 'english') return 'en';
  return scriptOf(region) === 'cn' ? 'zh-Hans' : 'zh-Hant';
}

/** What every screen that plays a resource is opened with; they hand it on to the screens that they open. */
export function launchParams(
  { state }: App,
  resource: ResourceRef,
  voice: VoiceLanguage,
  menu: VoiceMenu,
): ResourceLaunchParams {
  const { language, region, deviceId, asyncStorage: me } = state;
  const type = (resource.res_type ?? '').toLowerCase();
  return {
    accessToken: me.familyToken ?? '',
    deviceId,
    language,
    region,
    baseUrl: '',
    userData: {},
    rsLanguage: voice,
    voLanguage: voice,
    languageCode: languageCodeOf(region, language),
    countryCode: language,
    orientation: 'portrait',
    gradeType: me.grade_type?.toLowerCase() || 'K2',
    userAccType: me.type === 'STUDENT' ? 'student' : 'staff',
    rightButtonTitle: 'ClickMe',
    displayHiddenMenu: false,
    displayTeachingPoint: true,
    displayActionSheet: false,
    resourceId: resource.ref_id,
    resourceType: type,
    courseId: resource.course_id,
    resourceTitle: resource.name,
    section: resource.section,
    navigateTo: type,
    ...menu,
    fullscreen: false,
  };
}
