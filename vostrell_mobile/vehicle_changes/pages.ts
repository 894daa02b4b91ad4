import { pagesOf } from '../common/pages/pages_of';

export const vehicleChangesPages = pagesOf('policies', { '/manageVehicles': 'manage_vehicles' });
