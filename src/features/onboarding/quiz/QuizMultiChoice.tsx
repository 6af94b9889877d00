import { memo, useEffect, useEffectEvent } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { CellWrapper, ControlListItem } from '@/components';
import { allOrNothingQuestions, PREFERRED_TIME_QUESTION, SpecialAnswers } from '@/constants/quiz';
import { actions } from '@/core/actions';
import { selectors } from '@/core/selectors';
import { useText } from '@/locales';
import type { QuizOption } from '@/records/quiz';
import { quizAnswerKeyToIcon } from './quizAnswerKeyToIcon';
import { answeredToSelected, selectedToAnswers } from './quizSelection';

interface QuizMultiChoiceProps {
  options_text?: readonly QuizOption[];
  answerKey: string;
  isFocused: boolean;
}

const noOptions: QuizOption[] = [];
const specialAnswers: readonly unknown[] = SpecialAnswers;
const isSpecial = ({ key }: QuizOption) => specialAnswers.includes(key);

export const QuizMultiChoice = memo(function QuizMultiChoice({
  options_text: options = noOptions,
  answerKey,
  isFocused,
}: QuizMultiChoiceProps) {
  const t = useText('quiz');
  const dispatch = useDispatch();
  const selected = answeredToSelected(useSelector(selectors.quiz.getAnswer(answerKey)), options);
  const limit = answerKey === PREFERRED_TIME_QUESTION ? 3 : options.length;
  const isFull = selected.filter(Boolean).length >= limit;
  const isAllOrNothing = allOrNothingQuestions.includes(answerKey);

  const answer = (newSelected: boolean[]) =>
    dispatch(actions.quiz.setQuestionAnswer(answerKey, selectedToAnswers(newSelected, options)));

  const chooseSpecialAnswer = useEffectEvent(() => {
    if (isAllOrNothing && !selected.includes(true) && options.some(isSpecial)) answer(options.map(isSpecial));
  });
  useEffect(() => {
    if (isFocused) chooseSpecialAnswer();
  }, [isFocused]);

  const toggle = (pressed: QuizOption) => {
    const index = options.indexOf(pressed);
    const isChosen = !selected[index];
    if (isChosen && isFull) return;
    answer(
      options.map((option, place) => {
        if (option === pressed) return isChosen;
        const excludesTheOther = isSpecial(pressed) || isSpecial(option);
        return Boolean(selected[place]) && !(isAllOrNothing && isChosen && excludesTheOther);
      }),
    );
  };

  return (
    <CellWrapper
      useNewCellFrame
      data={options}
      keyExtractor={({ key }) => String(key)}
      renderCell={(option, index) => (
        <ControlListItem
          title={t.dynamic(option.text)}
          icon={quizAnswerKeyToIcon[option.key]}
          iconColor="grey100"
          isActive={selected[index]}
          isDisabled={isFull && !selected[index]}
          onPress={() => toggle(option)}
          testID={`button_quizOption_${option.key}`}
        />
      )}
    />
  );
});
