const MONTHS = [
  ...['January', 'February', 'March', 'April', 'May', 'June'],
  ...['July', 'August', 'September', 'October', 'November', 'December'],
];
const english = {
  date: (month: number, day: number, year = '') => `${MONTHS[month - 1]} ${day}${year && `, ${year}`}`,
  until: ' to ',
  share: (part: string, whole: string) => `${part} of ${whole}`,
  times: '$1 times $2 is',
};
const chinese: typeof english = {
  date: (month, day, year = '') => `${year && `${year}年`}${month}月${day}日`,
  until: '至',
  share: (part, whole) => `${part}，共${whole}`,
  times: '$1乘$2是',
};

/** 2027/01/04-01/11: its end has no year of its own. */
const SHORT_PERIOD = /(\d{4}\/)(\d\d\/\d\d)-(\d\d\/\d\d)/g;
const UNTIL = /(\d{4}\/\d\d\/\d\d)-/g;
/** Seconds behind it tell nobody anything. */
const DATE = /(?<!\d)(\d{4})([-/])(0\d|1[0-2])\2(\d\d)(?!\d)(?:( \d\d:\d\d):\d\d)?/g;
/** Within a sentence it may be half a cup, and 2026/27 is a school year. */
const SHARE = /(?<=^|[,:(] ?)(\d+) ?\/ ?(\d+)(?=$|[,)])/gm;
const TIMES = /(\d+) x (\d+) =/g;

let language = 'english';
export function tellLanguage(next: string): void {
  language = next;
}

/** What is written in signs, as people say it: a reader would make "fifth of May" or "five fifths" of "5/5". */
export function inWords(text: string): string {
  const { date, until, share, times } = language === 'english' ? english : chinese;
  const thisYear = `${new Date().getFullYear()}`;
  return text
    .replace(SHORT_PERIOD, '$1$2-$1$3')
    .replace(UNTIL, `$1${until}`)
    .replace(
      DATE,
      (_, year, _sign, month, day, time = '') =>
        date(Number(month), Number(day), year === thisYear ? undefined : year) + time,
    )
    .replace(SHARE, (signs, part, whole) => (Number(part) > Number(whole) ? signs : share(part, whole)))
    .replace(TIMES, times);
}
