/*
 * Makes up a history of coins earned and spent that adds up to each person's balance. createCoins
 * works back from the balance through the repeating reasons and closes with a welcome gift for the
 * rest; prizeTaken makes the record of a single draw.
 */
import { type Text, words } from '../making/words';
import type { Calendar } from './calendar';
import type { CoinRecord, Person } from './types';

const lesson = words('學習', '学习', 'Learning');
const homework = words('功課', '作业', 'Homework');
const shop = words('獎勵站', '奖励站', 'Rewards');

const REASONS: [category: Text, title: Text, coins: number][] = [
  [lesson, words('看完「青蛙」一課', '看完“青蛙”一课', 'Finished the frog lesson'), 5],
  [homework, words('準時交功課', '准时交作业', 'Handed in on time'), 10],
  [shop, words('換了一張恐龍貼紙', '换了一张恐龙贴纸', 'A dinosaur sticker'), -8],
  [lesson, words('一連三天讀故事', '连续三天读故事', 'Stories three days in a row'), 6],
  [homework, words('老師給了金牌', '老师给了金牌', 'A gold medal from the teacher'), 8],
  [shop, words('小熊的新帽子', '小熊的新帽子', 'A new hat for the bear'), -6],
];
const WELCOME = words('歡迎來到果園', '欢迎来到果园', 'Welcome to the grove');
const LEAST_GIFT = 10;

/** What the capsule machine takes for a prize. */
export const prizeTaken = (person: string, time: string): CoinRecord => ({
  person,
  category: shop,
  title: words('扭蛋機的小禮物', '扭蛋机的小礼物', 'A prize from the capsule machine'),
  coins: -1,
  time,
});

/** What brought everybody's coins together, the latest first. */
export const createCoins = (people: Person[], date: Calendar): CoinRecord[] =>
  people.flatMap(({ id, coins }) => {
    const records: CoinRecord[] = [];
    // The count of records so far sets the day: 1 day back, then 3, then 5, which keeps the latest
    // first.
    const add = (category: Text, title: Text, amount: number) =>
      records.push({
        person: id,
        category,
        title,
        coins: amount,
        time: date(-1 - 2 * records.length, '18:20:00'),
      });
    let left = coins;
    // From 30 coins, 5 and 10 are taken off and 15 remain for the gift. One round of REASONS adds
    // up to 15; the sum must stay above zero for the loop to end.
    while (left > 2 * LEAST_GIFT) {
      const [category, title, amount] = REASONS[records.length % REASONS.length];
      add(category, title, amount);
      left -= amount;
    }
    // A balance of 20 or less becomes the gift whole, and zero leaves no records.
    if (left) add(lesson, WELCOME, left);
    return records;
  });
