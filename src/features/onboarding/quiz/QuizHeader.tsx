import { memo, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withSpring,
} from 'react-native-reanimated';
import { useSelector } from 'react-redux';
import { IconChevronLeft, IconClose, RegularHeader, Text } from '@/components';
import { QuizMealAnswerYes, QuizTypes, QuizWantMealsQuestion } from '@/constants/quiz';
import { selectors } from '@/core/selectors';
import { useText } from '@/locales';
import { theme } from '@/theme/theme';
import { countQuestions } from './countQuestions';
import { QuizHeaderLogo } from './QuizHeaderLogo';
import { selectIsSending } from './selectIsSending';

interface QuizHeaderProps {
  goToPrevious: () => void;
  scrollValue: SharedValue<number>;
  /** Whether the header shows that the answers are being sent. It does so for questions without a button. */
  showsWaiting: boolean;
}

/** How far the person has come. */
export const QuizHeader = memo(function QuizHeader({
  goToPrevious,
  scrollValue,
  showsWaiting,
}: QuizHeaderProps) {
  const t = useText('quiz');
  const currentStep = useSelector(selectors.quiz.getCurrentStep);
  const stages = useSelector(selectors.quiz.getQuizStages);
  const isGeneral = useSelector(selectors.quiz.getQuizType) === QuizTypes.GENERAL;
  const wantsMeals = useSelector(selectors.quiz.getAnswer(QuizWantMealsQuestion)) === QuizMealAnswerYes;
  const isSending = useSelector(selectIsSending);
  const { n, m } = countQuestions({ currentStep, stages, isGeneral, wantsMeals });
  return (
    <View style={styles.header}>
      <RegularHeader
        backIcon={currentStep === 0 ? IconClose : IconChevronLeft}
        onGoBack={goToPrevious}
        scrollValue={scrollValue}
        disabled={isSending}
        isLoading={showsWaiting && isSending}
      >
        <QuizHeaderLogo />
        {n > 0 && (
          <Text type="label_M" colorKey="grey75" style={styles.count}>
            {t('nOfM', { n, m })}
          </Text>
        )}
      </RegularHeader>
      <ProgressBar share={(n - 1) / m} />
    </View>
  );
});

/** Screen readers don't need it: the count says the same in words. */
function ProgressBar({ share }: { share: number }) {
  const shownShare = useSharedValue(0);
  useEffect(() => {
    shownShare.value = withSpring(Math.max(share, 0));
  }, [share, shownShare]);
  const fill = useAnimatedStyle(() => ({ width: `${Math.max(shownShare.value, 0) * 100}%` }));
  return <Animated.View aria-hidden style={[styles.fill, fill]} />;
}

const styles = StyleSheet.create({
  header: { zIndex: 2 },
  count: { position: 'absolute', right: 0 },
  fill: {
    position: 'absolute',
    left: 0,
    bottom: 0,
    height: 2,
    zIndex: 2,
    backgroundColor: theme.colors.primary75,
  },
});
