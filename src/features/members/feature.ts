import { feature } from '@/core/feature';

const reportUser = () => import('./ReportUser/ReportUserScreen');

export const membersFeature = feature({
  screens: {
    BLOCK_USER_WEBVIEW: () => import('./BlockUser/BlockUserScreen'),
    REPORT_USER_WEBVIEW: reportUser,
    REPORT_USER_WEB_VIEW: reportUser,
  },
});
