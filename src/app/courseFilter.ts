/** Which courses are to be seen: all, or those in one stage of their time. */
export type CourseFilter = 'all' | 'inProgress' | 'finished' | 'coming';
