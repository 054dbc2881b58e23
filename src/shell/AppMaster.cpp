#include "shell/AppMaster.h"

#include "app/frame/AppConfig.h"
#include "app/frame/AppScene.h"
#include "app/tables/common/CommonAppImageTBL.h"
#include "app/tables/strings/AppString.h"
#include "engine/services/Platform.h"
#include "engine/ui/Input.h"
#include "platform/ServiceModule.h"
#include "platform/device/PluginsUtility.h"
#include "platform/publisher/VaspManager.h"
#include "shell/AppData.h"
#include "shell/login/VaspModule.h"
#include "ui/boxes/MessageBoxUI.h"
#include "ui/screens/MainUI.h"

void g_AppManager::OnUpdate() {
  constexpr double kBackKeyRest = 0.5;
  bool hasBackKey = Platform::Inst().kind != PlatformKind::IPhone;
  if (hasBackKey && Input::WasPressed(Key::Back) && Time::real > backTime + kBackKeyRest) {
    backTime = Time::real;
    AppMaster::OnBack();
  }
  AppData::Update();
}

namespace AppMaster {

Ref<g_AppManager> appMgr() {
  static Ref<g_AppManager> m_appMgr;
  if (!m_appMgr) {
    m_appMgr = Object::Create("[App]")->Add<g_AppManager>();
    m_appMgr->object().staysAcrossScenes = true;
  }
  return m_appMgr;
}

void Initialize() {
  Brackwood::Plugins::Utility::InitPlugins();
  ServiceModule::Init(std::make_unique<VaspModule>());
  AppConfig::Setting();
  AppString::Initialize();
  CommonAppImageTBL::Inst().Initialize();
  appMgr();
}

bool OnBack() {
  if (MainUI::Shuts()) return true;
  if (IScene* scene = AppScene::scene(); !scene || !scene->OnBack()) AppScene::Back();
  return true;
}

void ShowGameExit() { VaspManager::ShowExitView(); }

void ForceQuit() { Platform::Inst().Quit(); }

void ForceRestart() {
  MessageBoxUI::DropCovered();
  AppScene::ForceLoad(SceneType::LogoScene);
}

void OnForceQuit(MsgID msgID) {
  if (msgID == MsgID::Ok) ForceQuit();
}

void OnForceRestart(MsgID msgID) {
  if (msgID == MsgID::Ok) ForceRestart();
}

void OnUpdateVersion(MsgID msgID) {
  if (msgID != MsgID::Ok) ForceQuit();
}

}  // namespace AppMaster
