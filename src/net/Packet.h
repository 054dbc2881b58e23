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
/// Each releases one family: game, live-match, club.
void UnlockAll();
void UnlockAllAX();
void UnlockAllCX();

void RefreshLockTime();
/// Whether a game or live-match lock is held and none has been taken for `limit` seconds.
bool IsDisorder(float limit);
/// The same of the club locks.
bool IsClubDisorder(float limit);
void LogLockedPacket();

}  // namespace Packet
