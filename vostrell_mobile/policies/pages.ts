import { pagesOf } from '../common/pages/pages_of';

export const policiesPages = pagesOf('policies', {
  '/agentDetail': 'Agent Details',
  '/viewIDCards': 'View Id Cards',
  '/viewTemporaryIDCards': 'View Id Cards',
  '/documentViewer': 'View Policy Document',
  '/reorderPolicyDisplayPage': 'Policy Customize Reorderable Page',
});
