/*
 * Shows a flow's status as a colored pill, or nothing if the status is missing or not in the map.
 */
import {type StyleProp, StyleSheet, type TextStyle} from 'react-native';
import {Colors} from '@/constants/Colors';
import {FLOW_STATUS_MAP} from '@/constants/DomainConstants/FLOW_STATUS_MAP';
import {PaperText} from '@/src/app/Components/texts/PaperText';

interface FlowStatusViewProps {
  flow: {status?: string | null; expired?: boolean | null};
  style?: StyleProp<TextStyle>;
}

const EXPIRED = {text: 'EXPIRED', color: Colors._QUILLNEST_RED, backgroundColor: Colors._QUILLNEST_RED_OPACITY_15};

export function FlowStatusView({flow: {status, expired}, style}: FlowStatusViewProps) {
  // Expiry replaces the look of a status but doesn't stand in for a missing one. An expired flow
  // with any status, even one unknown to the map, shows EXPIRED, while one without a status shows
  // nothing.
  const look = status && (expired ? EXPIRED : FLOW_STATUS_MAP[status]);
  if (!look) return null;
  const {text, color, backgroundColor} = look;
  return <PaperText style={[styles.pill, {color, backgroundColor}, style]}>{text}</PaperText>;
}

const styles = StyleSheet.create({
  pill: {
    height: 15,
    flexShrink: 0,
    paddingHorizontal: 6,
    paddingTop: 1,
    borderRadius: 10,
    overflow: 'hidden',
    textAlign: 'center',
    fontSize: 10,
    lineHeight: 13,
    fontWeight: '500',
    letterSpacing: 0,
  },
});
