/*
 * Lists the coin records of chosen family members, latest first.
 */
import { type Endpoints, forMembers, languageOf, listed } from './service';

export const coins: Endpoints = {
  '/coin/history': forMembers(({ world, me, fields }) => {
    // Each field like "search_user[0]" carries one id; those outside the family drop out in the
    // next step.
    const asked = Object.entries(fields).flatMap(([name, id]) => (name.startsWith('search_user[') ? id : []));
    const family = world.people.filter((person) => person.family === me.family && asked.includes(person.id));
    const records = world.coins.filter(({ person }) => family.some(({ id }) => id === person));
    // Sorts in place, but on the new array from `filter`, so the world keeps its order.
    const latestFirst = records.sort((one, other) => other.time.localeCompare(one.time));
    return listed(latestFirst, fields, ({ person, category, title, coins, time }) => ({
      create_user: person,
      cat_name: category[languageOf(fields)],
      title: title[languageOf(fields)],
      create_time: time,
      add_coin: coins > 0 ? coins : null,
      sub_coin: coins < 0 ? -coins : null,
    }));
  }),
};
