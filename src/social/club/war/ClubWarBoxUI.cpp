#include "social/club/war/ClubWarBoxUI.h"

#include "app/frame/AppScene.h"
#include "app/sound/AppSound.h"
#include "app/text/TextUtility.h"
#include "engine/layout/Template.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/Toggle.h"
#include "social/club/ClubManager.h"
#include "social/club/war/ClubWarClubRankInfoUI.h"
#include "social/club/war/ClubWarContributionInfoUI.h"
#include "social/club/war/ClubWarRewardInfoUI.h"
#include "social/club/widgets/ClubBoxBaseFrameUI.h"
#include "ui/boxes/MessageBoxUI.h"
#include "ui/screens/MainUI.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("Club/War/ClubWarBoxUI", ClubWarBoxUI)

Ref<ClubWarBoxUI> ClubWarBoxUI::Open() {
  bool isRefreshed = MainUI::IsActiveUI(UI::ClubWarBoxUI);
  auto box = MainUI::ActiveUI<ClubWarBoxUI>(UI::ClubWarBoxUI, "Club/War/ClubWarBoxUI");
  if (box) box->Apply(isRefreshed ? box->currTab : Type::ClubRank);
  return box;
}

void ClubWarBoxUI::Close() { MainUI::InactiveUI(UI::ClubWarBoxUI); }

void ClubWarBoxUI::Describe(Fields& f) {
  FIELDS(uiFrame, uiClubRankInfo, uiContributionInfo, uiRewardInfoUI, go_MainGroup, go_ResultGroup, toggle,
         label_RemainTime, label_NextStep);
  METHOD(OnClose);
  METHOD(OnClubRanking);
  METHOD(OnContributionRanking);
  METHOD(OnRewardInfo);
  METHOD(OnNextStep);
}

void ClubWarBoxUI::Init() {
  uiClubRankInfo->Init();
  uiContributionInfo->Init();
  uiRewardInfoUI->Init();
}

bool ClubWarBoxUI::Shuts() {
  AppSound::PlayUISound(UIEffectSound::Cancel);
  Close();
  return true;
}

void ClubWarBoxUI::Apply(Type tab) {
  constexpr StringId kClubWar{970506}, kResult{970507};
  isOpenedClubWar = ClubManager::Inst().clubWarInfo.isOpenedClubWar();
  uiFrame->SetTitle(isOpenedClubWar ? kClubWar : kResult);
  UIUtil::SetActive(go_MainGroup, isOpenedClubWar);
  UIUtil::SetActive(go_ResultGroup, !isOpenedClubWar);
  OnChangeTab(tab);
}

void ClubWarBoxUI::OnUpdate() {
  constexpr StringId kIsOver{970568};
  if (!isOpenedClubWar) return;
  Club::ClubWarBaseInfo& war = ClubManager::Inst().clubWarInfo.warBaseInfo;
  if (war.IsOpenedClubWar())
    return void(UIUtil::SetLabel(
        label_RemainTime,
        Manage::Utility::GetRemainTimeText(war.closeTime.remainTime(), {{936411}, {936418}, {936419}, {970538}})));
  isOpenedClubWar = false;
  war.SetRewardState(0);
  MessageBoxUI::Open({.msg = kIsOver});
  AppScene::ForceLoad(SceneType::MainMenuScene);
}

void ClubWarBoxUI::OnChangeTab(Type tab) {
  constexpr StringId kSeeMembers{970542}, kSeeClubs{970546};
  currTab = tab;
  UIUtil::SetActive(uiClubRankInfo, tab == Type::ClubRank);
  UIUtil::SetActive(uiContributionInfo, tab == Type::ContributionRank);
  UIUtil::SetActive(uiRewardInfoUI, tab == Type::RewardInfo);
  for (int index = ToInt(Type::ClubRank); const Ref<Toggle>& each : toggle) each->SetQuietly(Type(index++) == tab);
  if (tab == Type::ClubRank) uiClubRankInfo->Apply(1);
  if (tab == Type::ContributionRank) uiContributionInfo->Apply();
  if (tab == Type::RewardInfo) uiRewardInfoUI->Apply();
  UIUtil::SetLabel(label_NextStep, tab == Type::ClubRank ? kSeeMembers : kSeeClubs);
}

void ClubWarBoxUI::OnTab(Type tab) {
  AppSound::PlayUISound(UIEffectSound::MenuSelect);
  if (tab != currTab) OnChangeTab(tab);
}

void ClubWarBoxUI::OnNextStep() { OnTab(currTab == Type::ClubRank ? Type::ContributionRank : Type::ClubRank); }
