#include "platform/publisher/VaspManager.h"

#include "app/frame/AppScene.h"
#include "ui/boxes/MessageBoxUI.h"

namespace VaspManager {

bool IsSuccess(const Sdk::Result& result) {
  bool isFault = !result.isSuccess() && result.errorCode != Sdk::ErrorCode::Canceled;
  if (isFault) Log::Warning("[VASP ERROR] {0}", result.ToString());
  return result.isSuccess();
}

void ShowError(const Sdk::Result& result) {
  constexpr StringId kNotice{991017}, kPlatformFailed{933102};
  if (!isVasp() || !Sdk::publisher->useLog || result.errorCode == Sdk::ErrorCode::Canceled) return;
  MessageBoxUI::Open({.notiType = NotiType::Alert,
                      .title = kNotice,
                      .msg = Format("{0}\nError : {1}", Text(kPlatformFailed).str(), result.ToString())});
}

std::string FindStringISO639_1(GameSetting::LANGUAGE language) {
  constexpr std::array codes{"ko", "en", "ja", "zh-hant", "es"};
  static_assert(int(codes.size()) == ToInt(GameSetting::LANGUAGE::MAX));
  return HasIndex(codes, language) ? At(codes, language) : "en";
}

void SetAuthInitResult(const Sdk::AuthInitResult& initResult) {
  isAuthorized = initResult.isAuthorized;
  loginType = initResult.loginType;
  auth_did = initResult.did;
  isPGSLogin = initResult.isPGSLogin;
  playerName = initResult.playerName;
  playerID = initResult.playerId;
}

void SetAccount(const Sdk::Account& account) {
  auto orZero = [](const std::string& value) { return value.empty() ? "0" : value; };
  account_vid = orZero(account.vid);
  account_did = orZero(account.did);
  account_uid = orZero(account.uid);
  account_accessToken = orZero(account.accessToken);
}

void Auth_Logout() {
  constexpr StringId kAskToSignOut{999043};
  MessageBoxUI::Open(
      {.msgType = MsgType::OkCancel, .notiType = NotiType::Question, .msg = kAskToSignOut, .onMsg = [](MsgID id) {
         Auth_Logout(id);
       }});
}

void Auth_Logout(MsgID id) {
  if (id == MsgID::Ok && isVasp()) Sdk::publisher->Logout(OnAuthLogout);
}

void OnAuthLogout(const Sdk::Result& result) {
  OnAuthLogoutMsg(result);
  AppScene::Load(SceneType::LoginScene);
}

void OnAuthLogoutMsg(const Sdk::Result& result) {
  Log::Info("[AUTH] Logout {0}! result : {1}", result.isSuccess() ? "True" : "False", result.ToString());
}

}  // namespace VaspManager
