#include "modes/versus/lobby/VersusModeDetailInfoUI.h"

#include "app/assets/AppResc.h"
#include "app/sound/AppSound.h"
#include "app/text/TextUtility.h"
#include "economy/items/ItemToolTip.h"
#include "league/tables/VersusUserGroupPointTBL.h"
#include "modes/versus/VersusInfo.h"
#include "modes/versus/lobby/VersusRuleUI.h"
#include "modes/versus/lobby/VersusTexts.h"
#include "modes/versus/tables/VersusRecordMissionNameTBL.h"
#include "modes/versus/widgets/PointGaugeValue.h"
#include "social/club/ClubManager.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("Versus/VersusModeDetailInfoUI", VersusModeDetailInfoUI)

using namespace Manage::Utility;

void VersusModeDetailInfoUI::Describe(Fields& f) {
  FIELDS(uiMathCount, uiCurrRankGrade, uiPrevRankGrade, uiNextRankGrade, label_NowRank, label_NowRankPoint,
         uiPointGauge, uiRecordingMission, uiRule, go_ClubWarIcon, testing, value);
  METHOD(OnClickHistory);
  METHOD(OnClickRecodeMission);
}

void VersusModeDetailInfoUI::Apply(VersusInfo& info) {
  constexpr StringId kRank{913050};
  curInfo = &info;
  uiMathCount.Apply(info.rateInfo);
  SetRankGrade(info);
  UIUtil::SetLabel(label_NowRank, info.nowRank() < 1 ? "-" : GetStringFormat(kRank, GetMoneyText(info.nowRank())));
  UIUtil::SetLabel(label_NowRankPoint, Versus::GetPointText(info.nowRankPoint()));
  uiPointGauge.SetGaugeEx(info);
  uiRecordingMission.Apply(info);
  uiRule->Apply(info);
  SetClubWarState();
}

void VersusModeDetailInfoUI::SetClubWarState() {
  const Club::ClubWar& war = ClubManager::Inst().clubWarInfo;
  bool isAction = curInfo && curInfo->modeType() == Versus::eModeType::Action;
  UIUtil::SetActive(go_ClubWarIcon, isAction && war.isEnteredClubWar() && war.isOpenedClubWar());
}

void VersusModeDetailInfoUI::SetRankGrade(const VersusInfo& info) {
  const VersusUserGroupPointData* grade = info.nowGrade();
  uiCurrRankGrade.Apply(grade, info.nowRank());
  uiPrevRankGrade.Apply(grade ? grade->below() : nullptr, 0);
  uiNextRankGrade.Apply(grade ? grade->above() : nullptr, 0);
}

void VersusModeDetailInfoUI::MatchCountRecordsUI::Apply(const VersusRateInfo& rate) const {
  UIUtil::SetLabel(label_Win, std::to_string(rate.nWinCount));
  UIUtil::SetLabel(label_Draw, std::to_string(rate.nDrawCount));
  UIUtil::SetLabel(label_Lose, std::to_string(rate.nLoseCount));
  UIUtil::SetLabel(label_Total, std::to_string(rate.nMatchTotalCount()));
}

void VersusModeDetailInfoUI::PointGaugeUI::SetGaugeEx(const VersusInfo& info) const {
  // Where the gauge's open ring begins and ends, in parts of a full circle, clockwise from the bottom.
  constexpr float kRingStart = 0.11f, kRingEnd = 0.89f;
  const VersusUserGroupPointData* grade = info.nowGrade();
  if (!grade) return;
  PointGaugeValue gaugeValue(0.18f, 0.82f);
  gaugeValue.SetPoint(*grade);
  auto turnOf = [&](int point) { return std::lerp(kRingStart, kRingEnd, gaugeValue.GetValue(point)); };
  auto place = [&](const Mark& mark, int point, bool isShown) {
    mark.goRootArrow->SetLocalAngles({0, 0, 180 - 360 * turnOf(point)});
    UIUtil::SetLabel(mark.label_Point, Versus::GetPointText(point));
    for (const auto& part : {mark.goRootArrow, mark.goCaption}) part->SetActive(isShown);
  };

  sprite_Gauge->fillAmount = turnOf(info.nowRankPoint());
  place(degrade, grade->DegradePoint, !gaugeValue.point_a_none);
  place(upgrade, grade->UpgradePoint, !gaugeValue.point_b_none);
}

void VersusModeDetailInfoUI::RecordingMissionUI::Apply(const VersusInfo& info) const {
  constexpr StringId kNotSet{913093}, kScore{913094};
  constexpr const char *kBlue = "96C4FF", *kWhite = "FFFFFF";
  const auto& [type, score, target, reward, isAllClear] = info.vsCurrRecordMission;
  bool isSet = type != 0 && !info.isChangeMission;
  UIUtil::SetLabel(label_Quest, isSet ? VersusRecordMissionNameTBL::GetDataDesc(type) : kNotSet);
  UIUtil::SetLabel(label_Score, isSet ? GetStringFormat(kScore, kBlue, score, kWhite, target)
                                      : GetStringFormat(kScore, kWhite, "-", kWhite, "-"));
  UIUtil::SetActive(sprite_Clear, isAllClear == 1);
  progressBar_Score->Set(target > 0 ? static_cast<float>(score) / target : 0);

  itemUI->SetActive(reward != 0 && !info.isChangeMission);
  if (!itemUI->isActive()) return;
  Unit::ItemUnitUI::Apply(itemUI->object(), {reward, 0}, {.isOnlyValue = true, .isActiveBG = true},
                          AppResc::uiItemIcon64.path, &ItemToolTip::Inst());
}

void VersusModeDetailInfoUI::OnUpdate() {
  if (!testing || !curInfo || curInfo->nowRankPoint() == value) return;
  curInfo->rateInfo.SetCurrSeasonCurrPoint(value);
  Apply(*curInfo);
}

void VersusModeDetailInfoUI::OnClickHistory() {
  AppSound::PlayUISound(UIEffectSound::Ok);
  onHistory();
}

void VersusModeDetailInfoUI::OnClickRecodeMission() {
  AppSound::PlayUISound(UIEffectSound::Ok);
  onClickRecodeMission();
}
