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

// Reports that a running match sends to the game server. Several modes send them in the same way, each with its own
// message ids.
namespace Match::KeeperReports {

/// Returns the running match. If there is none that reports to a server, logs that and returns null.
GameManager* RunningGame();
/// Returns true if the message was queued, and logs an error if that has failed.
bool WasSent(PROTOCOL_TYPE id, Net::Result result);
/// Reads the result from the server's answer. Returns false, and logs and shows the refusal, if the server has refused.
bool AcceptOrTell(PROTOCOL_TYPE request, PacketRead& in);

/// Writes the new entries of the play-by-play, then the runners on base.
void WritePlaysAndRunners(PacketWriter& out, const GameKeeper& keeper);

/// Tells the server which half-inning begins.
bool SendInningChange(PROTOCOL_TYPE request);
/// Reads which half-inning the server has begun, and logs an error if the match is in another one.
void CheckInning(PROTOCOL_TYPE request, PacketRead& in);

bool SendPlayerChange(PROTOCOL_TYPE request, bool isAway, const ChangeList& changeList);
/// Makes the changes that the server has accepted, and returns the side that they belong to. If it has refused them,
/// the match goes on without them.
std::optional<FieldType> ReceivePlayerChange(PROTOCOL_TYPE request, PacketRead& in);
bool SendHoldCondition(PROTOCOL_TYPE notice, bool isAway);

}  // namespace Match::KeeperReports
