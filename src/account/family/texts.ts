/*
 * Holds the words for the family's members and choices, each as traditional Chinese, simplified
 * Chinese and English, in that order.
 */
import { screenPack } from '../../app/texts/common';

/**
 * MemberTile looks up a role by the kind from memberTypeOf, so those five keys must keep the names
 * of the kinds. In sameName, %name% has to stand in all three wordings.
 */
export const familyTexts = screenPack({
  pupil: ['學生帳號', '学生帐号', 'Student'],
  staff: ['教職員帳號', '教职员帐号', 'Staff/Teacher'],
  owner: ['管理員帳號', '管理员帐号', 'Administrator'],
  parent: ['家長帳號', '家长帐号', 'Parent'],
  /** A child needs no word beside its face. */
  child: ['', '', ''],
  role: ['家中角色', '家中角色', 'Role in Family'],
  cat: ['小貓', '小猫', 'Cat'],
  bear: ['小熊', '小熊', 'Bear'],
  dragon: ['小龍', '小龙', 'Dragon'],
  dog: ['小狗', '小狗', 'Dog'],
  sex: ['子女性別', '子女性别', 'Gender of Kid'],
  boy: ['男孩子', '男孩子', 'Boy'],
  girl: ['女孩子', '女孩子', 'Girl'],
  notSaid: ['不詳', '不详', 'Not available'],
  grade: ['就讀級別', '就读级别', 'Grade'],
  birthday: ['出生日期', '出生日期', 'Birthday'],
  sameName: [
    '「%name%」已在你的家庭中。要再新增一個同名的孩子嗎？',
    '「%name%」已在您的家庭中。要再添加一个同名的孩子吗？',
    '“%name%” is in your family already. Add another child with this name?',
  ],
  reachLimit: [
    '群組帳號數量已達到上限。',
    '群组帐号数量已达到上限。',
    'The number of family members has already reached the limit.',
  ],
});
