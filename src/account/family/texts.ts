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
  noName: ['尚未命名', '还没有名字', 'No name yet'],
  sex: ['性別', '性别', 'Boy or girl'],
  boy: ['男孩', '男孩', 'Boy'],
  girl: ['女孩', '女孩', 'Girl'],
  notSaid: ['不透露', '不透露', 'Rather not say'],
  birthday: ['出生日期', '出生日期', 'Birthday'],
  reachLimit: ['家庭人數已滿。', '家庭人数已满。', 'Your family is full.'],
});
