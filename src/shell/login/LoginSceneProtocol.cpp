/*
 * Turns the servers' answers during the login into the next login state or scene. The account
 * check leads to the patch states, and a refused account login to a message and the break scene.
 * The club answers end in the main menu, except that a usable address first leads to the club
 * server. Messages without a handler here go on to `GlobalProtocol`. `scene` is set between
 * `Initialize` and `Destroy`, and the handlers that change the login state depend on it.
 */
#include "shell/login/LoginSceneProtocol.h"

#include "app/frame/AppScene.h"
#include "app/frame/Config.h"
#include "economy/shop/CallBackMsg.h"
#include "net/GlobalProtocol.h"
#include "net/NetworkManager.h"
#include "platform/ServiceModule.h"
#include "platform/device/Analytics.h"
#include "platform/publisher/VaspManager.h"
#include "shell/AppMaster.h"
#include "shell/login/AccountMessages.h"
#include "shell/login/LoginScene.h"
#include "shell/login/states/LoginStateCDNCheck.h"
#include "social/club/ClubConnection.h"
#include "social/club/ClubMessages.h"
#include "ui/boxes/MessageBoxUI.h"
#include "ui/boxes/MessageUI.h"
#include "ui/screens/WaitingUI.h"
#include "user/UserBase.h"

namespace {

// The numbers come from the server's answer, so they must keep their values. `kOldVersion` has no
// case in `RefusalOf`, because its caller deals with it before.
enum LoginResult {
  kSuspended = 2,
  kDeleted = 3,
  kOldVersion = 12,
  kMaintenance = 13,
  kOldTables = 14,
  kEmergency = 20
};

BoxMessage RefusalOf(Net::Result result) {
  constexpr StringId kSuspendedText{999027}, kClosed{999028}, kAskToUpdate{999021}, kDownload{900962}, kQuit{900963},
      kWarning{900959}, kSignInMaintenance{999059}, kSignInFailed{999029};
  // Closing the box quits the app unless a case below sets another callback, as old tables and an
  // emergency do.
  BoxMessage box{.notiType = NotiType::Alert, .onMsg = &AppMaster::OnForceQuit};
  switch (result.server()) {
    case kSuspended:
      box.msg = kSuspendedText;
      break;
    case kDeleted:
      box.msg = kClosed;
      break;
    case kMaintenance:
      // The text is taken from the config that the CDN check keeps, so it needs that config to be
      // there.
      if (LoginStateCDNCheck::serverConfig) box.msg = LoginStateCDNCheck::serverConfig->maintenanceMessage;
      break;
    case kOldTables:
      box.msgType = MsgType::OkCancel;
      box.msg = kAskToUpdate;
      box.ok = kDownload;
      box.cancel = kQuit;
      box.onMsg = &Manage::App::CallBackMsg::OnCheckCDNDownLoad;
      break;
    case kEmergency:
      box.title = kWarning;
      box.msg = kSignInMaintenance;
      box.onMsg = &LoginScene::ReloadScene;
      break;
    default:
      // Any other result is shown with its own text in brackets after the general message.
      box.msg = Format("{0} [{1}]", Text(kSignInFailed).str(), result.ToString());
  }
  return box;
}

}  // namespace

void LoginSceneProtocol::EnterMainMenu() {
  // Ends the wait that `OnSend_R_CLUB_CONNECT` has begun; the ways that come here without it lose
  // nothing by this.
  WaitingUI::Active(false);
  UserBase::Inst().InitPrevExchange();
  AppScene::ForceLoad(SceneType::MainMenuScene);
}

void LoginSceneProtocol::Initialize(LoginScene& host) {
  scene = &host;
  Listen();
  NetworkManager::Inst().CallBackRecvCx({this, &LoginSceneProtocol::OnRecvMessageCX});
}

void LoginSceneProtocol::Destroy() {
  // A second call, or one without `Initialize`, stops here and so can't replace a club callback
  // that another scene has set since.
  if (!std::exchange(scene, nullptr)) return;
  IProtocol::Destroy();
  // The callback from `Initialize` is bound to this object, so the global one has to take its
  // place.
  NetworkManager::Inst().CallBackRecvCx(&GlobalProtocol::OnRecvMessageCX);
}

void LoginSceneProtocol::OnRecvMessage(PROTOCOL_TYPE id, PacketRead& in) {
  if (id == PROTOCOL_TYPE::A_GAMEACCOUNT_CHECK) return OnRecv_A_GAMEACCOUNT_CHECK(in);
  if (id == PROTOCOL_TYPE::A_GAMEACCOUNT_LOGIN) return OnRecv_A_GAMEACCOUNT_LOGIN(in);
  if (id == PROTOCOL_TYPE::A_CLUB_CONNECT) return OnRecv_A_CLUB_CONNECT(in);
  GlobalProtocol::OnRecvMessage(id, in);
}

