import { screenPack } from '../../app/texts/common';

export const bindTexts = screenPack({
  enterParent: ['輸入家長資料', '输入家长资料', 'Enter Parent Information'],
  notAnEmail: [
    '請檢查電郵「%entry%」。',
    '请检查邮箱“%entry%”。',
    'Please check the email address “%entry%”.',
  ],
  notAPhone: [
    '請檢查手機號碼「%entry%」。',
    '请检查手机号“%entry%”。',
    'Please check the mobile number “%entry%”.',
  ],

  knownEmail: ['這個電郵已經註冊了', '这个邮箱已经注册了', 'This email address is registered already'],
  knownPhone: ['這個手機號碼已經註冊了', '这个手机号已经注册了', 'This mobile number is registered already'],
  isItYou: [
    '「%emailPhone%」是你的嗎？請輸入這個帳號的PlumGrove密碼，「%userName%」便會加入你的家庭。',
    '“%emailPhone%”是您的吗？请输入这个账号的PlumGrove密码，“%userName%”就会加入您的家庭。',
    'Is “%emailPhone%” yours? Enter its password for PlumGrove, and “%userName%” joins your family.',
  ],
  itIsYou: [
    '請輸入「%emailPhone%」的PlumGrove密碼，「%userName%」便會加入你的家庭。',
    '请输入“%emailPhone%”的PlumGrove密码，“%userName%”就会加入您的家庭。',
    'Enter the password of “%emailPhone%” for PlumGrove, and “%userName%” joins your family.',
  ],
  password: ['密碼', '密码', 'Password'],
  forgotPassword: ['忘記密碼', '忘记密码', 'Forgot Password'],
  login: ['登入', '登录', 'Login'],

  addAccounts: ['加入學校帳號', '加入学校账号', 'Add School Accounts'],
  addAccount: ['加入學校帳號', '加入学校账号', 'Add School Account'],
  others: [
    '你可以在此加入其他子女的學校帳號，或之後前往「帳號管理」再作加入。',
    '其他孩子的学校账号可在这里加入，也可之后在“账号”里加入。',
    'You can add other children\'s school accounts here, or go to "Account Management" to do it later.',
  ],
  notIn: ['%name%還未加入家庭。', '%name%还没有加入家庭。', '%name% is not in your family yet.'],
  makeRoom: [
    '請致電%hotline%，我們幫你騰出位置。',
    '请致电%hotline%，我们帮您腾出位置。',
    'Please call %hotline%, and we’ll help you make room.',
  ],
  goOnWithout: ['暫時不加入%name%', '暂时不加入%name%', 'Go on without %name%'],
  userCode: ['帳號碼', '账号码', 'Account Code'],
  schoolCode: ['學校碼', '学校码', 'School Code'],
});
