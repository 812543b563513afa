import { setWasmUrl } from '@lottiefiles/dotlottie-react';
import engineFile from '@lottiefiles/dotlottie-web/dist/dotlottie-player.wasm';
import { Asset } from 'expo-asset';
import LottieView, { type LottieViewProps } from 'lottie-react-native';
import { View } from 'react-native';
import type * as phone from './lottiePlayer';

/** The browser's player knows no `style`, and would take a canvas's own height. */
function Player({ style, testID, ...props }: LottieViewProps) {
  return (
    <View style={style} testID={testID}>
      <LottieView webStyle={{ position: 'absolute' }} {...props} />
    </View>
  );
}

// Fetched here, not by the player: when its own request fails, it runs whatever a public server hands it instead.
async function fetchEngine() {
  const bytes = await (await fetch(Asset.fromModule(engineFile).uri)).arrayBuffer();
  if (!WebAssembly.validate(bytes)) throw new Error('The animation engine is not WebAssembly');
  setWasmUrl(URL.createObjectURL(new Blob([bytes], { type: 'application/wasm' })));
}

let engineRequest: Promise<void> | undefined;

export const lottiePlayer: typeof phone.lottiePlayer = async () => {
  await (engineRequest ??= fetchEngine().catch((error) => {
    engineRequest = undefined;
    throw error;
  }));
  return Player;
};
