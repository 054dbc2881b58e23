/*
 * Signs the user in and hands the resulting account to the login's state sequence. Auth_Login
 * picks the way: a local guest, the SDK's automatic login, or a choice on the login screen. SDK
 * answers arrive later in OnAuthLogin, which either stores the account and moves on, asks the user
 * to pick between two accounts, or passes the failure to OnLoginFailed. The login scene's UI and
 * state are shared references that may be null, so the code tests them before use.
 */
#include "shell/login/VaspLogin.h"

#include "app/frame/AppScene.h"
#include "engine/services/Json.h"
#include "engine/services/Preferences.h"
#include "platform/device/Analytics.h"
#include "platform/helpers/SecretId.h"
#include "shell/login/LoginSceneUI.h"
#include "shell/login/states/LoginStateVaspLogin.h"
#include "ui/screens/WaitingUI.h"

namespace VaspManager {
namespace {

using Sdk::LoginType;

// Does nothing without a login state, so an SDK answer may also arrive when no login is waiting
// for it.
void MoveLoginOn(LoginSceneSeq state) {
  if (loginStateVaspLogin) loginStateVaspLogin->ChangeState(state, state == LoginSceneSeq::Error);
}

// The order of the tests matters. A cancelled login changes nothing; without a login state the
// user just gets a message. An invalid session leads back to the choice of login, while other
// errors end in the Error state.
void OnLoginFailed(const Sdk::Result& result) {
  if (result.errorCode == Sdk::ErrorCode::Canceled) return;
  if (!loginStateVaspLogin) return ShowError(result);
  if (result.errorCode != Sdk::ErrorCode::InvalidSession) return MoveLoginOn(LoginSceneSeq::Error);
  if (loginSceneUI) loginSceneUI->UpdateSelectChannel(!isAuthorized);
}

}  // namespace

void Auth_Login() {
  if (!isVasp() || isEmergency) return TamselGuestLogin();
  if (!IsDefined(loginType)) {
    Log::Error("LoginStateVaspLogin Invalid LoginType : {0}", ToInt(loginType));
    MoveLoginOn(LoginSceneSeq::Error);
  } else if (loginType == LoginType::Auto) {
    Sdk::publisher->Login(LoginType::Auto, OnAuthLogin);
    WaitingUI::Active(true);
  } else if (loginSceneUI) {
    loginSceneUI->UpdateSelectChannel(Brackwood::Analytics::ClientCountry() != "CN" && !isAuthorized);
  }
}

// The ids are made once and then read back, so a later guest login on this device gets the same
// account.
void TamselGuestLogin() {
  if (!Preferences::HasKey("isAuthorized_17")) {
    Preferences::SetString("vid_17", BuildRandomPID());
    Preferences::SetString("uid_17", BuildRandomUID());
    // Stored last: if the program ends before, the next start makes two new ids instead of using an incomplete pair.
    Preferences::SetString("isAuthorized_17", "true");
  }
  SetAccount({Preferences::GetString("vid_17"), Preferences::GetString("uid_17"), "", ""});
  // Auto is what lets a later Auth_Login, once the platform can be used, try the SDK's automatic
  // login.
  loginType = LoginType::Auto;
  MoveLoginOn(LoginSceneSeq::AccountLogin);
}

std::string BuildRandomPID() { return SecretId(32); }

// Both bounds have six digits, so the id has six digits, too.
std::string BuildRandomUID() { return std::to_string(Random::Int(100000, 999999)); }

void OnAuthLogin(const Sdk::Result& result, LoginType type, const Sdk::Account& currentAccount,
                 const Sdk::Account& usedAccount) {
  // Comes before the tests, so that the waiting screen also goes away when the login failed.
  WaitingUI::Active(false);
  if (isEmergency) return Log::Warning("[EmergencyMode] warning!");
  if (!IsSuccess(result)) return OnLoginFailed(result);
  // Without this check, everybody without a player id would share the account "0".
  if (currentAccount.vid.empty() || !IsDefined(type))
    return OnLoginFailed({Sdk::ErrorCode::InvalidResponse, "The account is damaged"});

  // Neither account is stored yet: the SDK shows both ids and the user decides.
  if (type == LoginType::Select) {
    return Sdk::publisher->ShowLoginSelection({{"vid", currentAccount.vid}}, {{"vid", usedAccount.vid}},
                                              OnShowLoginSelection);
  }
  SetAccount(currentAccount);
  loginType = type;
  MoveLoginOn(LoginSceneSeq::AccountLogin);
  // A login made from another scene has to run the login from its start with the new account.
  if (AppScene::sceneType() != SceneType::LoginScene) AppScene::ForceLoad(SceneType::LoginScene);
}

void OnShowLoginSelection(const Sdk::Result& result, LoginType, const Sdk::Account&, const Sdk::Account&) {
  if (!IsSuccess(result)) return;
  // If the user chose an account in the login scene itself, that scene has to start again.
  bool isThere = AppScene::sceneType() == SceneType::LoginScene;
  isThere ? AppScene::ForceLoad(SceneType::LoginScene) : AppScene::Load(SceneType::LoginScene);
}

}  // namespace VaspManager
