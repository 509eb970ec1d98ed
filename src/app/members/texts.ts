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
  isInFamily: [
    '該帳號經已被加入到本群組',
    '该帐号经已被加入到本群组',
    'This account has already been added to this family.',
  ],
  members: ['切換家庭成員', '切换家庭成员', 'Change family member'],
});
