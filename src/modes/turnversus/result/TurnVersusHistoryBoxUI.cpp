#include "modes/turnversus/result/TurnVersusHistoryBoxUI.h"

#include "app/sound/AppSound.h"
#include "cards/rosters/TeamInfo.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/Toggle.h"
#include "match/presentation/playbyplay/MatchSituationRecordUI.h"
#include "match/presentation/score/MatchScoreBoardUI.h"
#include "match/presentation/score/MiddleScoreboards.h"
#include "modes/results/MatchPlayerRecordListUI.h"
#include "modes/teams/MatchTeamOverallUI.h"
#include "modes/turnversus/TurnVersusRecords.h"
#include "ui/screens/MainUI.h"
#include "ui/screens/UIUtil.h"

COMPONENT(TurnVersusMatchInfoUI)
TEMPLATE("TurnVersus/TurnVersusHistoryBoxUI", TurnVersusHistoryBoxUI)

void TurnVersusMatchInfoUI::Describe(Fields& f) {
  FIELDS(OverallUI, PlayScoreboard, EndScoreboard, match_ScoreBoardUI);
}

void TurnVersusMatchInfoUI::Apply(const TurnVersus::MatchInfoEx& match) {
  const Match::TeamInfo &away = *match.awayTeamInfo, &home = *match.homeTeamInfo;
  OverallUI->Apply(away, home);
  match_ScoreBoardUI->Apply(away, home, *match.matchResult.gameScore);
  UIUtil::SetActive(PlayScoreboard, !match.isMatchEnd);
  UIUtil::SetActive(EndScoreboard, match.isMatchEnd);
  match.isMatchEnd ? EndScoreboard->Apply(away, home, match.matchResult)
                   : PlayScoreboard->Apply(away, home, match.matchResult);
}

void TurnVersusHistoryBoxUI::Open(const TurnVersus::MatchInfoEx& match) {
  MainUI::ActiveUI<TurnVersusHistoryBoxUI>(UI::TurnVersusHistoryBoxUI, "TurnVersus/TurnVersusHistoryBoxUI")
      ->Apply(match);
}

void TurnVersusHistoryBoxUI::Describe(Fields& f) {
  PopupUI::Describe(f);
  FIELDS(toggle_Info, uiMatchinfo, uiSituationRec, uiPitcherRec, uiBatterRec);
  METHOD(OnToggle);
}

void TurnVersusHistoryBoxUI::Init() {
  uiPitcherRec->Init();
  uiBatterRec->Init();
}

void TurnVersusHistoryBoxUI::Apply(const TurnVersus::MatchInfoEx& match) {
  const Match::GameResult& result = match.matchResult;
  const TeamRecord *own = result.awayTeamRecord.get(), *other = result.homeTeamRecord.get();
  if (!match.awayTeamInfo->isUserTeam()) std::swap(own, other);
  toggle_Info->Set(true);
  uiMatchinfo->Apply(match);
  uiSituationRec->Apply(*result.gameSituation, own, other, match.awayTeamInfo->teamName, match.homeTeamInfo->teamName,
                        false);
  uiPitcherRec->ApplyTeam(*own);
  uiBatterRec->ApplyTeam(*own);
}

void TurnVersusHistoryBoxUI::OnToggle() {
  AppSound::PlayUISound(UIEffectSound::Ok);
  if (uiSituationRec->isActive()) uiSituationRec->RefreshTextUI();
}
