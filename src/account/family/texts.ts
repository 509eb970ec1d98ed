import { screenPack } from '../../app/texts/common';

export const familyTexts = screenPack({
  pupil: ['學生', '学生', 'Pupil'],
  staff: ['老師', '老师', 'Teacher'],
  owner: ['家庭管理員', '家庭管理员', 'Family admin'],
  parent: ['家長', '家长', 'Parent'],
  /** A child needs no word beside its face. */
  child: ['', '', ''],
  role: ['家中角色', '家中角色', 'In the family'],
  cat: ['小貓', '小猫', 'Cat'],
  bear: ['小熊', '小熊', 'Bear'],
  dragon: ['小龍', '小龙', 'Dragon'],
  dog: ['小狗', '小狗', 'Dog'],
  sex: ['性別', '性别', 'Boy or girl'],
  boy: ['男孩', '男孩', 'Boy'],
  girl: ['女孩', '女孩', 'Girl'],
  notSaid: ['不透露', '不透露', 'Rather not say'],
  grade: ['年級', '年级', 'Grade'],
  birthday: ['出生日期', '出生日期', 'Birthday'],
  sameName: [
    '「%name%」已在你的家庭中。要再新增一個同名的孩子嗎？',
    '“%name%”已在您的家庭中。要再添加一个同名的孩子吗？',
    '“%name%” is in your family already. Add another child with this name?',
  ],
  reachLimit: ['家庭人數已滿。', '家庭人数已满。', 'There is no room for more family members.'],
});
