#include "modes/season/SeasonManager.h"

#include "engine/services/Preferences.h"
#include "team/roster/RosterManager.h"

void SeasonManager::Destroy() {
  status = SeasonStatus::None;
  lobbyInfo.Clear();
  myPlayerPlayPointMgr.ClearPointInfo();
}

// Partial: a loaded season is to give its own series, level, round and record, those of the series in the post-season.
void SeasonManager::UpdateLobby(const Season::SeasonLobbyInfo& told) {
  if (!lobbyInfo.isInitialzed) lobbyInfo = told;
  lobbyInfo.isEvent = told.isEvent;
  lobbyInfo.remainTime = told.remainTime;
  lobbyInfo.isInitialzed = true;
}

void SeasonManager::RegLoad() {
  using Preferences::GetInt;
  playType = static_cast<Match::PlayType>(GetInt("SeasonPlayType", ToInt(Match::PlayType::View)));
  playStyle = static_cast<Match::PlayPart>(GetInt("SeasonPlayStyle"));
  playRoster = RosterManager::Inst().GetRosterRegister("SeasonPlayRoster");
  playCount = GetInt("SeasonPlayCount");
  passInning = GetInt("SeasonPassInning");
  quickCount = GetInt("SeasonQuickCount", 100);
  simulCount = GetInt("SeasonSimulCount", 100);
}
