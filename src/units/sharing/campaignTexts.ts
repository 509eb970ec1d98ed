/*
 * Holds the wording for a video-sharing activity that runs on top of ordinary handing in: the
 * invitation, the consent question with its two answers, the reasons a file cannot be entered, and
 * the messages about leaving. Each entry is a triple in Traditional Chinese, Simplified Chinese
 * and English, and the whole table goes through screenPack once, when the module loads.
 */
import { screenPack } from '../../app/texts/common';

/**
 * Position alone marks the language, so a triple must keep its order and length; refuseToJoin
 * repeats the same Chinese string so that English stays third. The three mustBe entries are whole
 * sentences for separate cases: wrong format, wrong tab, or both, so a non-MP4 file on another tab
 * fits mustBeExtendAndMP4. The tab name they quote must match the brainstorm label in
 * sharingTexts, or users are sent to a tab they cannot find.
 */
export const campaignTexts = screenPack({
  doYouJoin: [
    '閣下是否希望參與由「ZOA」及「Hearth Tidings」聯合舉辦之「尋路站親子探索創意影片分享」活動？',
    '您是否希望参与由「ZOA」及「Hearth Tidings」联合举办之「寻路站亲子探索创意影片分享」活动？',
    'Do you want to join the "ZOA X Hearth Tidings – Wayfind Family Exploration Creative Video Sharing"?',
  ],
  uploadMP4: ['請上載MP4格式影片。', '请上载MP4格式影片。', 'Please upload MP4 video.'],
  doYouAgreeToJoin: [
    '閣下是否同意把上傳之影片參與由「ZOA」及「Hearth Tidings」聯合舉辦之「尋路站親子探索創意影片分享」活動？',
    '您是否同意把上传之影片参与由「ZOA」及「Hearth Tidings」联合举办之「寻路站亲子探索创意影片分享」活动？',
    'Do you agree to use this video for joining the "ZOA X Hearth Tidings – Wayfind Family Exploration Creative Video Sharing"?',
  ],
  agreeToJoin: [
    '同意，立即上載及參與',
    '同意，立即上载及参与',
    'Agree. Upload and join the sharing activity.',
  ],
  refuseToJoin: ['不同意，只作普通提交', '不同意，只作普通提交', 'Disagree. Just upload but not join.'],
  mustBeMP4: [
    '閣下如欲參與由「ZOA」及「Hearth Tidings」聯合舉辦之「尋路站親子探索創意影片分享」活動，必須上載MP4格式影片。',
    '您如欲参与由「ZOA」及「Hearth Tidings」联合举办之「寻路站亲子探索创意影片分享」活动，必须上载MP4格式影片。',
    'In order to join the "ZOA X Hearth Tidings – Wayfind Family Exploration Creative Video Sharing", the uploaded media must be a MP4 video.',
  ],
  mustBeExtend: [
    '閣下如欲參與由「ZOA」及「Hearth Tidings」聯合舉辦之「尋路站親子探索創意影片分享」活動，必須先切換至「動動腦」部份。',
    '您如欲参与由「ZOA」及「Hearth Tidings」联合举办之「寻路站亲子探索创意影片分享」活动，必须先切换至「动动脑」部份。',
    'In order to join the "ZOA X Hearth Tidings – Wayfind Family Exploration Creative Video Sharing", you must switch to the "Think" tab section.',
  ],
  mustBeExtendAndMP4: [
    '閣下如欲參與由「ZOA」及「Hearth Tidings」聯合舉辦之「尋路站親子探索創意影片分享」活動，必須先切換至「動動腦」部份及上載MP4格式影片。',
    '您如欲参与由「ZOA」及「Hearth Tidings」联合举办之「寻路站亲子探索创意影片分享」活动，必须先切换至「动动脑」部份及上载MP4格式影片。',
    'In order to join the "ZOA X Hearth Tidings – Wayfind Family Exploration Creative Video Sharing", you must switch to the "Think" tab section and the uploaded media must be a MP4 video.',
  ],
  cancelUpload: [
    '取消上載，重新攝錄或選取',
    '取消上载，重新摄录或选取',
    'Cancel upload and re-choose media again.',
  ],
  keepUploadButUnjoin: [
    '繼續上載，取消參與本活動',
    '继续上载，取消参与本活动',
    'Keep upload but do not join the activity.',
  ],
  cannotChangeFile: [
    '對不起，由於閣下已參與由「ZOA」及「Hearth Tidings」聯合舉辦之「尋路站親子探索創意影片分享」活動，在本活動未有正式賽果前，不能變更上載檔案。',
    '对不起，由于您已参与由「ZOA」及「Hearth Tidings」联合举办之「寻路站亲子探索创意影片分享」活动，在本活动未有正式赛果前，不能变更上载档案。',
    'Sorry. You have joined the "ZOA X Hearth Tidings – Wayfind Family Exploration Creative Video Sharing". File change is not allowed until the Sharing Activity is completed.',
  ],
  unjoinSuccess: [
    '閣下已成功退出分享活動，如要再次參加分享活動，請重新進入「親子探索」。',
    '您已成功退出分享活动，如要再次参加分享活动，请重新进入「亲子探索」。',
    'You have unjoined the sharing activity. If you want to rejoin the sharing activity, please exit and re-enter into the "Family Exploration".',
  ],
  unjoinFailure: [
    '閣下取消參加分享活動不成功。',
    '您取消参加分享活动不成功。',
    'Fail to unjoin the sharing activity.',
  ],
});
/**
 * Derived from the packed value, so the names need no second list to keep in step.
 */
export type CampaignText = keyof typeof campaignTexts;
