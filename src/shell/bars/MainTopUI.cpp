#include "shell/bars/MainTopUI.h"

#include "app/frame/AppScene.h"
#include "app/sound/AppSound.h"
#include "economy/items/ItemManager.h"
#include "economy/shop/ShopPopUp.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/Panel.h"
#include "menu/guide/GuideUtility.h"
#include "menu/guide/GuideViewUI.h"
#include "shell/AppMaster.h"
#include "social/club/ClubManager.h"
#include "social/club/ClubMessages.h"
#include "social/club/buffs/ClubBuffBoxUI.h"
#include "team/scene/TeamManageSubSceneType.h"
#include "ui/controls/UIButtonEx.h"
#include "ui/controls/UITweenNumber.h"
#include "ui/notice/NoticeMarkUI.h"
#include "ui/screens/MainUI.h"
#include "ui/screens/UIUtil.h"
#include "user/UserBase.h"

TEMPLATE("Common/MainTopUI", MainTopUI)

namespace {

// The sub-scenes of the team management that spend an item in place of training points.
constexpr int kPlayerPotential = ToInt(TeamManageSubSceneType::PlayerPotential),
              kStat = ToInt(TeamManageSubSceneType::Stat);

void ShowItemCount(UITweenNumber& counter, ITEM_EFFECT_CATEGORY category) {
  counter.Set(ItemManager::Inst().GetItemCountByEffCategory(category), true);
}

/// True when the place has a guide.
bool OpenUnreadGuide(int mainScene, int subScene) {
  if (!Guide::App::Utility::IsActiveGuideByScene(mainScene, subScene)) return false;
  if (!UserBase::Inst().CheckGuideScene(mainScene, subScene)) GuideViewUI::Open();
  return true;
}

void OpenShop(GoodsCategory category) {
  AppSound::PlayUISound(UIEffectSound::Ok);
  MainUI::IsActiveUI(UI::ShopPopup) ? ShopPopUp::OpenCategory(category, 0) : ShopPopUp::Open(category, 0);
}

}  // namespace

void MainTopUI::Describe(Fields& f) {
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

void MainTopUI::OnCreate() {
  panel = object().GetOrAdd<Panel>();
  defalutDepth = panel->depth();
}

void MainTopUI::Active(bool bActive, const Text& mainTitle, const Text& subTitle, Callback<> onBackBtn, int depth) {
  if (!main) return;
  RefreshTitle(mainTitle, subTitle);
  main->SetActive(bActive);
  main->onBackBtn = std::move(onBackBtn);
  main->panel->SetDepth(depth == -1 ? main->defalutDepth : depth);
  if (bActive) {
    main->RefreshMoneyUI();
    main->go_MailBox->SetActive(AppScene::sceneType() != SceneType::MailBoxScene);
    main->Btn_ClubBuff->SetActive(ClubManager::Inst().isJoin());
    SetTopRightGroup(true);
    // The bar outlives a login, but the manager's list of badges does not.
    for (const auto& badge : main->object().GetAllInChildren<NoticeMarkUI>()) badge->Refresh();
  }
  SetGuideButton(OpenUnreadGuide(ToInt(AppScene::sceneType()), AppScene::Inst().subSceneType));
  main->ShowItemGroups();
  SetBtnLock(false);
}

MainTopUI::State MainTopUI::GetState() {
  return main ? State{main->isActive(), main->mainTitle_, main->subTitle_, main->onBackBtn} : State();
}

void MainTopUI::ShowItemGroups() {
  int place = AppScene::sceneType() == SceneType::TeamManageScene ? AppScene::Inst().subSceneType : 0;
  go_RecruitTicket->SetActive(false);
  go_PotentialItem->SetActive(place == kPlayerPotential);
  go_StatTransferItem->SetActive(place == kStat);
  go_TPGroup->SetActive(place != kPlayerPotential && place != kStat);
  if (place == kPlayerPotential) RefreshPotentialItem();
  if (place == kStat) RefreshStatTransferItem();
}

void MainTopUI::RefreshTitle(const Text& mainTitle, const Text& subTitle) {
  if (!main) return;
  main->mainTitle_ = mainTitle.str();
  main->subTitle_ = subTitle.str();
  // The main title is a small line above the sub-title; a title that stands alone takes the large line.
  bool both = !mainTitle.empty() && !subTitle.empty();
  UIUtil::SetActive(UIUtil::SetLabel(main->label_MainTitle, mainTitle), both);
  UIUtil::SetLabel(main->label_SubTitle, subTitle.empty() ? mainTitle : subTitle);
}

void MainTopUI::RefreshMoneyUI() {
  const UserBase& user = UserBase::Inst();
  label_Gold->Set(user.GetMoney(E_GAME_MONEY::eGM_POINT), true);
  label_Cash->Set(user.GetMoney(E_GAME_MONEY::eGM_CASH), true);
  label_Mileage->Set(user.GetMoney(E_GAME_MONEY::eGM_MILEAGE), true);
  label_TP->Set(user.trainingPoint.Get(), true);
}

void MainTopUI::RefreshMyMoney() {
  if (main) main->RefreshMoneyUI();
  onMoneyRefreshed();
}

void MainTopUI::RefreshRecruitTicket() {
  if (main) ShowItemCount(*main->label_RecruitTicket, ITEM_EFFECT_CATEGORY::RecruitTicket);
}

void MainTopUI::RefreshPotentialItem() {
  if (main) ShowItemCount(*main->label_PotentialItem, ITEM_EFFECT_CATEGORY::PotentiaUpgradeItem);
}

void MainTopUI::RefreshStatTransferItem() {
  if (main) ShowItemCount(*main->label_StatItem, ITEM_EFFECT_CATEGORY::StatTransfer);
}

void MainTopUI::SetGuideButton(bool bActive) {
  if (main && main->isActive()) main->button_Guide->SetActive(bActive);
}

void MainTopUI::SetGuideButton(int mainScene, int subScene) {
  if (main && main->isActive()) SetGuideButton(OpenUnreadGuide(mainScene, subScene));
}

void MainTopUI::SetTopRightGroup(bool bActive) {
  if (main) main->go_TopRightGroup->SetActive(bActive);
}

void MainTopUI::SetBtnLock(bool isOn) {
  if (main) main->isBlockedButtonClick = isOn;
}

void MainTopUI::OnClickBack() {
  if (isBlockedButtonClick) return;
  AppSound::PlayUISound(UIEffectSound::Cancel);
  if (onBackBtn) return onBackBtn();
  AppMaster::OnBack();
}

void MainTopUI::OnGuideClick() {
  if (isBlockedButtonClick) return;
  AppSound::PlayUISound(UIEffectSound::Ok);
  GuideViewUI::Open();
}

void MainTopUI::OnClickMailBox() {
  if (isBlockedButtonClick) return;
  AppSound::PlayUISound(UIEffectSound::Ok);
  AppScene::ForceLoad(SceneType::MailBoxScene);
}

void MainTopUI::OnStarShop() {
  if (!isBlockedButtonClick) OpenShop(GoodsCategory::Charge);
}

void MainTopUI::OnMileageShop() {
  if (!isBlockedButtonClick) OpenShop(GoodsCategory::Mileage);
}

void MainTopUI::OnClickClubBuff() {
  if (isBlockedButtonClick) return;
  if (ClubBuffBoxUI::Open()) Net::GProtocol::OnSend_R_CLUB_BUFF_INFO();
}
