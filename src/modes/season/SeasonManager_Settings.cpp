#include "engine/services/Preferences.h"
#include "match/core/DataManager.h"
#include "modes/season/SeasonManager.h"
#include "team/roster/RosterManager.h"

using Preferences::GetInt;
using Preferences::SetInt;

namespace {

// The misspelt key is on the users' devices.
constexpr char kPlayType[] = "SeasonPlayType", kPlayQuick[] = "SeasinPlayQuick", kPlayCount[] = "SeasonPlayCount",
               kPlayRoster[] = "SeasonPlayRoster", kPlayStyle[] = "SeasonPlayStyle", kPassInning[] = "SeasonPassInning",
               kQuickCount[] = "SeasonQuickCount", kSimulCount[] = "SeasonSimulCount";
constexpr int kDefaultAutoGames = 1;

}  // namespace

void SeasonManager::RegLoad() {
  playType = Match::PlayType{GetInt(kPlayType, ToInt(Match::PlayType::View))};
  playQuick = GetInt(kPlayQuick) > 0;
  playCount = GetInt(kPlayCount);
  playRoster = RosterManager::Inst().GetRosterRegister(kPlayRoster);
  playStyle = Match::PlayPart{GetInt(kPlayStyle)};
  passInning = std::clamp(GetInt(kPassInning), 0, Match::kRegulationInnings);
  quickCount = GetInt(kQuickCount, kDefaultAutoGames);
  simulCount = GetInt(kSimulCount, kDefaultAutoGames);
  HandOverSettings();
}

void SeasonManager::HandOverSettings() const {
  matchDataMgr->playType = playType;
  matchDataMgr->playQuick = playQuick;
  matchDataMgr->playCount = playCount;
  matchDataMgr->playRoster = playRoster;
  matchDataMgr->SetPlayStyle(playStyle);
  matchDataMgr->SetPassInning(passInning);
}

void SeasonManager::CountPlay() {
  SetInt(kPlayCount, ++playCount);
  matchDataMgr->playCount = playCount;
}

void SeasonManager::ApplyPlayType(Match::PlayType selType, Match::PlayPart selStyle, bool selQuick) {
  SetInt(kPlayType, ToInt(playType = selType));
  SetInt(kPlayStyle, ToInt(playStyle = selStyle));
  SetInt(kPlayQuick, playQuick = selQuick);
}

void SeasonManager::ApplyPlayType(Match::PlayType selType, Match::PlayPart selStyle, bool selQuick, bool isQuickAD) {
  ApplyPlayType(selType, selStyle, selQuick);
  isPlayQuickAD = isQuickAD;
}

void SeasonManager::ApplyPlayRoster(int selRoster) { SetInt(kPlayRoster, playRoster = selRoster); }

void SeasonManager::ApplyPassInning(int selPassInning) { SetInt(kPassInning, passInning = selPassInning); }

void SeasonManager::ApplyQuickCount(int selQuickCount) {
  if (selQuickCount > 0) SetInt(kQuickCount, quickCount = selQuickCount);
}

void SeasonManager::ApplySimulCount(int selSimulCount) {
  if (selSimulCount > 0) SetInt(kSimulCount, simulCount = selSimulCount);
}

bool SeasonManager::isQuickPlay() const { return matchDataMgr->isQuickPlay(); }

int SeasonManager::autoPlayCount() const {
  if (playType != Match::PlayType::Relay) return 0;
  return playQuick ? quickCount : simulCount;
}
