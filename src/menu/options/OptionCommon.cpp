#include "menu/options/OptionCommon.h"

#include "cards/PlayerSearch.h"
#include "menu/options/OptionCommonUI.h"
#include "menu/options/OptionScene.h"
#include "menu/options/OptionSceneUI.h"
#include "platform/ServiceModule.h"
#include "shell/bars/MainTopUI.h"
#include "shell/publisher/VaspManager.h"
#include "ui/screens/MainUI.h"
#include "ui/screens/RefreshUI.h"

static constexpr std::string_view kRefreshKey = "UserCashInfo";

void OptionCommon::Enter() {
  OptionSubScene::Enter();
  ui = sceneUI()->ActiveUI(sceneType).As<OptionCommonUI>();
  ui->LanguageChangeAction = {this, &OptionCommon::OnLanguageChange};
  ui->NameLanguageChangeAction = [] { PlayerSearch::Inst().Refresh(); };
  ui->onClickAccountDelete = {this, &OptionCommon::OnClickAccountDelete};
  ui->Refresh();
  RefreshUI::Register(kRefreshKey, RefreshType::UserCashInfo, {this, &OptionCommon::SetUserCashInfo});
}

void OptionCommon::Exit() {
  ui = nullptr;
  RefreshUI::Remove(kRefreshKey);
  OptionSubScene::Exit();
}

void OptionCommon::SetUserCashInfo() {
  if (ui) ui->SetCashDetailInfo();
}

void OptionCommon::OnLanguageChange() {
  PlayerSearch::Inst().Refresh();
  if (ui) ui->Refresh();
  scene.Refresh();
  MainTopUI::RefreshTitle({}, OptionScene::kTitle);
  // They are made anew, in the new language, when they are next needed.
  MainUI::CleanInactiveUIs();
}

void OptionCommon::OnClickAccountDelete() {
  if (ServiceModule::IsAccount()) return scene.sceneProtocol.OnSend_R_USER_DELETE_PREPARE();
  scene.sceneProtocol.OnSend_R_USER_ACCOUNT_DELETE(VaspManager::account_did, VaspManager::account_accessToken);
}