void LoginSceneProtocol::OnRecvMessageCX(PROTOCOL_TYPE_CX id, PacketRead& in) {
  if (id == PROTOCOL_TYPE_CX::A_CLUB_USERJOIN) return OnRecv_A_CLUB_USERJOIN(in);
  GlobalProtocol::OnRecvMessageCX(id, in);
}

void LoginSceneProtocol::OnSend_R_GAMEACCOUNT_LOGIN() {
  constexpr StringId kSigningIn{999032};
  Net::Result sent = Net::GProtocol::OnSend_R_GAMEACCOUNT_LOGIN(
      ServiceModule::GetPID(), ServiceModule::GetGameToken(), ServiceModule::GetUID(), BuildConfig::VersionName(),
      ToInt(BuildConfig::buildMarket()), VaspManager::account_did, Brackwood::Analytics::DeviceModel(),
      ToInt(GameSetting::Language), GameSetting::IsPushGame, GameSetting::IsPushNight, DateTime::Now().ToOADate());
  // A failed send ends in the error state, as no answer will come to move the login on.
  if (sent == Net::Result::Failed) scene->loginStateMgr.ChangeState(LoginSceneSeq::Error, true);
  if (sent.isOK() && WaitingUI::main) WaitingUI::main->SetText(kSigningIn);
}

void LoginSceneProtocol::OnRecv_A_GAMEACCOUNT_CHECK(PacketRead& in) {
  bool isEmergency = false;
  bool isRead = Guarded("account check", [&] { Net::GProtocol::OnRecv_A_GAMEACCOUNT_CHECK(in, isEmergency); });
  // A repeated answer would set the login back and throw the user's data away.
  if (!scene->loginStateMgr.IsState(LoginSceneSeq::ServerConnect)) return;
  // Stands after the state check, so a repeated answer is ignored even if it can't be read.
  if (!isRead) return void(scene->loginStateMgr.ChangeState(LoginSceneSeq::Error, true));
  // Set before the state changes, so that the states and screens that follow see the new value.
  VaspManager::SetEmergency(isEmergency);
  scene->loginStateMgr.ChangeState(Config::isPatchMode ? LoginSceneSeq::PatchResources : LoginSceneSeq::PatchComplete);
}

void LoginSceneProtocol::OnRecv_A_GAMEACCOUNT_LOGIN(PacketRead& in) {
  Net::Result result;
  if (!Guarded("account login", [&] { result = Net::GProtocol::OnRecv_A_GAMEACCOUNT_LOGIN(in); })) {
    return void(scene->loginStateMgr.ChangeState(LoginSceneSeq::Error, true));
  }
  // Nothing more to do here: the load events bring the user's data, and the enter button leads on.
  if (Net::GProtocol::IsLoginAccepted(result)) return;
  if (result.server() == kOldVersion) {
    LoginStateCDNCheck::DemandUpdate();
  } else {
    MessageBoxUI::Open(RefusalOf(result));
  }
  // Reached for every refusal, with the update demand or the box already opened.
  AppScene::ForceLoad(SceneType::BreakScene);
}

void LoginSceneProtocol::OnSend_R_CLUB_CONNECT() {
  WaitingUI::Active(true);
  Net::GProtocol::OnSend_R_CLUB_CONNECT();
}

void LoginSceneProtocol::OnRecv_A_CLUB_CONNECT(PacketRead& in) {
  bool hasAddress = false;
  // If the answer can't be read, `hasAddress` stays false, which leads to the main menu just as a
  // refusal does.
  Guarded("club connect", [&] { hasAddress = Net::GProtocol::OnRecv_A_CLUB_CONNECT(in).isServerOK(); });
  hasAddress ? Club::EnterServer() : EnterMainMenu();
}

void LoginSceneProtocol::GiveUpClub() {
  constexpr StringId kCouldNotConnect{912104};
  MessageUI::Active(kCouldNotConnect);
  EnterMainMenu();
}

void LoginSceneProtocol::OnRecv_A_CLUB_USERJOIN(PacketRead& in) {
  // The outcome isn't looked at: the user enters the main menu even if joining the club server has
  // failed.
  Guarded("club join", [&] { Net::GProtocol::OnRecv_A_CLUB_USERJOIN(in); });
  EnterMainMenu();
}
