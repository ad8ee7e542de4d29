/*
 * Lets a finger draw on an SVG and hands the drawing out as a PNG. Each stroke is one string of
 * path commands in `lines`: `begin` adds it, `goOn` extends it and the render joins them all into
 * one path. The parent clears or exports the drawing through `ref`.
 */
import {useImperativeHandle, useRef, useState} from 'react';
import {type GestureResponderEvent, View} from 'react-native';
import {Path, Svg} from 'react-native-svg';
import {BLOCK_NATIVE_RESPONDER} from '../BLOCK_NATIVE_RESPONDER';
import type * as Types from './types';

export const SignaturePad: Types.SignaturePad = ({ref, color, onDraw, style}) => {
  const svg = useRef<Svg>(null);
  const [lines, setLines] = useState<string[]>([]);
  useImperativeHandle(
    ref,
    () => ({
      clear: () => setLines([]),
      toPng: () => new Promise(resolve => svg.current?.toDataURL(resolve)),
    }),
    [],
  );

  // The pad's top left corner on the page, measured anew at the start of each stroke.
  const corner = useRef({x: 0, y: 0});
  const place = ({nativeEvent: {pageX, pageY}}: GestureResponderEvent) =>
    `${pageX - corner.current.x} ${pageY - corner.current.y}`;
  const begin = (event: GestureResponderEvent) => {
    // Only this first event has a position within the pad. Those of later events are relative to the view that is under
    // the finger then.
    const {locationX, locationY, pageX, pageY} = event.nativeEvent;
    // A touch at page x 130 and pad x 30 puts the corner at 100, so a later touch at page x 150 is
    // at 50 in the pad.
    corner.current = {x: pageX - locationX, y: pageY - locationY};
    const start = place(event);
    // The line to its own start gives a mere tap some path to draw, and the round caps make it a
    // dot.
    setLines(drawn => [...drawn, `M${start}L${start}`]);
    onDraw();
    return BLOCK_NATIVE_RESPONDER;
  };
  const goOn = (event: GestureResponderEvent) => {
    const next = place(event);
    // Working from `drawn` keeps the points of several moves that arrive before the next render.
    setLines(drawn => [...drawn.slice(0, -1), `${drawn.at(-1)}L${next}`]);
  };

  return (
    <View
      onStartShouldSetResponder={() => true}
      onResponderTerminationRequest={() => false}
      onResponderGrant={begin}
      onResponderMove={goOn}
      style={style}
    >
      <Svg ref={svg} width="100%" height="100%" pointerEvents="none">
        <Path
          d={lines.join('')}
          stroke={color}
          strokeWidth={2.5}
          strokeLinecap="round"
          strokeLinejoin="round"
          fill="none"
        />
      </Svg>
    </View>
  );
};
