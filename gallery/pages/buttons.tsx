import { useState } from 'react';
import { View } from 'react-native';
import {
  AnimatedPressableVibration,
  Button,
  ButtonSizes,
  ButtonTypes,
  IconButton,
  IconButtonSizes,
  IconButtonTypes,
  IconChevronRight,
  IconMinus,
  IconPlay,
  IconPlus,
  Row,
  Text,
} from '@/components';
import { Showcase, Specimen } from '../Showcase';

export function ButtonsPage() {
  return (
    <Showcase title="Buttons">
      {Object.entries(ButtonTypes).map(([name, type]) => (
        <Specimen key={name} label={name}>
          <Button label="Start workout" type={type} />
          <Row style={{ gap: 12 }}>
            <Button label="Disabled" type={type} disabled flex={1} />
            <Button label="Loading" type={type} isLoading flex={1} />
          </Row>
          <Row alignCenter style={{ gap: 12, flexWrap: 'wrap' }}>
            <Button label="Log weight" type={type} size={ButtonSizes.SMALL} />
            <Button label="Loading" type={type} size={ButtonSizes.SMALL} isLoading />
            <Button label="Share" type={type} size={ButtonSizes.SMALL} icon={IconChevronRight} />
          </Row>
        </Specimen>
      ))}
      <Specimen label="Side by side, with long words">
        <Row style={{ gap: 8 }}>
          <Button label="Workout überspringen" type={ButtonTypes.SECONDARY} flex={1} />
          <Button label="Messung fortsetzen" flex={1} />
        </Row>
        <Button label="Benachrichtigungseinstellungen anpassen" icon={IconChevronRight} />
      </Specimen>
      {Object.entries(IconButtonTypes).map(([name, type]) => (
        <Specimen key={name} label={`Icon button ${name}`} inRow>
          <IconButton label="Start" icon={IconPlay} type={type} size={IconButtonSizes.X72} />
          <IconButton label="Start" icon={IconPlay} type={type} size={IconButtonSizes.X48} />
          <IconButton label="Start" icon={IconPlay} type={type} />
          <IconButton label="Start" icon={IconPlay} type={type} size={IconButtonSizes.X48} isLoading />
          <IconButton label="Start" icon={IconPlay} type={type} isLoading />
        </Specimen>
      ))}
      <PressGuard />
    </Showcase>
  );
}

/**
 * A double press on a button counts once, even if the first press draws the button again. On "Less" and "More", every
 * press counts.
 */
function PressGuard() {
  const [minutes, setMinutes] = useState(30);
  const [sent, setSent] = useState(0);
  const send = () => setSent(sent + 1);
  return (
    <Specimen label="Quick presses">
      <Row alignCenter style={{ gap: 12 }}>
        <IconButton
          label="Less"
          icon={IconMinus}
          type={IconButtonTypes.TERTIARY}
          takesQuickPresses
          onPress={() => setMinutes(minutes - 1)}
        />
        <Text testID="minutes">{minutes} min</Text>
        <IconButton
          label="More"
          icon={IconPlus}
          type={IconButtonTypes.TERTIARY}
          takesQuickPresses
          onPress={() => setMinutes(minutes + 1)}
        />
      </Row>
      <Button label="Send" onPress={send} />
      <AnimatedPressableVibration
        aria-label="Send by touching the card"
        onPress={send}
        style={{ marginLeft: sent * 8, transitionProperty: 'marginLeft', transitionDuration: 300 }}
      >
        <View style={{ padding: 16 }}>
          <Text testID="sent">Sent {sent} times</Text>
        </View>
      </AnimatedPressableVibration>
    </Specimen>
  );
}
