import { View } from 'react-native';
import { Argument } from '../../../base/routes';
import type { Agreement } from '../../services/policies/agreement';
import { TileHeader, TileSubheader, tileStyles } from '../tiles/tile_parts';

export const AgentTile = ({ agent }: { agent: Agreement }) => (
  <View style={tileStyles.tile}>
    <TileHeader
      icon="agent"
      title="Agent information"
      argument={new Argument('/agentDetail', 'Agent Details', agent)}
      semanticLabel="Proceed to Agent Details"
    />
    <TileSubheader value={agent.fullName} label="Insurance Agent" />
  </View>
);
