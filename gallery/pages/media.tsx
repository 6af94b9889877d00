import { Asset } from 'expo-asset';
import { useRef, useState } from 'react';
import { View } from 'react-native';
import {
  Button,
  ButtonSizes,
  CustomBottomSheet,
  type CustomBottomSheetHandle,
  ExerciseVideo,
  type ExerciseVideoHandle,
  KeyboardAwareTDLFooter,
  RemoteImage,
  Row,
  TDLFooter,
  Text,
} from '@/components';
import { RemoteImageTypes } from '@/constants/remoteImages';
import { Showcase, Specimen } from '../Showcase';

/** The app only shows pictures and clips from hosts with a dot in their names, so "localhost" becomes "127.0.0.1". */
const addressOf = (file: number) =>
  new URL(Asset.fromModule(file).uri, location.href).href.replace('localhost', '127.0.0.1');
const photo = addressOf(require('../assets/morningRun.jpg'));
const clip = addressOf(require('../../server/assets/files/ankle_circles.mp4'));

export function MediaPage() {
  const video = useRef<ExerciseVideoHandle>(null);
  const [rounds, setRounds] = useState(0);
  return (
    <Showcase title="Media">
      <Specimen label="Picture: loaded, broken as thumbnail, banner and none" inRow>
        <RemoteImage source={photo} style={tile} label="A path through the hills" />
        <RemoteImage source="https://127.0.0.1/missing.png" style={tile} />
        <RemoteImage source={{ jpg: 'no address' }} type={RemoteImageTypes.BANNER} style={tile} />
        <RemoteImage type={RemoteImageTypes.NONE} style={tile} />
      </Specimen>
      <Specimen label="Clip that plays once">
        <ExerciseVideo ref={video} video={clip} playOnce onEnd={() => setRounds(rounds + 1)} />
        <Row alignCenter style={{ gap: 12, flexWrap: 'wrap' }}>
          <Button label="Pause" size={ButtonSizes.SMALL} onPress={() => video.current?.pause()} />
          <Button label="Play" size={ButtonSizes.SMALL} onPress={() => video.current?.start()} />
          <Button label="Again" size={ButtonSizes.SMALL} onPress={() => video.current?.resetPosition()} />
          <Text testID="rounds">Ended {rounds} times</Text>
        </Row>
      </Specimen>
      <Specimen label="Clip without an address">
        <ExerciseVideo size={80} />
      </Specimen>
      <Specimen label="Footers">
        <View style={{ marginHorizontal: -16, gap: 16 }}>
          <TDLFooter>
            <Button label="Continue" />
          </TDLFooter>
          <KeyboardAwareTDLFooter>
            <Button label="Rises with the keyboard" />
          </KeyboardAwareTDLFooter>
        </View>
      </Specimen>
    </Showcase>
  );
}

export function SheetPage() {
  const full = useRef<CustomBottomSheetHandle>(null);
  const plain = useRef<CustomBottomSheetHandle>(null);
  const [closings, setClosings] = useState(0);
  const countClosing = () => setClosings((count) => count + 1);
  return (
    <>
      <Showcase title="Sheet">
        <Button label="Open with photo and footer" onPress={() => full.current?.open()} />
        <Button label="Open plain" onPress={() => plain.current?.open()} />
        <Button label="Close what isn't open" onPress={() => plain.current?.close()} />
        <Text testID="closings">Closed {closings} times</Text>
      </Showcase>
      <CustomBottomSheet
        ref={full}
        title="Ausdauerlauf in der Morgendämmerung"
        photo={photo}
        footerLabel="Got it"
        onClose={countClosing}
      >
        <Text style={{ marginTop: 8 }}>{description.repeat(6)}</Text>
      </CustomBottomSheet>
      <CustomBottomSheet ref={plain} dontCalculateHeight onClose={countClosing}>
        <Text>{description}</Text>
      </CustomBottomSheet>
    </>
  );
}

/** Two of them stand side by side. */
const tile = { flexGrow: 1, flexBasis: '40%', height: 110, borderRadius: 12 } as const;

const description =
  'Start slowly and keep a pace at which you could still talk. Walk for a minute whenever you need to. ';
