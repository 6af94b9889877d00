import { StyleSheet, View } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';
import {
  ExerciseVideo,
  HandledScrollView,
  RegularHeader,
  RemoteImage,
  Row,
  Separator,
  Text,
} from '@/components';
import { RemoteImageTypes } from '@/constants/remoteImages';
import { useText } from '@/locales';
import type { Routes } from '@/navigation/routes';
import { useParams } from '@/navigation/useParams';
import { navigationBarHeight } from '@/theme/screen';
import { theme } from '@/theme/theme';
import { PerceivedExertion } from './PerceivedExertion';

/** How an exercise is done: in pictures, in words, and how hard it should feel. */
export function ExerciseDescriptionView() {
  const t = useText('workoutsView');
  const scrollValue = useSharedValue(0);
  const { exercise } = useParams<typeof Routes.ExerciseDescription>();
  const { title, video, photo, muscles = [], description, steps = [], tips = [] } = exercise ?? {};
  return (
    <View style={styles.screen}>
      <RegularHeader title={title} scrollValue={scrollValue} />
      <HandledScrollView scrollValue={scrollValue} contentContainerStyle={styles.content}>
        <View style={styles.parts}>
          {video && (
            <View style={styles.picture}>
              <ExerciseVideo video={video} />
            </View>
          )}
          {photo && !video && (
            <RemoteImage
              source={photo}
              type={RemoteImageTypes.BANNER}
              style={[styles.picture, styles.photo]}
            />
          )}
          {muscles.length > 0 && <Muscles muscles={muscles} />}
          {description && <Text colorKey="grey75">{description}</Text>}
          {steps.map((step, index) => (
            <Line key={step} mark={`${index + 1}.`} text={step} />
          ))}
          {tips.length > 0 && (
            <Text type="text_L_Em" role="heading" aria-level={2}>
              {`${t('tips')}:`}
            </Text>
          )}
          {tips.map((tip) => (
            <Line key={tip} mark="•" text={tip} />
          ))}
          {exercise?.needsLocation && (
            <View style={styles.exertion}>
              <PerceivedExertion perceivedExertion={exercise.perceived_exertion} hrZone={exercise.hr_zone} />
            </View>
          )}
        </View>
      </HandledScrollView>
    </View>
  );
}

const Muscles = ({ muscles }: { muscles: readonly string[] }) => (
  <>
    <View style={styles.muscles}>
      {muscles.map((muscle) => (
        <Text key={muscle} type="label_M" colorKey="grey50" style={styles.muscle}>
          {muscle}
        </Text>
      ))}
    </View>
    <Separator full color="grey25" />
  </>
);

const Line = ({ mark, text }: { mark: string; text: string }) => (
  <Row>
    <Text colorKey="grey75" style={styles.mark}>
      {mark}
    </Text>
    <Text colorKey="grey75" flex={1}>
      {text}
    </Text>
  </Row>
);

const styles = StyleSheet.create({
  screen: { flex: 1 },
  content: { paddingTop: 32, paddingBottom: 32 + navigationBarHeight, paddingHorizontal: 16 },
  parts: { gap: 16 },
  picture: { borderRadius: 12, overflow: 'hidden' },
  photo: { width: '100%', height: 250 },
  muscles: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  muscle: {
    paddingVertical: 4,
    paddingHorizontal: 12,
    borderRadius: 12,
    overflow: 'hidden',
    backgroundColor: theme.colors.primary10,
  },
  mark: { minWidth: 24 },
  exertion: { marginTop: 8 },
});
