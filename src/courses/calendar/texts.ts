/*
 * Gives the calendar its column headings and month labels; columns count from 0 for Sunday, the
 * order weeksOf fills its weeks in.
 */
import { pack } from '../../app/pack';

export const calendarTexts = pack({
  'column.0': ['日', '日', 'Sun'],
  'column.1': ['一', '一', 'Mon'],
  'column.2': ['二', '二', 'Tue'],
  'column.3': ['三', '三', 'Wed'],
  'column.4': ['四', '四', 'Thu'],
  'column.5': ['五', '五', 'Fri'],
  'column.6': ['六', '六', 'Sat'],
  previousMonth: ['上個月', '上个月', 'Previous month'],
  nextMonth: ['下個月', '下个月', 'Next month'],
});
