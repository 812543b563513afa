import { useEffect, useImperativeHandle, useRef } from 'react';
import { playedPhone } from '../playedPhone';
import type * as phone from './Viewfinder';

const [WIDTH, HEIGHT] = [300, 400];

const circlePath = (x: number, y: number, radius: number) => {
  const path = new Path2D();
  path.arc(x, y, radius, 0, 2 * Math.PI);
  return path;
};

/** From back to front. `sway` goes to and fro between -1 and 1. */
const SCENES: Record<phone.Facing, (sway: number) => [colour: string, shape: Path2D][]> = {
  back: (sway) => [
    ['#bfe0f2', circlePath(150, 200, 300)],
    ['#ffd966', circlePath(200 + 20 * sway, 110, 30)],
    ['#a6c4b2', circlePath(40 + 6 * sway, 420, 200)],
    ['#6aa086', circlePath(260 + 12 * sway, 490, 220)],
  ],
  front: (sway) => [
    ['#f6e3d3', circlePath(150, 200, 300)],
    ['#837eae', circlePath(150 + 4 * sway, 410, 140)],
    ['#5a3d2e', circlePath(150 + 10 * sway, 175, 70)],
    ['#e8b896', circlePath(150 + 12 * sway, 200, 62)],
  ],
};

function paintScene(canvas: HTMLCanvasElement, facing: phone.Facing) {
  const context = canvas.getContext('2d')!;
  const zoom = canvas.width / WIDTH;
  context.setTransform(zoom, 0, 0, zoom, 0, 0);
  for (const [colour, shape] of SCENES[facing](Math.sin(performance.now() / 900))) {
    context.fillStyle = colour;
    context.fill(shape);
  }
}

/** A moving test picture: hills at the back, someone at the front. */
export const Viewfinder: typeof phone.Viewfinder = function Viewfinder({ facing, onReady, ref }) {
  const canvas = useRef<HTMLCanvasElement>(null);

  useEffect(() => {
    let frame = requestAnimationFrame(function draw() {
      if (canvas.current) paintScene(canvas.current, facing);
      frame = requestAnimationFrame(draw);
    });
    return () => cancelAnimationFrame(frame);
  }, [facing]);
  useEffect(() => onReady(), [onReady]);

  useImperativeHandle(ref, () => ({
    async capture({ width, quality }) {
      if (playedPhone().failsToCapture) throw new Error('The camera took no picture');
      const photo = Object.assign(document.createElement('canvas'), { width, height: (width * HEIGHT) / WIDTH });
      paintScene(photo, facing);
      return URL.createObjectURL(
        (await new Promise<Blob | null>((give) => photo.toBlob(give, 'image/jpeg', quality)))!,
      );
    },
  }));

  return (
    <canvas ref={canvas} data-testid={`viewfinder-${facing}`} width={2 * WIDTH} height={2 * HEIGHT} style={FILL} />
  );
};

const FILL = { position: 'absolute', width: '100%', height: '100%', objectFit: 'cover' } as const;
