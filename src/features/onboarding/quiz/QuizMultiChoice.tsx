import { memo, useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { CellWrapper, ControlListItem } from '@/components';
import { PREFERRED_TIME_QUESTION } from '@/constants/quiz';
import { actions } from '@/core/actions';
import { selectors } from '@/core/selectors';
import { useLatestCallback } from '@/hooks/useLatestCallback';
import { useText } from '@/locales';
import type { QuizOption } from '@/records/quiz';
import { quizAnswerKeyToIcon } from './quizAnswerKeyToIcon';
import { answeredToSelected, findUsualOption, selectedToAnswers, toggleOption } from './quizSelection';
import { selectMustNameFoods } from './selectMustNameFoods';

interface QuizMultiChoiceProps {
  options_text?: readonly QuizOption[];
  answerKey: string;
  isFocused: boolean;
}

const noOptions: QuizOption[] = [];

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

  const toggle = (option: QuizOption) => {
    const newSelected = toggleOption(answerKey, options, selected, option);
    dispatch(actions.quiz.setQuestionAnswer(answerKey, selectedToAnswers(newSelected, options)));
  };

  const mustName = useSelector(selectMustNameFoods);
  const chooseUsualOption = useLatestCallback(() => {
    const option = findUsualOption(answerKey, options);
    if (option && !mustName && !selected.includes(true)) toggle(option);
  });
  useEffect(() => {
    if (isFocused) chooseUsualOption();
  }, [isFocused, chooseUsualOption]);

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
