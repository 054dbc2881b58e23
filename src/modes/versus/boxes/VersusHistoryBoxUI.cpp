/*
 * Shows one ranking of a mode at a time, in three panels for the user's standing, the list and the
 * rewards. A tap on another tab only sends a request through `onChangeRankTab`; the panels are
 * filled by `Apply`, which `OpenRank` calls with the list. So `currentTab` is the ranking on show,
 * not the one last tapped.
 */
#include "modes/versus/boxes/VersusHistoryBoxUI.h"

#include "app/sound/AppSound.h"
#include "app/text/TextUtility.h"
#include "engine/layout/Template.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/Toggle.h"
#include "modes/versus/VersusManager.h"
#include "modes/versus/VersusUtility.h"
#include "modes/versus/boxes/VersusHistoryRankInfoUI.h"
#include "modes/versus/boxes/VersusHistoryRankListUI.h"
#include "modes/versus/boxes/VersusHistoryRewardListUI.h"
#include "ui/screens/MainUI.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("Versus/VersusHistoryBoxUI", VersusHistoryBoxUI)

using namespace Versus;

Ref<VersusHistoryBoxUI> VersusHistoryBoxUI::OpenRank(const UserRankList& list, eRankKind kind) {
  auto box = MainUI::ActiveUI<VersusHistoryBoxUI>(UI::VersusHistoryBox, "Versus/VersusHistoryBoxUI");
  // A kind without a toggle falls back to the user ranking, as `Apply` uses the kind as an index
  // into `toggle_Rank`.
  box->Apply(list, HasIndex(box->toggle_Rank, kind) ? kind : eRankKind::UserRank);
  return box;
}

void VersusHistoryBoxUI::Describe(Fields& f) {
  VersusModeBoxUI::Describe(f);
  FIELDS(toggle_Rank, label_Week, uiHistoryRankInfo, uiHistoryRankList, uiHistoryRewardList);
  METHOD(OnClickTab);
  METHOD(OnClickListTab);
}

void VersusHistoryBoxUI::Init() {
  // The lambda looks up `onLineupView` at the tap, so a caller can still set it once `OpenRank`
  // has returned the box.
  uiHistoryRankList->onLineupView = {this, [this](int userKey, uint8_t division) { onLineupView(userKey, division); }};
}

void VersusHistoryBoxUI::Apply(const UserRankList& list, eRankKind kind) {
  constexpr StringId kWeek{913097};
  const VersusInfo* info = ApplyMode(list.modeType);
  // Without info the tab and the three panels stay as they were.
  if (!info) return;
  currentTab = ToInt(kind);
  toggle_Rank[currentTab]->SetQuietly(true);
  UIUtil::SetLabel(label_Week, Manage::Utility::GetStringFormat(kWeek, VersusManager::Inst().seasonNo()));
  uiHistoryRankInfo->Apply(kind, *info);
  uiHistoryRankList->Apply(kind, list);
  uiHistoryRewardList->Apply(kind, modeType);
}

void VersusHistoryBoxUI::OnClickTab() {
  AppSound::PlayUISound(UIEffectSound::MenuSelect);
  int tab = std::ranges::find_if(toggle_Rank, [](const auto& toggle) { return toggle->value(); }) - toggle_Rank.begin();
  if (tab == currentTab) return;
  // Keeps the old tab selected until the list of the new one arrives.
  toggle_Rank[currentTab]->SetQuietly(true);
  // The tab number is cast straight to `eRankType`, so that enum has to number these rankings as
  // `eRankKind` does.
  onChangeRankTab(Versus::Utility::GetDefaultPlayType(modeType), eRankType(tab), tab);
}

void VersusHistoryBoxUI::OnClickListTab() { AppSound::PlayUISound(UIEffectSound::MenuSelect); }
