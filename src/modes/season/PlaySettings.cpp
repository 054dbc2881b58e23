#include "modes/season/PlaySettings.h"

#include "cards/rosters/RosterManager.h"
#include "engine/services/Preferences.h"
#include "league/MatchTypes.h"

using Preferences::GetInt;
using Preferences::SetInt;

namespace Season {
namespace {

// `SeasinPlayQuick` is misspelt in the settings that users' devices have stored.
constexpr char kPlayType[] = "SeasonPlayType", kPlayQuick[] = "SeasinPlayQuick", kPlayCount[] = "SeasonPlayCount",
               kPlayRoster[] = "SeasonPlayRoster", kPlayStyle[] = "SeasonPlayStyle", kPassInning[] = "SeasonPassInning",
               kQuickCount[] = "SeasonQuickCount", kSimulCount[] = "SeasonSimulCount";
/// How many games automatic play runs in a row unless the user has chosen a number. This is more than the sliders
/// allow, so that they start at their maximum.
constexpr int kDefaultAutoGames = 100;

}  // namespace

void PlaySettings::Load() {
  playType_ = Match::PlayType{GetInt(kPlayType, ToInt(Match::PlayType::View))};
  playQuick_ = GetInt(kPlayQuick) > 0;
  playCount_ = GetInt(kPlayCount);
  playRoster_ = RosterManager::Inst().GetRosterRegister(kPlayRoster);
  playStyle_ = Match::PlayPart{GetInt(kPlayStyle)};
  passInning_ = std::clamp(GetInt(kPassInning), 0, Match::kRegulationInnings);
  quickCount_ = GetInt(kQuickCount, kDefaultAutoGames);
  simulCount_ = GetInt(kSimulCount, kDefaultAutoGames);
}

void PlaySettings::ApplyPlayType(Match::PlayType type, Match::PlayPart style, bool isQuick) {
  SetInt(kPlayType, ToInt(playType_ = type));
  SetInt(kPlayStyle, ToInt(playStyle_ = style));
  SetInt(kPlayQuick, playQuick_ = isQuick);
}

void PlaySettings::ApplyPlayType(Match::PlayType type, Match::PlayPart style, bool isQuick, bool isQuickAD) {
  ApplyPlayType(type, style, isQuick);
  isPlayQuickAD_ = isQuickAD;
}

void PlaySettings::ApplyPlayRoster(int roster) { SetInt(kPlayRoster, playRoster_ = roster); }

void PlaySettings::ApplyPassInning(int inning) { SetInt(kPassInning, passInning_ = inning); }

void PlaySettings::ApplyQuickCount(int count) {
  if (count > 0) SetInt(kQuickCount, quickCount_ = count);
}

void PlaySettings::ApplySimulCount(int count) {
  if (count > 0) SetInt(kSimulCount, simulCount_ = count);
}

void PlaySettings::CountPlay() { SetInt(kPlayCount, ++playCount_); }

int PlaySettings::autoPlayCount() const {
  if (playType_ != Match::PlayType::Relay) return 0;
  return playQuick_ ? quickCount_ : simulCount_;
}

}  // namespace Season
