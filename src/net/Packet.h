#pragma once

#include "net/MessageId.h"

/// The request locks: a request cannot be sent again until its answer has come.
namespace Packet {

bool IsLock(MessageId id);
/// Whether the request that this message answers is under way; false for an answer that comes a second time.
inline bool IsAwaited(MessageId answer) { return IsLock(MessageId(answer.value - 1)); }
/// False when the lock is held already.
bool Lock(MessageId id);
void Unlock(MessageId id);
/// Each releases the locks of one server's requests: `UnlockAll` the game server's, `UnlockAllAX` the live-match
/// server's, and `UnlockAllCX` the club server's. The last two also end the user's waiting for them.
void UnlockAll();
void UnlockAllAX();
void UnlockAllCX();

void RefreshLockTime();
/// True if the game server or the live-match server owes an answer, and no lock was taken for `limit` seconds.
bool IsDisorder(float limit);
/// The same for an answer that the club server owes.
bool IsClubDisorder(float limit);
void LogLockedPacket();

}  // namespace Packet
