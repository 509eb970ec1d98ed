/*
 * Turns the name of a page into an agreement in one language. The name is taken apart by a
 * pattern, its middle part picks a sticker and the texts from a table, and the title and points go
 * to pointsPage. A name that fits no agreement gives undefined, which leaves the answer to the
 * caller. To add an agreement, write its texts and enter them in the table.
 */
import type { Language } from '../../deployment/types';
import { pointsPage } from './reading';

/**
 * The first string is the title and the rest are the points. The type demands all languages and a
 * title in each, but not an equal number of points, so keeping the translations in step is up to
 * whoever edits them.
 */
type Words = Record<Language, [title: string, ...points: string[]]>;

/**
 * Five points in each language, in the same order. They make promises about who sees a child's
 * work and what closing an account deletes, so they have to change with the program's behaviour.
 */
const termsconditions: Words = {
  zh: [
    'ZOA服務條款',
    'PlumGrove是給幼稚園孩子、家長和老師一起學習的地方。',
    '帳號由家長開設和保管，請不要把密碼告訴別人。',
    '孩子交的作品屬於你們，只有家人和老師看得到；老師發佈到貼堂區的，學校其他家庭也會看到。',
    '課程、歌曲和圖畫請只在家裏和學校使用，不要轉發或出售。',
    '你可以隨時停用帳號，我們會刪除當中的資料。',
  ],
  cn: [
    'ZOA服务条款',
    'PlumGrove是给幼儿园孩子、家长和老师一起学习的地方。',
    '帐号由家长开设和保管，请不要把密码告诉别人。',
    '孩子交的作品属于你们，只有家人和老师看得到；老师发布到贴堂区的，学校其他家庭也会看到。',
    '课程、歌曲和图画请只在家里和学校使用，不要转发或出售。',
    '你可以随时停用帐号，我们会删除当中的资料。',
  ],
  english: [
    'ZOA terms of service',
    'PlumGrove is a place where kindergarten children, parents and teachers learn together.',
    'Parents open the account and look after it. Please tell nobody the password.',
    'What your child hands in is yours. Only your family and the teachers see it; what a teacher publishes in the Showcase can be seen by the school’s other families, too.',
    'Lessons, songs and pictures are for home and school. Please don’t pass them on or sell them.',
    'You can close the account at any time, and we delete what is in it.',
  ],
};

/**
 * The underscore in the name is no trouble: the pattern below takes everything up to the last
 * language part as the agreement.
 */
const ht_termsconditions: Words = {
  zh: [
    'Hearth Tidings服務條款',
    'Hearth Tidings為家長撰寫育兒文章，你可以用同一個帳號閱讀。',
    '文章是一般建議，不能代替醫生或老師的意見。',
    '留言請友善，不要公開孩子的姓名、相片或學校。',
  ],
  cn: [
    'Hearth Tidings服务条款',
    'Hearth Tidings为家长撰写育儿文章，你可以用同一个帐号阅读。',
    '文章是一般建议，不能代替医生或老师的意见。',
    '留言请友善，不要公开孩子的姓名、照片或学校。',
  ],
  english: [
    'Hearth Tidings terms of service',
    'Hearth Tidings writes articles for parents. You read them with the same account.',
    'The articles are general advice and never replace your doctor or teacher.',
    'Please be kind in comments, and don’t make your child’s name, photo or school public.',
  ],
};

/**
 * The last point promises that refusing news closes no lesson, so consent must not become a
 * condition for watching.
 */
const message: Words = {
  zh: [
    '接收最新資訊',
    '如果你同意，我們會不時告訴你新的課程、活動和優惠。',
    '資訊只由ZOA和Hearth Tidings發送，你的聯絡方法不會交給別人。',
    '不同意也可以使用所有課程。',
  ],
  cn: [
    '接收最新资讯',
    '如果你同意，我们会不时告诉你新的课程、活动和优惠。',
    '资讯只由ZOA和Hearth Tidings发送，你的联系方式不会交给别人。',
    '不同意也可以使用所有课程。',
  ],
  english: [
    'News from us',
    'If you agree, we tell you now and then about new lessons, activities and offers.',
    'Only ZOA and Hearth Tidings write to you. Nobody else gets your address or number.',
    'You can use every lesson without it.',
  ],
};

