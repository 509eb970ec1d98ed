import { screenPack } from '../texts/common';

/** What the members of a family are to each other, and what the change to another one says. */
export const memberTexts = screenPack({
  relation_1: ['父親', '父亲', 'FATHER'],
  relation_2: ['母親', '母亲', 'MOTHER'],
  relation_3: ['外祖父', '外祖父', 'MATERNAL GRANDFATHER'],
  relation_4: ['外祖母', '外祖母', 'MATERNAL GRANDMOTHER'],
  relation_5: ['祖父', '祖父', 'PATERNAL GRANDFATHER'],
  relation_6: ['祖母', '祖母', 'PATERNAL GRANDMOTHER'],
  relation_7: ['子女', '子女', 'CHILD/KID'],
  relation_8: ['其他關係', '其他关系', 'OTHER RELATIONSHIP'],
  noName: ['尚未命名', '尚未命名', 'Without Name'],
  isInFamily: ['這個帳號已在你的家庭中', '这个帐号已在您的家庭中', 'This account is in your family already'],
  members: ['切換家庭成員', '切换家庭成员', 'Change family member'],
});
