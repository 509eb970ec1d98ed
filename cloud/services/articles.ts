/*
 * Serves a magazine with its menu, articles, questions, votes and comments. What a member did with
 * an article lives in one opinion per person and article, which opening, voting and answering
 * change and which the lists and the article itself read back. Ids of questions and choices are
 * not stored but made from their places, in the same way when they are shown and when an answer
 * comes in. Comments are shared by all and kept apart from the opinions.
 */
import { momentOf } from '../world/calendar';
import { badgeOf, bannerOf, coverOf, pictureOfArticle } from '../world/made';
import type { Cover, Opinion, Piece, Published } from '../world/magazine/magazine';
import type { Person, World } from '../world/types';
import {
  done,
  type Endpoints,
  forMembers,
  incomplete,
  languageOf,
  linked,
  listed,
  type MemberCall,
  refused,
} from './service';

const VOTES = 6;
const STARS = 5;

/**
 * Gets the opinion or stores an empty one at once, so that what callers set on the returned object
 * lasts. Merely listing articles therefore creates entries too.
 */
function opinionOf({ magazine }: World, { id }: Person, article: Published): Opinion {
  const key = `${id} ${article.id}`;
  const opinion = magazine.opinions.get(key) ?? { answers: new Map() };
  magazine.opinions.set(key, opinion);
  return opinion;
}
/** Read, and all that it asks answered. */
function isDone({ world, me }: MemberCall, article: Published): boolean {
  const { isOpened = false, answers } = opinionOf(world, me, article);
  // Comparing counts is enough, as add_record takes only known questions and each of them once. An
  // article without questions is done as soon as it is opened.
  return isOpened && answers.size === (article.questions?.length ?? 0);
}

/**
 * Counts from 1 and puts the new id over any the item had.
 */
const numbered = <One>(all: One[], before: string) =>
  all.map((one, place) => ({ ...one, id: `${before}${place + 1}` }));

/**
 * For the article "frog", the second question is "frog2" and its third choice "frog23". Stored
 * answers hold these ids, so changing the order of questions or choices changes what they point
 * to.
 */
const questionsOf = ({ id, questions = [] }: Published) =>
  numbered(questions, id).map((question) => ({
    ...question,
    choices: numbered(question.choices, question.id),
  }));

/** Whoever asks about an article is told about it, if there is one. */
const aboutArticle = (
  field: string,
  answer: (article: Published, call: MemberCall) => ReturnType<Endpoints[string]>,
) =>
  forMembers((call) => {
    // The field differs by endpoint: "id" for the article itself, "article_id" for its comments.
    const article = call.world.magazine.articles.find(({ id }) => id === call.fields[field]);
    return article ? answer(article, call) : refused;
  });

/** The magazine for parents. */
export const articles: Endpoints = {
  '/main/get_menu': forMembers((call) => ({
    result: 1,
    data: call.world.magazine.covers.map((cover, place) => menuRecord(cover, place, call)),
  })),
  '/main/get_display_list': forMembers((call) => {
    const { magazine } = call.world;
    const chosen = call.fields.menu_id;
    // A chosen cover brings its children along, so a top one shows the articles of all covers
    // directly below it, and a child only its own.
    const places = magazine.covers
      .filter(({ id, parent }) => [id, parent].includes(chosen))
      .map(({ id }) => id);
    const found = magazine.articles.filter(({ place }) => places.includes(place));
    return listed(found, call.fields, (article) => listRecord(article, call));
  }),
  '/main/get_display': aboutArticle('id', (article, call) => {
    // Opening counts as reading. It happens before the record is built, and repeating it changes
    // nothing.
    opinionOf(call.world, call.me, article).isOpened = true;
    return { result: 1, data: articleRecord(article, call) };
  }),
  '/main/add_record': aboutArticle('id', (article, { world, me, fields }) => {
    const opinion = opinionOf(world, me, article);
    const { type, value } = fields;
    if (type === 'star' || type === 'vote') {
      // Stars go from 1 to 5 and votes from 1 to 6. Text that is no number becomes NaN and fails
      // both comparisons.
      const isKnown = Number(value) >= 1 && Number(value) <= (type === 'star' ? STARS : VOTES);
      // The first star or vote stands; a second is refused rather than replacing it.
      if (!isKnown || opinion[type]) return refused;
      opinion[type] = value;
      return done;
    }
    // An answer is sent as the id of a choice alone, and the question is found through it.
    const question = questionsOf(article).find(({ choices }) => choices.some(({ id }) => id === value));
    // Other types than star, vote and answer end here. A wrong choice is accepted like a right
    // one, and the question can't be answered again.
    if (type !== 'answer' || !question || opinion.answers.has(question.id)) return refused;
    opinion.answers.set(question.id, value);
    return done;
  }),
  '/user_comment/get_list': aboutArticle('article_id', (article, { world, fields, link }) => {
    const about = world.magazine.comments.filter((comment) => comment.article === article.id);
    return listed(about, fields, ({ name, picture, text, time }) => ({
      img: picture ? link(picture) : '',
      name,
      create_time: time,
      comment: text,
    }));
  }),
  '/user_comment/add': aboutArticle('article_id', (article, { world, me, fields, now }) => {
    if (!fields.comment) return incomplete;
    // Put in front, so the list has the newest first without sorting. The name is the one of this
    // moment and doesn't follow later changes to the profile.
    world.magazine.comments.unshift({
      article: article.id,
      name: me.firstName,
      picture: me.picture,
      text: fields.comment,
      time: momentOf(now()),
    });
    return done;
  }),
};

