import { memo } from 'react';
import { useDispatch } from 'react-redux';
import { CellWrapper, MenuListItem } from '@/components';
import { actions } from '@/core/actions';
import { useText } from '@/locales';
import type { QuizOption } from '@/records/quiz';
import { quizAnswerKeyToIcon } from './quizAnswerKeyToIcon';

interface QuizSingleChoiceProps {
  options_text?: readonly QuizOption[];
  answerKey: string;
  onNext: () => void;
  isFocused: boolean;
}

/** A press answers the question and goes on. */
export const QuizSingleChoice = memo(function QuizSingleChoice({
  options_text,
  answerKey,
  onNext,
  isFocused,
}: QuizSingleChoiceProps) {
  const t = useText('quiz');
  const dispatch = useDispatch();

  const choose = ({ key }: QuizOption) => {
    // A second finger may still lift from another option when the first has gone on.
    if (!isFocused) return;
    dispatch(actions.quiz.setQuestionAnswer(answerKey, key));
    onNext();
  };

  return (
    <CellWrapper
      useNewCellFrame
      data={options_text}
      keyExtractor={({ key }) => String(key)}
      renderCell={(option) => (
        <MenuListItem
          title={t.dynamic(option.text)}
          icon={quizAnswerKeyToIcon[option.key]}
          iconColor="grey100"
          onPress={() => choose(option)}
          testID={`button_quizOption_${option.key}`}
        />
      )}
    />
  );
});
