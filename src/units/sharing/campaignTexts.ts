import { screenPack } from '../../app/texts/common';

export const campaignTexts = screenPack({
  doYouJoin: [
    'ZOA和Hearth Tidings正在舉辦「尋路站親子探索創意影片分享」。要參加嗎？',
    'ZOA和Hearth Tidings正在举办“寻路站亲子探索创意视频分享”。要参加吗？',
    'ZOA and Hearth Tidings invite families to share a creative video of their exploration. Do you want to join?',
  ],
  uploadMP4: ['請上載MP4格式影片。', '请上载MP4格式影片。', 'Please upload MP4 video.'],
  doYouAgreeToJoin: [
    '要用這段影片參加分享活動嗎？',
    '要用这段视频参加分享活动吗？',
    'Join the sharing with this video?',
  ],
  agreeToJoin: [
    '同意，立即上載及參與',
    '同意，立即上载及参与',
    'Agree. Upload and join the sharing activity.',
  ],
  refuseToJoin: ['不同意，只作普通提交', '不同意，只作普通提交', 'Disagree. Just upload but not join.'],
  mustBeMP4: [
    '參加分享活動的影片，必須是MP4格式。',
    '参加分享活动的视频，必须是MP4格式。',
    'Only an MP4 video can join the sharing.',
  ],
  mustBeExtend: [
    '參加分享活動的影片，要在「動動腦」提交。',
    '参加分享活动的视频，要在“动动脑”提交。',
    'To join the sharing, hand in your video under “Try it out”.',
  ],
  mustBeExtendAndMP4: [
    '參加分享活動的影片，必須是MP4格式，並在「動動腦」提交。',
    '参加分享活动的视频，必须是MP4格式，并在“动动脑”提交。',
    'To join the sharing, hand in an MP4 video under “Try it out”.',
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
    '你已參加分享活動。賽果公佈前，作品不能更換。',
    '您已参加分享活动。赛果公布前，作品不能更换。',
    'You have joined the sharing: your work stays as it is until the results are out.',
  ],
  unjoinSuccess: [
    '閣下 已成功退出分享活動，如要再次參加分享活動，請重新進入「親子探索」。',
    '您已成功退出分享活动，如要再次参加分享活动，请重新进入「亲子探索」。',
    'You have unjoined the sharing activity. If you want to rejoin the sharing activity, please exit and re-enter into the "Family Exploration".',
  ],
  unjoinFailure: [
    '閣下 取消參加分享活動不成功。',
    '您取消参加分享活动不成功。',
    'Fail to unjoin the sharing activity.',
  ],
});
export type CampaignText = keyof typeof campaignTexts;
