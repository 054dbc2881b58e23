#include "menu/options/OptionCommon.h"

#include "cards/PlayerSearch.h"
#include "economy/events/BannerSpacialUI.h"
#include "menu/options/OptionCommonUI.h"
#include "menu/options/OptionMessages.h"
#include "menu/options/OptionScene.h"
#include "menu/options/OptionSceneUI.h"
#include "menu/tutorial/TutorialMessages.h"
#include "net/Refuse.h"
#include "platform/ServiceModule.h"
#include "platform/publisher/VaspManager.h"
#include "ui/bars/MainTopUI.h"
#include "ui/boxes/DeleteBoxUI.h"
#include "ui/boxes/MessageBoxUI.h"
#include "ui/screens/MainUI.h"
#include "ui/screens/RefreshUI.h"

namespace GProtocol = Net::GProtocol;

namespace {

constexpr std::string_view kUserCashInfoRefresh = "UserCashInfo";

Ref<DeleteBoxUI> DeleteBox() {
  // The user must learn how the deletion ended, even if they have closed the box meanwhile.
  Ref<DeleteBoxUI> box = MainUI::ActiveUI<DeleteBoxUI>(UI::DeleteBoxUI);
  return box ? box : DeleteBoxUI::Open({});
}

void ShowRefusal(Net::Result result) {
  constexpr StringId kLeaveClubFirst{991095};
  if (result != GProtocol::UserDeleteRefusal::StillInClub) return DeleteBox()->OnFailed();
  MessageBoxUI::Open({.notiType = NotiType::Notification, .msg = kLeaveClubFirst});
}

}  // namespace

void OptionCommon::Enter() {
  OptionSubScene::Enter();
  ui = sceneUI()->ActiveUI(sceneType).As<OptionCommonUI>();
  ui->LanguageChangeAction = {this, &OptionCommon::OnLanguageChange};
  ui->NameLanguageChangeAction = [] { PlayerSearch::Inst().Refresh(); };
  ui->onClickAccountDelete = {this, &OptionCommon::OnClickAccountDelete};
  ui->Refresh();
  RefreshUI::Register(kUserCashInfoRefresh, RefreshType::UserCashInfo, {this, &OptionCommon::SetUserCashInfo});
}

void OptionCommon::Exit() {
  ui = nullptr;
  RefreshUI::Remove(kUserCashInfoRefresh);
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
  if (auto sale = MainUI::GetUI<BannerSpacialUI>(UI::BannerSpacialUI)) sale->SetTitle();
  // Closed screens are created again, in the new language, when they are next opened.
  MainUI::CleanInactiveUIs();
}

void OptionCommon::OnClickAccountDelete() {
  // An account of the publisher's platform is deleted on that platform.
  if (ServiceModule::IsAccount()) return void(GProtocol::OnSend_R_USER_DELETE_PREPARE());
  GProtocol::OnSend_R_USER_DELETE(VaspManager::account_did, VaspManager::account_accessToken);
}

SCENE_ANSWER(OptionScene, A_USER_DELETE_PREPARE) {
  Net::Result result = GProtocol::OnRecv_A_USER_DELETE_PREPARE(in);
  result.isOK() ? ServiceModule::ShowVasp() : ShowRefusal(result);
}

SCENE_ANSWER(OptionScene, A_USER_DELETE) {
  Net::Result result = GProtocol::OnRecv_A_USER_DELETE(in);
  if (!result.isOK()) return ShowRefusal(result);
  DeleteBox()->OnSuccess();
  if (VaspManager::isVasp()) Sdk::publisher->Logout(VaspManager::OnAuthLogoutMsg);
}

SCENE_ANSWER(OptionScene, A_TUTORIAL_USER_INFO) {
  GProtocol::OnRecv_A_TUTORIAL_USER_INFO(in);
  scene->Refresh();
}

ANSWER_ANYWHERE(A_USER_CASH_INFO) {
  int64_t realCash = 0, freeCash = 0;
  GProtocol::OnRecv_A_USER_CASH_INFO(in, realCash, freeCash);
  RefreshUI::Action(RefreshType::UserCashInfo);
}
