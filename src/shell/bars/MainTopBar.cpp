#include "shell/bars/MainTopBar.h"

#include "app/frame/AppScene.h"
#include "app/sound/AppSound.h"
#include "cards/links/TeamManageSubSceneType.h"
#include "economy/shop/ShopPopUp.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/Panel.h"
#include "menu/guide/GuideViewUI.h"
#include "shell/AppMaster.h"
#include "social/club/ClubManager.h"
#include "social/club/ClubMessages.h"
#include "social/club/buffs/ClubBuffBoxUI.h"
#include "ui/controls/UIButtonEx.h"
#include "ui/controls/UITweenNumber.h"
#include "ui/notice/NoticeMarkUI.h"
#include "ui/screens/MainUI.h"
#include "ui/screens/UIUtil.h"
#include "user/UserBase.h"
#include "user/guide/GuideUtility.h"
#include "user/items/ItemManager.h"

TEMPLATE("Common/MainTopUI", MainTopBar)

namespace {

// The sub-scenes of the team management that spend an item in place of training points.
constexpr int kPlayerPotential = ToInt(TeamManageSubSceneType::PlayerPotential),
              kStat = ToInt(TeamManageSubSceneType::Stat);

void ShowItemCount(UITweenNumber& counter, ITEM_EFFECT_CATEGORY category) {
  counter.Set(ItemManager::Inst().GetItemCountByEffCategory(category), true);
}

void OpenShop(GoodsCategory category) {
  AppSound::PlayUISound(UIEffectSound::Ok);
  MainUI::IsActiveUI(UI::ShopPopup) ? ShopPopUp::OpenCategory(category, 0) : ShopPopUp::Open(category, 0);
}

}  // namespace

void MainTopBar::Describe(Fields& f) {
  FIELDS(label_Gold, label_Cash, label_Mileage, label_TP, label_RecruitTicket, label_PotentialItem, label_StatItem,
         go_TopRightGroup, go_MailBox, go_RecruitTicket, go_TPGroup, go_PotentialItem, go_StatTransferItem,
         button_Guide, Btn_ClubBuff, label_MainTitle, label_SubTitle);
  METHOD(OnClickBack);
  METHOD(OnGuideClick);
  METHOD(OnClickMailBox);
  METHOD(OnStarShop);
  METHOD(OnMileageShop);
  METHOD(OnClickClubBuff);
}

void MainTopBar::OnCreate() {
  panel = object().GetOrAdd<Panel>();
  defalutDepth = panel->depth();
}

void MainTopBar::OnUpdate() {
  // A club may accept or remove the user at any moment.
  Btn_ClubBuff->SetActive(ClubManager::Inst().isJoin());
}

void MainTopBar::Show(State state, int depth) {
  ShowTitle(state.mainTitle, state.subTitle);
  SetActive(state.isActive);
  onBackBtn = std::move(state.onBackBtn);
  panel->SetDepth(depth == -1 ? defalutDepth : depth);
  if (state.isActive) {
    ShowMoney();
    go_MailBox->SetActive(AppScene::sceneType() != SceneType::MailBoxScene);
    ShowTopRightGroup(true);
    // The bar outlives a login, but the list in which its marks for news are registered does not.
    for (const auto& badge : object().GetAllInChildren<NoticeMarkUI>()) badge->Refresh();
  }
  SetGuideButton(OpenUnreadGuide(ToInt(AppScene::sceneType()), AppScene::Inst().subSceneType));
  ShowItemGroups();
  Lock(false);
}

void MainTopBar::ShowItemGroups() {
  int place = AppScene::sceneType() == SceneType::TeamManageScene ? AppScene::Inst().subSceneType : 0;
  go_RecruitTicket->SetActive(false);
  go_PotentialItem->SetActive(place == kPlayerPotential);
  go_StatTransferItem->SetActive(place == kStat);
  go_TPGroup->SetActive(place != kPlayerPotential && place != kStat);
  if (place == kPlayerPotential) ShowCount(Counter::PotentialItem);
  if (place == kStat) ShowCount(Counter::StatTransferItem);
}

void MainTopBar::ShowTitle(const std::string& mainTitle, const std::string& subTitle) {
  mainTitle_ = mainTitle;
  subTitle_ = subTitle;
  // The main title is a small line above the sub-title; a title that stands alone takes the large line.
  bool both = !mainTitle.empty() && !subTitle.empty();
  UIUtil::SetActive(UIUtil::SetLabel(label_MainTitle, mainTitle), both);
  UIUtil::SetLabel(label_SubTitle, subTitle.empty() ? mainTitle : subTitle);
}

void MainTopBar::ShowMoney() {
  const UserBase& user = UserBase::Inst();
  label_Gold->Set(user.GetMoney(E_GAME_MONEY::eGM_POINT), true);
  label_Cash->Set(user.GetMoney(E_GAME_MONEY::eGM_CASH), true);
  label_Mileage->Set(user.GetMoney(E_GAME_MONEY::eGM_MILEAGE), true);
  label_TP->Set(user.trainingPoint.Get(), true);
}

void MainTopBar::ShowCount(Counter counter) {
  switch (counter) {
    case Counter::RecruitTicket:
      return ShowItemCount(*label_RecruitTicket, ITEM_EFFECT_CATEGORY::RecruitTicket);
    case Counter::PotentialItem:
      return ShowItemCount(*label_PotentialItem, ITEM_EFFECT_CATEGORY::PotentiaUpgradeItem);
    case Counter::StatTransferItem:
      return ShowItemCount(*label_StatItem, ITEM_EFFECT_CATEGORY::StatTransfer);
  }
}

bool MainTopBar::OpenUnreadGuide(int mainScene, int subScene) {
  if (!GuideViewUI::IsOffered() || !Guide::App::Utility::IsActiveGuideByScene(mainScene, subScene)) return false;
  if (!UserBase::Inst().CheckGuideScene(mainScene, subScene)) GuideViewUI::Open();
  return true;
}

void MainTopBar::ShowGuideButton(bool isShown) { button_Guide->SetActive(isShown); }

void MainTopBar::ShowTopRightGroup(bool isShown) { go_TopRightGroup->SetActive(isShown); }

void MainTopBar::OnClickBack() {
  if (isBlockedButtonClick) return;
  AppSound::PlayUISound(UIEffectSound::Cancel);
  if (onBackBtn) return onBackBtn();
  AppMaster::OnBack();
}

void MainTopBar::OnGuideClick() {
  if (isBlockedButtonClick) return;
  AppSound::PlayUISound(UIEffectSound::Ok);
  GuideViewUI::Open();
}

void MainTopBar::OnClickMailBox() {
  if (isBlockedButtonClick) return;
  AppSound::PlayUISound(UIEffectSound::Ok);
  ShopPopUp::ReopenOnBack();
  AppScene::ForceLoad(SceneType::MailBoxScene);
}

void MainTopBar::OnStarShop() {
  if (!isBlockedButtonClick) OpenShop(GoodsCategory::Charge);
}

void MainTopBar::OnMileageShop() {
  if (!isBlockedButtonClick) OpenShop(GoodsCategory::Mileage);
}

void MainTopBar::OnClickClubBuff() {
  if (isBlockedButtonClick) return;
  if (ClubBuffBoxUI::Open()) Net::GProtocol::OnSend_R_CLUB_BUFF_INFO();
}