/**
 * The first point lists what is kept about a family. Storing anything more calls for a change
 * here, in all three languages.
 */
const privacy: Words = {
  zh: [
    '私隱政策',
    '我們記下：姓名、聯絡方法、孩子的年級、看過的課程和交過的作品。',
    '這些資料只用來讓孩子學習和讓老師批改。',
    '我們不賣資料，也不在課程裏放廣告。',
    '你可以隨時查看、更正或刪除資料，寫信給客戶服務主任就可以。',
  ],
  cn: [
    '隐私政策',
    '我们记下：姓名、联系方式、孩子的年级、看过的课程和交过的作品。',
    '这些资料只用来让孩子学习和让老师批改。',
    '我们不卖资料，也不在课程里放广告。',
    '你可以随时查看、更正或删除资料，写信给客户服务主任就可以。',
  ],
  english: [
    'Privacy',
    'We keep names, how to reach you, your child’s grade, the lessons watched and the work handed in.',
    'We use them only so that your child can learn and the teachers can mark.',
    'We sell nothing of it, and there are no advertisements in the lessons.',
    'You can see, correct or delete it at any time: write to our customer service officers.',
  ],
};

const disclaimer: Words = {
  zh: [
    '免責聲明',
    '我們盡力讓課程正確和可靠，但不能保證永遠沒有錯誤或中斷。',
    '課程裏的手工和實驗，請在大人陪同下進行。',
    '連到其他網站的連結，由該網站負責。',
  ],
  cn: [
    '免责声明',
    '我们尽力让课程正确和可靠，但不能保证永远没有错误或中断。',
    '课程里的手工和实验，请在大人陪同下进行。',
    '连到其他网站的链接，由该网站负责。',
  ],
  english: [
    'Disclaimer',
    'We do our best to keep the lessons right and running, but can’t promise that nothing ever fails.',
    'Crafts and experiments are for children with a grown-up beside them.',
    'Other websites that we link to answer for themselves.',
  ],
};

/**
 * The first point warns that deletion is final; the terms of service speak of the same deletion,
 * so the two should agree.
 */
const attentions: Words = {
  zh: [
    '注意事項',
    '刪除帳號後，作品、金幣和學習記錄不能找回。',
    '學校帳號由學校管理，離開家庭後仍可在學校使用。',
  ],
  cn: [
    '注意事项',
    '删除帐号后，作品、金币和学习记录不能找回。',
    '学校帐号由学校管理，离开家庭后仍可在学校使用。',
  ],
  english: [
    'Good to know',
    'Work, coins and records of a deleted account can’t be brought back.',
    'School accounts belong to the school: they still work there after leaving your family.',
  ],
};

/**
 * The keys are the middle part of the page's name, so renaming one changes the address under which
 * the page is found.
 */
const agreements: Record<string, [face: string, Words]> = {
  termsconditions: ['handshake', termsconditions],
  ht_termsconditions: ['newspaper', ht_termsconditions],
  message: ['love-letter', message],
  privacy: ['locked', privacy],
  disclaimer: ['sun-behind-cloud', disclaimer],
  attentions: ['pushpin', attentions],
};
/**
 * Extra style handed to pointsPage, for a plain white page with a flat card.
 */
const quiet = 'body { background: #fff } ul.card { padding: 0 20px; box-shadow: none }';

/** `name` is that of the product, of the agreement and of the language. */
export function agreementPage(name: string): string | undefined {
  // The name plumgrove_ht_termsconditions_cn.html yields ht_termsconditions and cn. A name that
  // does not fit yields an empty agreement, which the next line turns away.
  const [, agreement = '', language] = /^plumgrove_(\w+)_(zh|cn|english)\.html$/.exec(name) ?? [];
  // Looks only at the table's own keys; a plain lookup of toString would find the method that
  // every object inherits.
  if (!Object.hasOwn(agreements, agreement)) return undefined;
  const [face, words] = agreements[agreement];
  // The cast holds because the pattern lets through just these three languages, and a name that
  // failed it has already returned.
  const [title, ...points] = words[language as Language];
  return pointsPage(title, face, points, quiet);
}
