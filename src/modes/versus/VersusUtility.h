#pragma once

#include "league/MatchTypes.h"
#include "league/PlayType.h"
#include "league/VersusTypes.h"

struct VersusNewResultRewardData;

/// The constants of versus, the saved rosters, and conversions between modes, play types and the bytes in messages.
namespace Versus::Utility {

/// The number up to which tickets are refilled.
int maxTicketCount();
inline bool IsFullTicket(int ticketCount) { return ticketCount >= maxTicketCount(); }
/// Seconds until a ticket is refilled.
int ticketRefilleTime();
/// How many matches a week a user has to play to be ranked and rewarded.
int minMatchCount();
/// How many seconds the client waits before it asks the server for an opponent, so that the user can still cancel.
float matchingSceneCount();
/// The last extra inning; a match that is still tied after it is a draw.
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

/// Despite their names, the first turns a ranking into the byte that messages carry, and the second turns such a byte
/// back. `ClassPoint` and `RankPoint` share a byte.
uint8_t ConvertToRankTypeByByte(eRankType type);
eRankType ConvertToByteByRankType(uint8_t b);

/// The weekly reward of the class to which a user with these rank points belongs, or null.
const VersusNewResultRewardData* GetDataByRankClass(eModeType mode, eRankKind kind, int rankPoint);

}  // namespace Versus::Utility
