#pragma once

#include "app/frame/GameSetting.h"
#include "platform/sdk/Publisher.h"
#include "ui/boxes/MessageTypes.h"

/// The bridge to the publisher's platform. Features add their own part of it: the sign-in, the store, the friends.
namespace VaspManager {

GAME_ENUM(RESULT_CODE, int, USER_CANCELED = -6, SUCCESS = 0, SERVER_ERROR = 1, INVALID_APP_ID = 2, INVALID_API = 4,
          INVALID_ACCOUNT = 6, INVALID_SESSION_KEY = -9, HUB_SERVER_CONNECT_ERROR = 102, HUB_AUTH_ERROR = 103,
          DB_CONNECT_FAIL = 1000, DB_ERROR = 1001, BLOCKING = 2000)

/// True if the game server says that the platform is under maintenance.
inline bool isEmergency = false;
inline bool isAuthorized = false, isPGSLogin = false;
inline Sdk::LoginType loginType = Sdk::LoginType::Guest;
inline std::string auth_did, playerName, playerID;
/// Each is "0" where the account has no value for it.
inline std::string account_vid, account_uid, account_did, account_accessToken;

/// Whether the platform's SDK runs here; only then is there a `Sdk::publisher`.
inline bool isVasp() { return Sdk::publisher != nullptr; }
/// True if the call succeeded; logs a failure.
bool IsSuccess(const Sdk::Result& result);
/// Shows the error in a box, but only while the SDK's log is on, and never when the user has cancelled.
void ShowError(const Sdk::Result& result);
std::string FindStringISO639_1(GameSetting::LANGUAGE language);
inline void SendAnalyticsEvent(std::string_view name) {
  if (isVasp()) Sdk::publisher->SendAnalyticsEvent(name);
}

// The account.
inline void SetEmergency(bool value) { isEmergency = value; }
inline void SetLoginType(Sdk::LoginType type) { loginType = type; }
void SetAuthInitResult(const Sdk::AuthInitResult& initResult);
void SetAccount(const Sdk::Account& account);
/// Asks the user whether to sign out, and does it on OK.
void Auth_Logout();
void Auth_Logout(MsgID id);
void OnAuthLogout(const Sdk::Result& result);
/// Only logs how the logout ended; for a caller that changes the scene itself.
void OnAuthLogoutMsg(const Sdk::Result& result);

// The platform's views.
/// Asks whether the user wants to leave the game.
void ShowExitView();
void OnPromotionExit(const Sdk::Result& result, Sdk::PromotionEvent event);
void OnShowPromotionBanner(const Sdk::Result& result, Sdk::PromotionEvent event);
void OnPromotionEvent(const Sdk::Result& result, Sdk::PromotionEvent event);
void OnShowDirectBanner(const Sdk::Result& result, Sdk::PromotionEvent event);
void onPromotionViewCB(const Sdk::Result& result, Sdk::PromotionEvent event);
void OnShowVaspDialog(const Sdk::Result& result);
void OnAuthShowTerms(const Sdk::Result& result);
void OnEngagement(const Sdk::Result& result, Sdk::EngagementType type, Sdk::EngagementState state, const Json* param);
void OnUserEngageCoupone(const Json* param);

// Push notifications.
/// Asks the platform which notifications the user has agreed to, and copies that into the settings.
void InitRomotePush();
/// Tells the platform which notifications the user has agreed to in the settings.
void UpdatePush();
void OnGetRemotePush(const Sdk::Result& result, const Sdk::RemotePush& remotePush);
void OnSetRemotePush(const Sdk::Result& result, const Sdk::RemotePush& remotePush);
/// Schedules a notification in place of the one with the same id; without a delay it only removes that one.
void RegistLocalPush(int id, const std::string& title, const std::string& msg, int sec);
void UnRegistLocalPush(int id);
void onLocalPushCB(const Sdk::Result& result, const Sdk::LocalPush& localPush);

}  // namespace VaspManager
