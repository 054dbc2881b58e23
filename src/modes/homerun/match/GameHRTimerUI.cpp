#include "modes/homerun/match/GameHRTimerUI.h"

#include "match/core/DataManager.h"
#include "match/core/GameManager.h"
#include "match/core/Instance.h"
#include "match/modules/homerun/HRDerby.h"
#include "match/modules/homerun/HomerunDefineTBL.h"
#include "modes/season/tables/SeasonHomerunTables.h"
#include "ui/look/CustomColor.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("GamePlay/Homerun/TimerUI", GameHRTimerUI)

namespace {

const Match::HRDerbyInfo& contest() { return Match::Instance::dataMgr->hrDerby->info; }

float Rule(SeasonHomerunDefine ofDerby, eHomerunDefine ofMode) {
  return Match::Instance::gameMgr->isHomerunMode() ? HomerunDefineTBL::GetData(ofMode)
                                                   : SeasonHomerunDefineTBL::GetData(ofDerby);
}

}  // namespace

void GameHRTimerUI::Describe(Fields& f) {
  FIELDS(label_Timer, label_AddTime);
  f("OnAddTimeShown", this, [this] { UIUtil::SetActive(label_AddTime, false); });
}

void GameHRTimerUI::Init() { UIUtil::SetActive(label_AddTime, false); }

bool GameHRTimerUI::IsShownIn(StateType state) const {
  using enum StateType;
  if (state == MatchInfo) return gameMgr().isHomerunMode();
  return IsBetween(state, PitchAndSteal, ThrowEnd) || state == TurnEnd;
}

void GameHRTimerUI::OnEnter(StateType state) {
  PlayScreen::OnEnter(state);
  const Match::GameInfo& info = gameMgr().gameInfo;
  if (state == StateType::Hit && info.hitResult == Match::HitResult::Homerun && !contest().isDrawRound)
    isHomerun = info.impactDistance >
                Rule(SeasonHomerunDefine::BonusTime_Distance, eHomerunDefine::eHomerunDefine_BonusTimeDistance);
  if (state == StateType::TurnEnd && std::exchange(isHomerun, false)) OnAddTime();
}

void GameHRTimerUI::Apply() {
  constexpr int kMinute = 60, kLastSeconds = 10;
  if (contest().playTime <= 0) return;
  int seconds = TruncToInt(contest().playTime);
  UIUtil::SetLabel(label_Timer, Format("{0:D2}:{1:D2}", seconds / kMinute, seconds % kMinute),
                   seconds <= kLastSeconds ? CustomColor::Color_15 : CustomColor::Color_07);
}

void GameHRTimerUI::OnAddTime() {
  int seconds = TruncToInt(Rule(SeasonHomerunDefine::BonusTime, eHomerunDefine::eHomerunDefine_BonusTime));
  if (seconds <= 0) return;
  UIUtil::SetLabel(label_AddTime, Format("+{0}", seconds));
  UIUtil::SetActive(label_AddTime, true);
}
