/*
 * Holds the wordings of the binding steps, from the parent's details and password to the school
 * accounts that are added. Each key has the same sentence in three languages, and a view picks one
 * by key through say, as SchoolFields does for its placeholders.
 */
import { screenPack } from '../../app/texts/common';

/**
 * The order within an entry is fixed: traditional Chinese, simplified Chinese, English. A name
 * between percent signs, such as %emailPhone%, is a place to be filled and must be spelled alike
 * in all three. The keys userCode, schoolCode and password are also the field names of
 * SchoolAccount, by which SchoolFields looks them up, so neither side can be renamed alone. The
 * tests find fields and buttons by the English words.
 */
export const bindTexts = screenPack({
  enterParent: ['輸入家長資料', '输入家长资料', 'Enter Parent Information'],
  notAnEmail: [
    '電郵地址「%entry%」不符合字串格式。',
    '电邮地址「%entry%」不符合字串格式。',
    'The email address "%entry%" does not match the string format.',
  ],
  notAPhone: [
    '電話號碼「%entry%」不符合字串格式。',
    '电话号码「%entry%」不符合字串格式。',
    'The phone number "%entry%" does not match the string format.',
  ],

  knownEmail: [
    '此電郵地址曾經在PLUMGROVE作登記',
    '此电邮地址曾经在PLUMGROVE作登记',
    'This Email Address was registered with PLUMGROVE',
  ],
  knownPhone: [
    '此手機號碼曾經在PLUMGROVE作登記',
    '此手机号码曾经在PLUMGROVE作登记',
    'This Phone Number was registered with PLUMGROVE',
  ],
  isItYou: [
    '如果你是"%emailPhone%"的擁有人，請輸入你利用其登入PLUMGROVE的密碼，通過密碼核對後，系統會為你把"%userName%"帳號加入到"%emailPhone%"的註冊群組。',
    '如果你是"%emailPhone%"的拥有人，请输入你利用其登入PLUMGROVE的密码，通过密码核对后，系统会为你把"%userName%"帐号加入到"%emailPhone%"的注册群组。',
    'If you are the owner of "%emailPhone%", please enter the password you used to log into PLUMGROVE. The system will add the "%userName%" account to the "%emailPhone%" registration group for you after password verification.',
  ],
  itIsYou: [
    '請輸入你利用"%emailPhone%"登入PLUMGROVE的密碼，通過密碼核對後，系統會為你把"%userName%"帳號加入到"%emailPhone%"的註冊群組。',
    '请输入你利用"%emailPhone%"登入PLUMGROVE的密码，通过密码核对后，系统会为你把"%userName%"帐号加入到"%emailPhone%"的注册群组。',
    'Please enter the password you used to log into PLUMGROVE with "%emailPhone%". The system will add the "%userName%" account to the "%emailPhone%" registration group for you after password verification.',
  ],
  password: ['密碼', '密码', 'Password'],
  forgotPassword: ['忘記密碼', '忘记密码', 'Forgot Password'],
  login: ['登入', '登入', 'Login'],

  addAccounts: ['加入學校帳號', '加入学校帐号', 'Add School Accounts'],
  addAccount: ['加入學校帳號', '加入学校帐号', 'Add School Account'],
  others: [
    '你可以在此加入其他子女的學校帳號，或之後前往「帳號管理」再作加入。',
    '你可以在此加入其他子女的学校帐号，或之后前往「帐号管理」再作加入。',
    'You can add other children\'s school accounts here, or go to "Account Management" to do it later.',
  ],
  notIn: ['%name%還未加入家庭。', '%name%还没有加入家庭。', '%name% is not in your family yet.'],
  makeRoom: [
    '請致電%hotline%，我們幫你騰出位置。',
    '请致电%hotline%，我们帮您腾出位置。',
    'Please call %hotline%, and we’ll help you make room.',
  ],
  goOnWithout: ['暫時不加入%name%', '暂时不加入%name%', 'Go on without %name%'],
  userCode: ['帳號碼', '帐号码', 'Account Code'],
  schoolCode: ['學校碼', '学校码', 'School Code'],
});
