import {
  AnimatedText,
  IconPlay,
  MarkupText,
  Row,
  Spacer,
  Text,
  TextPreset,
  TextPresetTypes,
} from '@/components';
import { type TypefaceKey, theme } from '@/theme/theme';
import { Showcase, Specimen } from '../Showcase';

export function TextPage() {
  const animated = 'Text that can be animated';
  return (
    <Showcase title="Text">
      <Specimen label="Typefaces">
        {Object.keys(theme.text).map((key) => (
          <Text key={key} type={key as TypefaceKey}>
            {key} Laufen 5:30
          </Text>
        ))}
      </Specimen>
      <Specimen label="Switches">
        <Text center>Centred</Text>
        <Text uppercase>Upper case</Text>
        <Text crossedOut>Crossed out</Text>
        <Text underlined>Underlined</Text>
        <Text underlined crossedOut>
          Both lines
        </Text>
        <AnimatedText colorKey="primary75">{animated}</AnimatedText>
      </Specimen>
      <Specimen label="Marked stretches of a text">
        <MarkupText
          textKey="summaryView:weEvaluatedYourAnswers"
          elements={{ color: { colorKey: 'primary75' } }}
        />
        <MarkupText
          type="label_M"
          textKey="restrictions:turnOffBatteryOptimisation"
          elements={{ a: { underlined: true, onPress: () => {} } }}
        />
      </Specimen>
      {Object.entries(TextPresetTypes).map(([name, type]) => (
        <Specimen key={name} label={`Text preset ${name}`}>
          <TextPreset type={type} title="Splits" body="How fast you were on each kilometre of your run." />
          <Row>
            <TextPreset type={type} icon={IconPlay} title="5:42" body="min/km" />
            <Spacer w={32} />
            <TextPreset type={type} icon={IconPlay} title="5:42" body="min/km" isLoading />
          </Row>
        </Specimen>
      ))}
    </Showcase>
  );
}