/**
 * `place` is the position among all covers, children included. Only top covers have pictures; a
 * child gets null for both.
 */
const menuRecord = (
  { id, parent, alias, name, about }: Cover,
  place: number,
  { fields, me, link }: MemberCall,
) => ({
  id,
  parent_id: parent ?? null,
  sort: `${place + 1}`,
  name: name[languageOf(fields)],
  alias,
  cover: parent ? null : link(coverOf(id, languageOf(fields))),
  banner: parent ? null : link(bannerOf(id)),
  description: about[languageOf(fields)],
  platforms: 'zoa_app',
  region: me.region.toUpperCase(),
});

const listRecord = (article: Published, call: MemberCall) => ({
  id: article.id,
  title: article.title[languageOf(call.fields)],
  description: article.line[languageOf(call.fields)],
  thumbnail: call.link(pictureOfArticle(article.id)),
  publish_time: article.time,
  is_ceo_done: isDone(call, article) ? 'Y' : 'N',
  ceo_icon: call.link(badgeOf(article.id, isDone(call, article))),
});

function articleRecord(article: Published, call: MemberCall) {
  const language = languageOf(call.fields);
  // The stored votes leave out the member's own, which is added while the record is made: [4, 2,
  // 0, …] with the vote "2" is shown as [4, 3, 0, …].
  const { star = null, vote = null, answers } = opinionOf(call.world, call.me, article);
  const questions = questionsOf(article);
  return {
    info: [{ thumbnail: call.link(pictureOfArticle(article.id)) }],
    item: article.pieces.map((piece, place) => ({ ...pieceRecord(piece, call), sort: `${place + 1}` })),
    question_list: questions.map(({ id, text }) => ({ id, title: text[language] })),
    answer: questions.flatMap(({ id, choices }) =>
      choices.map(({ id: choice, text, isRight }, place) => ({
        id: choice,
        question_id: id,
        title: text[language],
        is_correct: isRight ? 'Y' : 'N',
        sort: `${place + 1}`,
      })),
    ),
    other_info: {
      user_star: star,
      user_vote: vote,
      vote: article.votes.map((count, place) => count + Number(vote === `${place + 1}`)),
      user_answer_list: [...answers].map(([question, answer]) => ({
        user_id: call.me.id,
        question_id: question,
        answer,
      })),
    },
    create_time: article.time,
  };
}

/**
 * The kind of a piece is told by which key it has, and what is neither html nor a picture is taken
 * as a film. `text` and `file` are both given each time, the unused one empty.
 */
function pieceRecord(piece: Piece, { fields, link }: MemberCall) {
  if ('html' in piece) return { type: 'html', text: linked(piece.html[languageOf(fields)], link), file: '' };
  if ('picture' in piece) return { type: 'image', text: '', file: link(piece.picture) };
  return { type: 'video', text: '', file: link(piece.film[languageOf(fields)]) };
}
