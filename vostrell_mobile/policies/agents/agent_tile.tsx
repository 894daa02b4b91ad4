import { View } from 'react-native';
import type { Agreement } from '../../services/policies/agreement';
import { policiesPages } from '../pages';
import { TileHeader, TileSubheader, tileStyles } from '../tiles/tile_parts';

export const AgentTile = ({ agent }: { agent: Agreement }) => (
  <View style={tileStyles.tile}>
    <TileHeader
      icon="agent"
      title="Agent information"
      opens={policiesPages.pageOf('/agentDetail', agent)}
      semanticLabel="Proceed to Agent Details"
    />
    <TileSubheader value={agent.fullName} label="Insurance Agent" />
  </View>
);
