/*
 * Shows the two teams from one of two sources: the match data in `VersusManager` once a match is
 * set up, or the record of a friendly room before that.
 */
#include "modes/versus/start/VersusMatchMiddle.h"

#include "league/TeamUtility.h"
#include "match/core/DataManager.h"
#include "match/core/TeamManager.h"
#include "match/presentation/widgets/ControlTimerUI.h"
#include "modes/teams/MatchStartTeamInfo.h"
#include "modes/versus/VersusManager.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("Versus/VersusMatchMiddle", VersusMatchMiddle)

void VersusMatchMiddle::Describe(Fields& f) { FIELDS(uiTimer, NormalGroup, label_StadiumInfo, uiAwayTeam, uiHomeTeam); }

void VersusMatchMiddle::Apply(const VersusInfo& vsInfo) {
  const Match::DataManager& match = *VersusManager::Inst().matchDataMgr;
  // Either team may be missing from the match data; its side is then left as it was.
  if (auto away = match.teamMgr->awayTeam()) uiAwayTeam->Apply(*away);
  if (auto home = match.teamMgr->homeTeam()) uiHomeTeam->Apply(*home);
  NormalGroup->SetActive(vsInfo.modeType() != Versus::eModeType::Friendly);
  UIUtil::SetLabel(label_StadiumInfo, Manage::Utility::GetStadiumName(match.setInfo.stadiumID));
}

void VersusMatchMiddle::Apply(const Versus::MatchInfo& room) {
  // A room exists only for friendly matches, so the group for the other modes is hidden without
  // looking at the mode.
  NormalGroup->SetActive(false);
  uiAwayTeam->Apply(room.awayTeam, Match::FieldType::Away);
  uiHomeTeam->Apply(room.homeTeam, Match::FieldType::Home);
}

void VersusMatchMiddle::HideTimer() { uiTimer->SetActive(false); }
