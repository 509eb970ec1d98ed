import { readReply } from './ask';

test('gaps where a record has been deleted are dropped from every list', () => {
  const text =
    '{"result":"1","data":{"total":2,"item":[null,{"id":7,"lang":[null,{"lang":"zh"}],"file":null}]}}';
  expect(readReply(text)).toEqual({
    result: 1,
    data: { total: 2, item: [{ id: 7, lang: [{ lang: 'zh' }], file: null }] },
  });
});

test('data that is null counts as missing, so that defaults take its place', () => {
  expect(readReply('{"result":1,"data":null}').data).toBeUndefined();
});

test.each(['', '<html>', 'null', '{"data":[]}', '{"result":"x"}'])('%j counts as no answer', (text) => {
  expect(readReply(text).result).toBe(-1);
});
