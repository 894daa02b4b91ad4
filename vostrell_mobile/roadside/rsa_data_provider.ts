import { claimCall } from '../claims/claims_data_provider';
import { ApiProvider } from '../services/client/api_provider';
import { lostAnswer } from '../services/client/exceptions';
import type { RoadSideAssistanceRequest } from './models/road_side_assistance_request';

/** Throws unless the service has accepted the request, which it says with an object that has no status. */
export async function submitRoadSideAssistance(request: RoadSideAssistanceRequest) {
  const reply = await ApiProvider.post(claimCall('claim-services/roadside', request.toJson()));
  const isList = Object.keys(reply).join() === 'data';
  if (isList || 'statusCode' in reply) throw lostAnswer();
}
