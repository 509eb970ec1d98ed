import { fetchCloudTime } from '../../api/ask';
import { leaveContest } from '../../api/contest';
import type { SubmissionRecord } from '../../api/submissions';
import type { App } from '../../app/App';
import { askPerson } from '../../app/talk';
import { lessonLanguage } from '../../courses/voices';
import type { LessonParams } from '../../lessons/frame/SectionScreen';
import { fileExtension } from '../../platform/fileTypes';
import { type CampaignText, campaignTexts } from './campaignTexts';

const UNIT = '349';
const REGIONS = ['hk', 'mo'];
/** Midnights of the device. */
const FROM = new Date(2018, 10, 12, 0, 0, 1);
const UNTIL = new Date(2018, 10, 29);
const AWARDED = new Date(2019, 1, 1);

/** Films can be entered; before and after that, what has been entered stays as it is until the prizes are given. */
type Phase = 'open' | 'closed' | 'over';

export function phaseAt(now: Date): Phase {
  if (now >= AWARDED) return 'over';
  return now >= FROM && now < UNTIL ? 'open' : 'closed';
}

/** A contest of films about one unit, for some weeks and in some regions. It speaks to the family in questions only. */
export class Campaign {
  private phase: Phase = 'over';
  /** What has been entered. */
  private entry?: SubmissionRecord;
  private wantsToJoin = false;

  constructor(
    private readonly app: App,
    private readonly lesson: LessonParams,
  ) {}

  private ask(message: CampaignText, answers?: CampaignText[]): Promise<CampaignText> {
    const { region, rsLanguage } = this.lesson;
    return askPerson(this.app, campaignTexts, message, answers, {
      language: lessonLanguage(region, rsLanguage),
    });
  }

  /** Finds out whether it is on. */
  async begin(): Promise<void> {
    const { resourceId, region } = this.lesson;
    if (String(resourceId) === UNIT && REGIONS.includes(region))
      this.phase = phaseAt(new Date((await fetchCloudTime(this.app)) ?? Date.now()));
  }

  /** What has been handed in tells whether the family takes part. */
  know(answer?: SubmissionRecord): void {
    this.entry = answer?.is_campaign === 'Y' ? answer : undefined;
    this.wantsToJoin = Boolean(this.entry);
  }
  /** Asks whether it would like to. */
  async invite(): Promise<boolean> {
    if (this.phase !== 'open' || this.entry) return false;
    this.wantsToJoin = (await this.ask('doYouJoin', ['yes', 'no'])) === 'yes';
    return this.wantsToJoin;
  }
  tellWhatToSend = () => this.ask('uploadMP4');

  /** Whether another work may take the place of the one that was entered. */
  async allowsChange(): Promise<boolean> {
    if (this.phase !== 'closed' || !this.entry) return true;
    await this.ask('cannotChangeFile');
    return false;
  }

  /** Whether a work goes off after all, entered or not. Only films about a question can be entered. */
  async lets(file: string, isAboutQuestion: boolean): Promise<boolean> {
    if (this.phase !== 'open' || !this.wantsToJoin) return true;
    const isFilm = fileExtension(file) === 'mp4';
    if (isFilm && isAboutQuestion) {
      this.wantsToJoin =
        (await this.ask('doYouAgreeToJoin', ['agreeToJoin', 'refuseToJoin'])) === 'agreeToJoin';
      return true;
    }
    const fault = isAboutQuestion ? 'mustBeMP4' : isFilm ? 'mustBeExtend' : 'mustBeExtendAndMP4';
    this.wantsToJoin = (await this.ask(fault, ['cancelUpload', 'keepUploadButUnjoin'])) === 'cancelUpload';
    return !this.wantsToJoin;
  }
  /** The new work has arrived. Where the family no longer takes part with it, the entry is taken back. */
  async keepWord(): Promise<void> {
    const { entry } = this;
    if (this.phase !== 'open' || !entry || this.wantsToJoin) return;
    this.entry = undefined;
    const isOut = await leaveContest(this.app, entry.id);
    await this.ask(isOut ? 'unjoinSuccess' : 'unjoinFailure');
  }
}
