/*
 * Fills the match start screen. The play type and rank come from the challenge selected in
 * ChallengeManager, the stadium and both teams from the match data, so both must be set up before
 * Apply is called. Apply fills everything once when the page is entered; after that RefreshTime
 * updates just the timer.
 */
#include "modes/challenge/start/ChallengeMatchStartUI.h"

#include "league/TeamUtility.h"
#include "match/core/DataManager.h"
#include "match/core/TeamManager.h"
#include "match/presentation/widgets/ControlTimerUI.h"
#include "modes/challenge/ChallengeManager.h"
#include "modes/challenge/ChallengeTexts.h"
#include "modes/teams/MatchStartTeamInfo.h"
#include "ui/look/CustomColor.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("Challenge/ChallengeMatchStartUI", ChallengeMatchStartUI)

void ChallengeMatchStartUI::Describe(Fields& f) {
  FIELDS(label_PlayType, label_RankType, label_Stadium, uiAwayTeam, uiHomeTeam, label_AwayName, label_HomeName,
         uiTimer);
}

void ChallengeMatchStartUI::Apply(float seconds) {
  const ChallengeManager& challengeMgr = ChallengeManager::Inst();
  const Match::DataManager& match = ChallengeManager::matchDataMgr();
  UIUtil::SetLabel(label_PlayType, WayOfPlaying(challengeMgr.playType));
  UIUtil::SetLabel(label_RankType, challengeMgr.selListInfo->GetRankString());
  UIUtil::SetLabel(label_Stadium, Manage::Utility::GetStadiumName(match.setInfo.stadiumID));
  uiAwayTeam->Apply(*match.teamMgr->awayTeam());
  uiHomeTeam->Apply(*match.teamMgr->homeTeam());
  // These labels lie inside the team widgets, so they are coloured after both teams are applied; a
  // colour set while a widget is being filled cannot then replace these.
  UIUtil::SetLabelMainColor(label_AwayName, CustomColor::Color_12);
  UIUtil::SetLabelMainColor(label_HomeName, CustomColor::Color_07);
  uiTimer->Apply(seconds);
}

void ChallengeMatchStartUI::RefreshTime(float seconds) { uiTimer->RefreshTime(seconds); }
