import type { RoadSideAssistanceRequest } from './models/road_side_assistance_request';

/** The last question has its answer, so a step that is done now is an edit. */
export const hasReachedSummary = (request: RoadSideAssistanceRequest) => request.notificationPreferences !== undefined;

export const stepAfterLocation = (request: RoadSideAssistanceRequest) =>
  hasReachedSummary(request) ? '/rsaSummary' : '/rsaVehicleInfo';

export const stepAfterVehicle = (request: RoadSideAssistanceRequest) =>
  hasReachedSummary(request) ? '/rsaSummary' : '/rsaContactInformation';
