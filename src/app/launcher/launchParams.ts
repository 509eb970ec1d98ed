import type { Id, Region } from '../../api/records';
import type { App } from '../App';
import type { VoiceLanguage, VoiceMenu } from './voices';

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
  region: Region;
  rsLanguage: VoiceLanguage;
  voLanguage: VoiceLanguage;
  gradeType: string;
  userAccType: 'student' | 'staff';
  rightButtonTitle: string;
  displayHiddenMenu: boolean;
  displayTeachingPoint: boolean;
  resourceId: Id;
  resourceType: string;
  courseId?: Id;
  resourceTitle?: string;
  section?: string;
  fullscreen: boolean;
}

/** What every screen that plays a resource is opened with; they hand it on to the screens that they open. */
export function launchParams(
  { state }: App,
  resource: ResourceRef,
  voice: VoiceLanguage,
  menu: VoiceMenu,
): ResourceLaunchParams {
  const me = state.asyncStorage;
  return {
    region: state.region,
    rsLanguage: voice,
    voLanguage: voice,
    gradeType: me.grade_type?.toLowerCase() || 'K2',
    userAccType: me.type === 'STUDENT' ? 'student' : 'staff',
    rightButtonTitle: 'ClickMe',
    displayHiddenMenu: false,
    displayTeachingPoint: true,
    resourceId: resource.ref_id,
    resourceType: (resource.res_type ?? '').toLowerCase(),
    courseId: resource.course_id,
    resourceTitle: resource.name,
    section: resource.section,
    ...menu,
    fullscreen: false,
  };
}
