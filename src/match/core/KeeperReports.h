#pragma once

#include "match/core/ChangeData.h"
#include "net/MessageId.h"
#include "net/Result.h"

class PacketRead;
class PacketWriter;

namespace Match {
class GameKeeper;
class GameManager;
}  // namespace Match

// What the modes that report a running match to the game server do alike, each under its own message ids.
namespace Match::KeeperReports {

/// Null, with a log line, while no game runs that reports to a server.
GameManager* RunningGame();
/// Logs a message that could not be queued.
bool WasSent(PROTOCOL_TYPE id, Net::Result result);
/// Takes the answer to that request and reads its result; a refusal is logged and shown.
bool AcceptOrTell(PROTOCOL_TYPE request, PacketRead& in);

/// What is new in the play-by-play, then who is on base.
void WritePlaysAndRunners(PacketWriter& out, const GameKeeper& keeper);

/// Tells the server which half inning begins.
bool SendInningChange(PROTOCOL_TYPE request);
/// Reads the half inning that the server has begun, and logs it when the match is in another.
void CheckInning(PROTOCOL_TYPE request, PacketRead& in);

bool SendPlayerChange(PROTOCOL_TYPE request, bool isAway, const ChangeList& changeList);
/// Makes the changes and gives their side. When they are refused, the match goes on without them.
std::optional<FieldType> ReceivePlayerChange(PROTOCOL_TYPE request, PacketRead& in);
bool SendHoldCondition(PROTOCOL_TYPE notice, bool isAway);

}  // namespace Match::KeeperReports
