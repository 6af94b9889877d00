// @vitest-environment happy-dom
import { createElement, Fragment, type ReactNode } from 'react';
import { expect, it, vi } from 'vitest';
import { QuizTypes } from '@/constants/quiz';
import { drawScreen } from '../../../../test/drawScreen';
import { startStore } from '../../../../test/startStore';
import { QuizWorkoutDays } from './QuizWorkoutDays';

vi.mock('@/components', () => ({
  CellWrapper: ({
    data,
    renderCell,
  }: {
    data: object[];
    renderCell: (cell: object, index: number) => ReactNode;
  }) => createElement(Fragment, null, ...data.map(renderCell)),
  ControlListItem: ({ title, isActive }: { title: string; isActive: boolean }) => isActive && `${title}. `,
}));

const days = [0, 1, 2, 3, 4, 5, 6].map((day) => ({ key: day, text: String(day) }));

it.each([
  ['an edit begins with the days of the plan', QuizTypes.WORKOUT_DAYS, 'Monday. Wednesday. '],
  ['a new person doesn’t see the days of the client whose phone they use', QuizTypes.GENERAL, ''],
])('%s', async (_, type, chosen) => {
  const store = startStore(function* () {}, { quiz: { type }, user: { userInfo: { workout_days: [1, 3] } } });
  const { page, leave } = await drawScreen(
    store,
    <QuizWorkoutDays options_text={days} answerKey="weekday" isFocused={false} />,
  );
  expect(page.textContent).toBe(chosen);
  await leave();
});
