import { memo, useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { CellWrapper, ControlListItem } from '@/components';
import { QuizTypes } from '@/constants/quiz';
import { actions } from '@/core/actions';
import { selectors } from '@/core/selectors';
import { useLatestCallback } from '@/hooks/useLatestCallback';
import { useText } from '@/locales';
import type { QuizOption } from '@/records/quiz';
import { answeredToSelected, selectedToAnswers } from './quizSelection';

interface QuizWorkoutDaysProps {
  options_text?: readonly QuizOption[];
  answerKey: string;
  isFocused: boolean;
}

const fewestDays = 2;
const mostDays = 4;

const isRightNumber = (days: number) => days >= fewestDays && days <= mostDays;
const count = (selected: readonly boolean[]) => selected.filter(Boolean).length;

/** The weekdays to train on. An edit begins with those of the running plan. */
export const QuizWorkoutDays = memo(function QuizWorkoutDays({
  options_text: options,
  answerKey,
  isFocused,
}: QuizWorkoutDaysProps) {
  const t = useText('dates');
  const dispatch = useDispatch();
  const presentDays = useSelector(selectors.user.getWorkoutDays);
  const isEdit = useSelector(selectors.quiz.getQuizType) === QuizTypes.WORKOUT_DAYS;
  // A new person can answer on the phone of a client, whose days aren't theirs.
  const answer = useSelector(selectors.quiz.getAnswer(answerKey)) ?? (isEdit ? presentDays : []);
  const selected = answeredToSelected(answer, options);
  const isFull = count(selected) >= mostDays;

  const checkNumber = useLatestCallback(() => {
    if (!isRightNumber(count(selected))) dispatch(actions.quiz.setCurrentValid(false));
  });
  useEffect(() => {
    if (isFocused) checkNumber();
  }, [isFocused, checkNumber]);

  // An edit that is left is forgotten, so that the next one starts from the days of the plan again.
  useEffect(() => {
    if (!isFocused || !isEdit) return;
    return () => void dispatch(actions.quiz.clearQuizState());
  }, [isFocused, isEdit, dispatch]);

  const toggle = (index: number) => {
    if (isFull && !selected[index]) return;
    const newSelected = selected.map((isChosen, place) => (place === index ? !isChosen : isChosen));
    dispatch(actions.quiz.setQuestionAnswer(answerKey, selectedToAnswers(newSelected, options)));
    if (!isRightNumber(count(newSelected))) dispatch(actions.quiz.setCurrentValid(false));
  };

  return (
    <CellWrapper
      useNewCellFrame
      data={options}
      keyExtractor={({ key }) => String(key)}
      renderCell={({ key, text }, index) => (
        <ControlListItem
          title={t.dynamic(`weekDay${text}`)}
          isActive={selected[index]}
          isDisabled={isFull && !selected[index]}
          onPress={() => toggle(index)}
          testID={`button_quizOption_${key}`}
        />
      )}
    />
  );
});
