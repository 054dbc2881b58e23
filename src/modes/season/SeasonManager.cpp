#include "modes/season/SeasonManager.h"

#include "engine/services/Preferences.h"
#include "team/roster/RosterManager.h"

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
