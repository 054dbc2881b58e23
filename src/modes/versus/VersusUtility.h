#pragma once

#include "match/core/MatchTypes.h"
#include "match/core/PlayType.h"
#include "modes/versus/VersusTypes.h"

struct VersusNewResultRewardData;

/// The constants of versus, the saved rosters, and the ways between modes, play types and the bytes that travel.
namespace Versus::Utility {

/// Up to which tickets come back by themselves.
int maxTicketCount();
inline bool IsFullTicket(int ticketCount) { return ticketCount >= maxTicketCount(); }
/// In seconds.
int ticketRefilleTime();
/// The matches of a week from which on a user is ranked and rewarded.
int minMatchCount();
/// The seconds in which a search can be called off before the server hears of it.
float matchingSceneCount();
/// A tie after this inning is a draw.
int GetInningLimit(eInningType innings);

int LoadPlayRoster(eModeType mode);
void SavePlayRoster(eModeType mode, int roster);

eModeType GetModeType(uint8_t versusType, bool isExecrcise = false);
/// `Max` for a play type that no ranked mode has.
eModeType GetModeType(Match::PlayType playType);
/// For a friendly match, the ranked mode that is played in the same way.
eModeType ConvertModeType(eModeType mode, Match::PlayType playType);
uint8_t GetVersusType(Match::PlayType playType);
Match::PlayType GetPlayType(uint8_t versusType);
Match::PlayType GetDefaultPlayType(eModeType mode);
Match::PlayModuleType GetModuleType(Match::PlayType playType);

/// The classes travel as the ranking by points.
uint8_t ConvertToRankTypeByByte(eRankType type);
eRankType ConvertToByteByRankType(uint8_t b);

/// The weekly reward of the class that holds these points, or null.
const VersusNewResultRewardData* GetDataByRankClass(eModeType mode, eRankKind kind, int rankPoint);

}  // namespace Versus::Utility
