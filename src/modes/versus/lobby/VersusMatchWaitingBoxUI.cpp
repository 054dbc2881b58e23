#include "modes/versus/lobby/VersusMatchWaitingBoxUI.h"

#include "app/sound/AppSound.h"
#include "app/text/TextUtility.h"
#include "league/tables/VersusUserGroupPointTBL.h"
#include "modes/versus/VersusManager.h"
#include "modes/versus/VersusUtility.h"
#include "modes/versus/lobby/VersusTexts.h"
#include "modes/versus/widgets/ClassBarUI.h"
#include "modes/versus/widgets/PointGaugeValue.h"
#include "net/Packet.h"
#include "team/lineupview/RosterSelectBoxUI.h"
#include "ui/screens/MainUI.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("Versus/VersusMatchWaitingBoxUI", VersusMatchWaitingBoxUI)

using namespace Manage::Utility;
using Versus::eBalanceType;

static std::string GetPlayTypeText(const VersusSetInfo& set) {
  constexpr StringId kAboutSimulation{912014}, kPlayedLive{912121};
  constexpr int kOneInning = 912240, kThreeInnings = 912241, kNineInnings = 912015, kFullCount = 912016;
  using enum Versus::eInningType;
  if (set.playType == Match::PlayType::Relay) return GetString(kAboutSimulation);
  int length = set.inningType == Inning1 ? kOneInning : set.inningType == Inning3 ? kThreeInnings : kNineInnings;
  return GetStringFormat(kPlayedLive, GetString(set.ruleType == Match::GameRule::FullCount ? kFullCount : length));
}

Ref<VersusMatchWaitingBoxUI> VersusMatchWaitingBoxUI::Open(Callback<> dgSendPacket) {
  auto box = MainUI::ActiveUI<VersusMatchWaitingBoxUI>(UI::VersusMatchWaitingBox, "Versus/VersusMatchWaitingBoxUI");
  if (const VersusInfo* info = VersusManager::Inst().vsCurrent()) box->Apply(*info);
  box->delayTimer = Versus::Utility::matchingSceneCount();
  box->onSendPacket = std::move(dgSendPacket);
  return box;
}

void VersusMatchWaitingBoxUI::Close() {
  if (MainUI::IsActiveUI(UI::VersusMatchWaitingBox))
    MainUI::GetUI<VersusMatchWaitingBoxUI>(UI::VersusMatchWaitingBox)->OnClose();
}

void VersusMatchWaitingBoxUI::Describe(Fields& f) {
  FIELDS(label_ModeType, label_Record, label_SelectRoster, label_SelectPlayType, uiClassInfo);
  METHOD(OnClick_MatchCancel);
}

bool VersusMatchWaitingBoxUI::Shuts() {
  AppSound::PlayUISound(UIEffectSound::Cancel);
  OnClick_MatchCancel();
  return true;
}

void VersusMatchWaitingBoxUI::Apply(const VersusInfo& info) {
  UIUtil::SetLabel(label_ModeType, Versus::GetModeTitle(info.modeType()));
  UIUtil::SetLabel(label_Record, Versus::GetRecordText(info.rateInfo));
  uiClassInfo.Apply(info);
  UIUtil::SetLabel(label_SelectRoster, RosterSelectListItem::GetRosterName(info.playRoster()));
  UIUtil::SetLabel(label_SelectPlayType, GetPlayTypeText(info.setInfo));
}

void VersusMatchWaitingBoxUI::VersusClassInfoUI::Apply(const VersusInfo& info) const {
  constexpr StringId kNextClass{912117}, kClassBelow{912118};
  const VersusUserGroupPointData* grade = info.nowGrade();
  if (!grade) return;
  eBalanceType stake = info.GetBalance(true);
  UIUtil::SetActive(go_PromotionGroup, stake != eBalanceType::Rank);
  UIUtil::SetLabel(label_PromotionTitle, Versus::GetStakeTitle(stake));

  PointGaugeValue gauge(0.2f, 0.8f);
  gauge.SetPoint(*grade);
  ClassBarUI::Marks marks{gauge.GetValue(info.nowRankPoint())};
  if (!gauge.point_a_none) marks.demotion = gauge.value_a;
  if (!gauge.point_b_none) marks.promotion = gauge.value_b;
  go_RankingPointGroup->SetActive(stake == eBalanceType::Rank);
  go_RankingPointGroup->Apply(info, marks);

  bool isHeadingUp = stake != eBalanceType::Demotion && !gauge.point_b_none;
  uiLeftGradeIcon.Apply(grade, 0);
  uiRightGradeIcon.Apply(isHeadingUp ? grade->above() : grade->below(), 0);
  UIUtil::SetLabel(label_RightClassTitle, isHeadingUp ? kNextClass : kClassBelow);
}

void VersusMatchWaitingBoxUI::OnUpdate() {
  if (!delayTimer || (*delayTimer -= Time::delta) > 0) return;
  delayTimer.reset();
  onSendPacket();
}

void VersusMatchWaitingBoxUI::OnDisable() {
  // If the user cancelled too late, the client still waits for the match to start. That wait ends with the box.
  Packet::Unlock(PROTOCOL_TYPE::E_VERSUS_MATCHING);
}

void VersusMatchWaitingBoxUI::OnClose() {
  AppSound::PlayUISound(UIEffectSound::Cancel);
  SetActive(false);
}

void VersusMatchWaitingBoxUI::OnClick_MatchCancel() { delayTimer ? OnClose() : onCancelEvent(); }
