/*
 * Runs the login from a clean start and chooses the scene that follows it. `OnStart` resets the
 * network, the settings and the login counters, connects the protocol and the UI, and has the
 * login states added after a delay. From then on the states lead from one to the next, driven by
 * `OnUpdate`. The UI's enter button calls `EnterGame`, which reads `isLogin` and `loadDataCount`
 * to tell a user with a team from a new one.
 */
#include "shell/login/LoginScene.h"

#include "app/assets/AssetLoader.h"
#include "app/frame/AppScene.h"
#include "app/text/TextUtility.h"
#include "menu/tutorial/TutorialManager.h"
#include "net/GServer.h"
#include "net/NetworkManager.h"
#include "net/PacketChecker.h"
#include "platform/publisher/VaspManager.h"
#include "shell/AppData.h"
#include "shell/AppMaster.h"
#include "shell/AppNetwork.h"
#include "shell/AppTouch.h"
#include "shell/bars/MainBottomBar.h"
#include "shell/login/patch/PatchComplete.h"
#include "shell/login/patch/PatchResources.h"
#include "shell/login/states/LoginStateAccountLogin.h"
#include "shell/login/states/LoginStateCDNCheck.h"
#include "shell/login/states/LoginStateError.h"
#include "shell/login/states/LoginStateIAPInit.h"
#include "shell/login/states/LoginStateServerConnect.h"
#include "shell/login/states/LoginStateVaspInit.h"
#include "shell/login/states/LoginStateVaspLogin.h"
#include "social/club/ClubManager.h"
#include "ui/bars/MainTopUI.h"
#include "ui/boxes/MessageBoxUI.h"
#include "ui/screens/MainUI.h"
#include "ui/screens/RefreshUI.h"

SCENE("LoginScene", LoginScene)

void LoginScene::ReloadScene(MsgID) { AppScene::ForceLoad(SceneType::LoginScene); }

bool LoginScene::RefuseInEmergency() {
  constexpr StringId kWarning{900959}, kSignInMaintenance{999059};
  if (!VaspManager::isEmergency) return false;
  MessageBoxUI::Open(
      {.notiType = NotiType::Alert, .title = kWarning, .msg = kSignInMaintenance, .onMsg = &ReloadScene});
  return true;
}

bool LoginScene::OnBack() {
  AppMaster::ShowGameExit();
  return true;
}

void LoginScene::OnClubServerLost() {
  // Before the login is accepted there is no menu to go on to, so the loss is ignored.
  if (Net::GServer::isLogin) LoginSceneProtocol::GiveUpClub();
}

// Four or more load steps mean that the user has a team: the main menu follows, for a club member
// by way of the club server's answer. No step at all means a new user, who goes on to create a
// team.
void LoginScene::EnterGame() {
  constexpr int kFewestStepsWithTeam = 4;
  if (!Net::GServer::isLogin) return;
  AppData::RegLoad();
  if (Net::GServer::loadDataCount >= kFewestStepsWithTeam) {
    if (!ClubManager::Inst().isJoin()) return LoginSceneProtocol::EnterMainMenu();
    sceneProtocol.OnSend_R_CLUB_CONNECT();
  } else if (Net::GServer::loadDataCount == 0 && !RefuseInEmergency()) {
    AppScene::ForceLoad(SceneType::TeamCreateScene);
  }
}

void LoginScene::OnCreate() {
  AppMaster::Initialize();
  AppTouchManager::Initialize();
}

void LoginScene::OnStart() {
  AppScene::Push(this);
  RefreshUI::Clear();
  Initialize();
}

void LoginScene::OnDestroy() {
  // The protocol goes first, so that no message reaches a scene that is being taken down.
  sceneProtocol.Destroy();
  if (std::exchange(sceneUI, nullptr)) MainUI::CleanUIs();
  AssetLoader::UnloadUnstaticBundle();
}

void LoginScene::Initialize() {
  // Closes an open question: the answer to it could send a request before the new login, and the server would take that
  // for an intruder's.
  MessageBoxUI::CancelQuestion();
  PacketChecker::UnlockAll();
  NetworkManager::Inst().Initialize(&AppNetwork::Inst());
  NetworkManager::Inst().ResetSendQ();
  GameSetting::LoadSetting();
  Manage::Utility::ChangeFontByLanguage(GameSetting::Language);
  if (auto bar = MainBottomUI::main.As<MainBottomBar>()) bar->ForgetUser();
  MainTopUI::Active(false);

  // Must come before the states exist, as their requests are answered through this protocol.
  sceneProtocol.Initialize(*this);
  sceneUI = MainUI::ActiveUI<LoginSceneUI>(UI::LoginScene, "Login/LoginSceneUI");
  sceneUI->onEnterGame = {this, &LoginScene::EnterGame};
  // `EnterGame` relies on both values; a count left from an earlier login could send a new user to
  // the main menu.
  Net::GServer::OnLogin(false);
  Net::GServer::OnLoadDataCount(0);
  // Until the delay is over no state has been added, so the updates before that have nothing to
  // run.
  Invoke("InitLoginStateMgr", 1, {this, &LoginScene::InitLoginStateMgr});
  TutorialManager::Inst().Clear();
}

void LoginScene::InitLoginStateMgr() {
  using Seq = LoginSceneSeq;
  loginStateMgr.Add(Seq::CDNCheck, MakePtr<LoginStateCDNCheck>(loginStateMgr, *this));
  loginStateMgr.Add(Seq::VaspInit, MakePtr<LoginStateVaspInit>(loginStateMgr, *this));
  loginStateMgr.Add(Seq::ServerConnect, MakePtr<LoginStateServerConnect>(loginStateMgr, *this));
  loginStateMgr.Add(Seq::PatchResources, MakePtr<PatchResources>(loginStateMgr, *this));
  loginStateMgr.Add(Seq::PatchComplete, MakePtr<PatchComplete>(loginStateMgr, *this));
  loginStateMgr.Add(Seq::IAPInit, MakePtr<LoginStateIAPInit>(loginStateMgr, *this));
  loginStateMgr.Add(Seq::VaspLogin, MakePtr<LoginStateVaspLogin>(loginStateMgr, *this));
  loginStateMgr.Add(Seq::AccountLogin, MakePtr<LoginStateAccountLogin>(loginStateMgr, *this));
  loginStateMgr.Add(Seq::Error, MakePtr<LoginStateError>(loginStateMgr, *this));
  // Comes last, so that all the states are in place when the first one starts and leads on to
  // others.
  loginStateMgr.ChangeState(Seq::CDNCheck, true);
}
