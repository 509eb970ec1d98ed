import { screenPack } from '../../app/texts/common';

/** What a mail to the people who help says, and what became of it. */
export const supportTexts = screenPack({
  mailTitle: ['PlumGrove（%os%）需要支援', 'PlumGrove（%os%）需要帮助', 'Help with PlumGrove (%os%)'],
  'mailBody.mainBody1': [
    '（請在這裏寫下遇到的問題。附上截圖，我們會更容易明白。）',
    '（请在这里写下遇到的问题。附上截图，我们会更容易明白。）',
    '(Please write here what went wrong. A screenshot helps us to understand it.)',
  ],
  'mailBody.mainBody2': ['我的帳號：', '我的账号：', 'My account:'],
  'mailBody.familyId': ['家庭編號：', '家庭编号：', 'Family ID: '],
  'mailBody.emailTel': ['註冊電郵或電話：', '注册邮箱或电话：', 'Registered with: '],
  'mailBody.ownerId': ['家長編號：', '家长编号：', 'Parent ID: '],
  'mailBody.id': ['帳號編號：', '账号编号：', 'Account ID: '],
  'mailBody.accPassport': ['ZOA帳號：', 'ZOA账号：', 'ZOA account: '],
  'mailBody.type': ['帳號類別：', '账号类别：', 'Account type: '],
  'mailBody.schoolName': ['學校：', '学校：', 'School: '],
  'mailBody.gradeType': ['年級：', '年级：', 'Grade: '],
  'mailBody.fullName': ['姓名：', '姓名：', 'Name: '],
  'mailBody.region': ['地區：', '地区：', 'Region: '],
  'mailBody.version': ['程式版本：', '应用版本：', 'App version: '],
  'mailBody.deviceModel': ['裝置型號：', '设备型号：', 'Device: '],
  'mailBody.deviceId': ['裝置編號：', '设备编号：', 'Device ID: '],
  'mailBody.apnToken': ['訊息編號：', '消息编号：', 'Message ID: '],
  'mailBody.system': ['系統版本：', '系统版本：', 'System: '],
  'mailResponse.saved': ['電郵草稿已儲存。', '邮件草稿已保存。', 'Your draft is saved.'],
  'mailResponse.cancelled': ['電郵草稿已刪除。', '邮件草稿已删除。', 'Your draft is deleted.'],
  'mailResponse.sent': [
    '電郵已發出，我們會盡快回覆。',
    '邮件已发出，我们会尽快回复。',
    'Your mail is on its way. We’ll answer as soon as we can.',
  ],
  'mailResponse.error': [
    '未能發出電郵。請檢查%os%裝置是否已設定電郵帳號，或複製我們的地址。',
    '邮件没有发出。请检查%os%设备是否已设置邮箱账号，或复制我们的地址。',
    'The mail wasn’t sent. Please check that this %os% device has a mail account, or copy our address.',
  ],
  copyAddress: ['複製電郵地址', '复制邮箱地址', 'Copy the address'],
  copied: ['已複製', '已复制', 'Copied'],
});
