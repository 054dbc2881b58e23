/*
 * Translates between the ways a versus match is described: mode, play type, and the bytes for type
 * and ranking. It also reads limits from `VersusDefineTBL` and keeps the roster chosen for each
 * mode. Values that don't fit get a fallback instead of an error, such as `Max` for an unknown
 * mode or the default roster.
 */
#include "modes/versus/VersusUtility.h"

#include "cards/rosters/RosterManager.h"
#include "engine/services/Preferences.h"
#include "league/tables/VersusUserGroupPointTBL.h"
#include "modes/versus/tables/VersusDefineTBL.h"
#include "modes/versus/tables/VersusNewWeeklyResultRewardTBL.h"

using Match::PlayType;

namespace Versus::Utility {
namespace {

/// Indexed by mode.
constexpr std::array kRosterKeys{"VersusActionRoster", "VersusSimulRoster", "VersusFriendlyRoster"};

}  // namespace

int maxTicketCount() { return VersusDefineTBL::GetData().maxRefillTicketCount; }
// A value of 10 in the table gives 600 here.
int ticketRefilleTime() { return VersusDefineTBL::GetData().ticketRefillTime * 60; }
int minMatchCount() { return VersusDefineTBL::GetData().playCountForDefaultReward; }
float matchingSceneCount() { return VersusDefineTBL::GetData().matchingSceneCount; }

// The length of the match only selects how many extra innings are added. The base is
// `kRegulationInnings` even for a match of one inning.
int GetInningLimit(eInningType innings) {
  const VersusDefineData& define = VersusDefineTBL::GetData();
  if (innings == eInningType::Inning1) return Match::kRegulationInnings + define.extentionCountInning1;
  if (innings == eInningType::Inning9) return Match::kRegulationInnings + define.extentionCountInning9;
  // Lengths without a count of their own, such as `Inning4` and `Inning6`, use the one for three
  // innings.
  return Match::kRegulationInnings + define.extentionCountInning3;
}

int LoadPlayRoster(eModeType mode) {
  if (!HasIndex(kRosterKeys, mode)) return Roster::defRosterNo;
  return RosterManager::Inst().GetRosterRegister(At(kRosterKeys, mode));
}

void SavePlayRoster(eModeType mode, int roster) {
  // Uses the same key that `LoadPlayRoster` asks for. A mode without a key saves nothing.
  if (HasIndex(kRosterKeys, mode)) Preferences::SetInt(At(kRosterKeys, mode), roster);
}

eModeType GetModeType(uint8_t versusType, bool isExecrcise) {
  // A friendly match is told by the flag alone, and the type byte is then ignored. Otherwise 0
  // gives Action and any other byte Simulation.
  return isExecrcise ? eModeType::Friendly : GetModeType(GetPlayType(versusType));
}

eModeType GetModeType(PlayType playType) {
  if (playType == PlayType::Play) return eModeType::Action;
  return playType == PlayType::Relay ? eModeType::Simulation : eModeType::Max;
}

// Finds the ranked mode that is played in the same way as a friendly match: Friendly with Relay
// gives Simulation. Ranked modes come back unchanged, and so does Friendly with a play type not
// handled here.
eModeType ConvertModeType(eModeType mode, PlayType playType) {
  if (mode != eModeType::Friendly) return mode;
  if (playType == PlayType::Play || playType == PlayType::View) return eModeType::Action;
  return playType == PlayType::Relay ? eModeType::Simulation : mode;
}

// `GetPlayType` undoes this only for Play and Relay. View also gives 1, which comes back as Relay.
uint8_t GetVersusType(PlayType playType) { return playType == PlayType::Play ? 0 : 1; }
PlayType GetPlayType(uint8_t versusType) { return versusType == 0 ? PlayType::Play : PlayType::Relay; }
PlayType GetDefaultPlayType(eModeType mode) { return mode == eModeType::Simulation ? PlayType::Relay : PlayType::Play; }

Match::PlayModuleType GetModuleType(PlayType playType) {
  return playType == PlayType::View ? Match::PlayModuleType::NetworkView : Match::PlayModuleType::Network;
}

uint8_t ConvertToRankTypeByByte(eRankType type) {
  // From `MaxSuccessive` on, the byte is one less than the type. A type outside the range shares
  // byte 0 with `RankPoint`.
  return type >= eRankType::MaxSuccessive && type <= eRankType::Max ? ToInt(type) - 1 : 0;
}

eRankType ConvertToByteByRankType(uint8_t b) {
  // Undoes the step above: byte 1 becomes type 2. The upper bound keeps the result from going past
  // `Max`.
  return b >= 1 && b < ToInt(eRankType::Max) ? eRankType(b + 1) : eRankType::RankPoint;
}

const VersusNewResultRewardData* GetDataByRankClass(eModeType mode, eRankKind kind, int rankPoint) {
  const VersusUserGroupPointData* grade = VersusUserGroupPointTBL::GetData(mode, rankPoint);
  // Rewards are stored by class, so points without a class have no reward to look up and give
  // null.
  return grade ? VersusNewWeeklyResultRewardTBL::GetData(mode, kind, grade->classID) : nullptr;
}

}  // namespace Versus::Utility
