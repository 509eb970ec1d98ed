import { screenPack } from '../../app/texts/common';

export const campaignTexts = screenPack({
  doYouJoin: [
    'ZOA和Hearth Tidings正在舉辦「尋路站親子探索創意影片分享」。要參加嗎？',
    'ZOA和Hearth Tidings正在举办“寻路站亲子探索创意视频分享”。要参加吗？',
    'ZOA and Hearth Tidings invite families to share a creative video of their exploration. Do you want to join?',
  ],
  uploadMP4: ['請拍一段MP4影片。', '请拍一段MP4视频。', 'Please hand in an MP4 video.'],
  doYouAgreeToJoin: [
    '要用這段影片參加分享活動嗎？',
    '要用这段视频参加分享活动吗？',
    'Join the sharing with this video?',
  ],
  agreeToJoin: ['是，提交並參加', '是，提交并参加', 'Yes, hand it in and join'],
  refuseToJoin: ['否，只提交', '否，只提交', 'No, only hand it in'],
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
  cancelUpload: ['不提交，另選影片', '不提交，另选视频', 'Choose another video'],
  keepUploadButUnjoin: ['照樣提交，不參加', '照样提交，不参加', 'Hand it in without joining'],
  cannotChangeFile: [
    '你已參加分享活動。賽果公佈前，作品不能更換。',
    '您已参加分享活动。赛果公布前，作品不能更换。',
    'You have joined the sharing: your work stays as it is until the results are out.',
  ],
  unjoinSuccess: [
    '你已退出分享活動。想再參加，請重新打開「親子探索」。',
    '您已退出分享活动。想再参加，请重新打开“亲子探索”。',
    'You have left the sharing. To rejoin, open “Family Exploration” again.',
  ],
  unjoinFailure: [
    '未能退出分享活動，請再試一次。',
    '没有退出分享活动，请重试。',
    'You are still in the sharing: that didn’t work. Please try again.',
  ],
});
export type CampaignText = keyof typeof campaignTexts;
