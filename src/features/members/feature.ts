import { feature } from '@/core/feature';

const userList = () => import('./UserList/UserListScreen');
const reportUser = () => import('./ReportUser/ReportUserScreen');

export const membersFeature = feature({
  screens: {
    USER_PROFILE: () => import('./UserProfile/UserProfileScreen'),
    MEMBER_PROFILE_SCREEN: () => import('./MemberProfile/MemberProfileScreen'),
    EDIT_MY_PROFILE: () => import('./EditProfile/ProfileDetailsScreen'),
    PROFIL_DETAILS_CONFIRM_POPUP: () => import('./ConfirmNameChange/ProfilDetailsConfirmPopUp'),
    ALL_SPONSORS: userList,
    ALL_SPONSEES: userList,
    ALL_COMMON_FRIENDS: userList,
    BLOCK_USER_WEBVIEW: () => import('./BlockUser/BlockUserScreen'),
    REPORT_USER_WEBVIEW: reportUser,
    REPORT_USER_WEB_VIEW: reportUser,
  },
});
