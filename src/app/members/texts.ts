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
  members: ['切換家庭成員', '切换家庭成员', 'Change family member'],
  tokenExpired: [
    '安全編碼已更改，請重新登入。',
    '安全编码已更改，请重新登入。',
    'The access token is expired. Please login again.',
  ],
  localDataError: [
    '程式需要重整數據，請重新登入。',
    '程式需要重整数据，请重新登入。',
    'The app need to rebuild the local data. Please login again.',
  ],
});
