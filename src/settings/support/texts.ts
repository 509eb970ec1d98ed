import { screenPack } from '../../app/texts/common';

/** What a mail to the people who help says, and what became of it. */
export const supportTexts = screenPack({
  mailTitle: [
    '本人需要PlumGrove App for %os%的技術支援',
    '本人需要PlumGrove App for %os%的技术支援',
    'Require Support for PlumGrove App for %os%',
  ],
  'mailBody.mainBody1': [
    '(請於以下位置，描述閣下遇到的應用及操作問題。如有需要，可加上截圖，這將會更有助我們掌握閣下遇到的問題，謝謝！)',
    '(请于以下位置，描述您遇到的应用及操作问题。如有需要，可加上截图，这将会更有助我们掌握您遇到的问题，谢谢！)',
    '(Please describe the operation problems you are confronted with. Screenshot attachments may be useful for us to have a better understanding about the problem you met.)',
  ],
  'mailBody.mainBody2': [
    '以下是本人在PlumGrove App的帳號資料。',
    '以下是本人在PlumGrove App的帐号资料。',
    'My account informations are shown below.',
  ],
  'mailBody.familyId': ['群組編號：', '群组编号：', 'Group ID: '],
  'mailBody.emailTel': ['註冊標識：', '注册标识：', 'Identifier: '],
  'mailBody.ownerId': ['家長編號：', '家长编号：', 'Guardian ID: '],
  'mailBody.id': ['帳戶編號：', '帐户编号：', 'Account ID: '],
  'mailBody.accPassport': ['ZOA帳戶：', 'ZOA帐户：', 'ZOA Account: '],
  'mailBody.type': ['帳戶類別：', '帐户类别：', 'Account Type: '],
  'mailBody.schoolName': ['就讀學校：', '就读学校：', 'School Name: '],
  'mailBody.gradeType': ['就讀級別：', '就读级别：', 'Grade Type: '],
  'mailBody.fullName': ['用戶姓名：', '用户姓名：', 'User Name: '],
  'mailBody.region': ['所屬地區：', '所属地区：', 'Country/Region: '],
  'mailBody.version': ['程式版本：', '程式版本：', 'App Version: '],
  'mailBody.deviceModel': ['裝置型號：', '装置型号：', 'Device Model: '],
  'mailBody.deviceId': ['裝置編號：', '装置编号：', 'Device ID: '],
  'mailBody.apnToken': ['訊息編號：', '讯息编号：', 'Message ID: '],
  'mailBody.system': ['系統版本：', '系统版本：', 'OS System: '],
  'mailResponse.saved': ['電郵草稿已保存。', '电邮草稿已保存。', 'The email draft is saved.'],
  'mailResponse.cancelled': ['電郵草稿已刪除。', '电邮草稿已删除。', 'The email draft is cancelled.'],
  'mailResponse.sent': [
    '電郵已成功發送，我們的客戶服務主任會盡快回覆。',
    '电邮已成功发送，我们的客户服务主任会尽快回覆。',
    'The email is sent successfully. Our customer service officer will response soon.',
  ],
  'mailResponse.error': [
    '電郵啟動或發送不成功，請檢查閣下之%os%系統是否已設定預設電郵帳號。',
    '电邮启动或发送不成功，请检查您之%os%系统是否已设定预设电邮帐号。',
    'The mail function is inactive or the mail is sent unsuccessfully. Please make sure the default email account is set under the %os% System.',
  ],
  copyAddress: ['複製電郵地址', '复制电邮地址', 'Copy the address'],
  copied: ['已複製', '已复制', 'Copied'],
});
