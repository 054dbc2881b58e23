#include "modes/turnversus/result/TurnVersusResultUI.h"

#include "app/sound/AppSound.h"
#include "app/text/TextUtility.h"
#include "cards/rosters/TeamInfo.h"
#include "match/core/DataManager.h"
#include "match/presentation/score/MatchScoreBoardUI.h"
#include "modes/WeekBarUI.h"
#include "modes/results/MatchResultBoardUI.h"
#include "modes/results/MatchResultPitcherUI.h"
#include "modes/results/MatchTopTitleUI.h"
#include "modes/turnversus/TurnVersusManager.h"
#include "modes/turnversus/grades/TurnVersusGradeInfoBoxUI.h"
#include "modes/turnversus/result/TurnVersusHistoryBoxUI.h"
#include "modes/versus/result/MatchResultVsGradeUI.h"

TEMPLATE("TurnVersus/TurnVersusResultUI", TurnVersusResultUI)

static TurnVersus::MatchInfoEx FinishedMatch() {
  return TurnVersus::MatchInfoEx::Of(*TurnVersusManager::matchDataMgr(), true);
}

void TurnVersusResultUI::Describe(Fields& f) {
  MatchResultGroupUI::Describe(f);
  FIELD(uiTitle);
  METHOD(OnClickGradeInfo);
  METHOD(OnClickGameRecord);
  METHOD(OnClickNext);
}

void TurnVersusResultUI::Apply() {
  constexpr StringId kTurnVersus{915023}, kFinal{915041};
  using Manage::Utility::GetString;
  const TurnVersusManager& turnVs = TurnVersusManager::Inst();
  TurnVersus::MatchInfoEx match = FinishedMatch();
  const Match::TeamInfo &away = *match.awayTeamInfo, &home = *match.homeTeamInfo;
  uiTitle->ApplyMainTitle(GetString(kTurnVersus), {});
  uiTitle->ApplySubTitle(WeekBarUI::Title(turnVs.weeklyNo()), GetString(kFinal));
  groupResultBoard.uiObject->Apply(away, home, *match.matchResult.gameScore);
  groupScoreBoard.uiObject->Apply(away, home, *match.matchResult.gameScore);
  groupPitcherRec.uiObject->Apply(match.matchResult, home.isUserTeam());
  groupVersusGrade.uiObject->Apply(turnVs);
}

void TurnVersusResultUI::OnClickGradeInfo() {
  AppSound::PlayUISound(UIEffectSound::Ok);
  TurnVersusGradeInfoBoxUI::Open();
}

void TurnVersusResultUI::OnClickGameRecord() {
  AppSound::PlayUISound(UIEffectSound::Ok);
  TurnVersusHistoryBoxUI::Open(FinishedMatch());
}

void TurnVersusResultUI::OnClickNext() {
  AppSound::PlayUISound(UIEffectSound::Ok);
  onClickNext();
}
