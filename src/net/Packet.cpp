#include "net/Packet.h"

#include "ui/screens/WaitingUI.h"

namespace Packet {
namespace {

std::vector<MessageId> packetLock, packetAXLock, packetCXLock;
// A request is locked from when it is sent until its answer comes. This is the time of the last lock, or of the last
// call of `RefreshLockTime`. It comes from `Time::real`, so setting the device's clock does not change it.
double lockedTime = 0;

std::vector<MessageId>& FamilyOf(MessageId id) {
  if (id >= PROTOCOL_TYPE_CX::PROTOCOL_BEGIN) return packetCXLock;
  return id >= PROTOCOL_TYPE_AX::PROTOCOL_BEGIN ? packetAXLock : packetLock;
}

void Forget(std::vector<MessageId>& family) {
  for (MessageId id : std::exchange(family, {})) WaitingUI::Answered(id.value);
}

}  // namespace

bool IsLock(MessageId id) { return Contains(FamilyOf(id), id); }

bool Lock(MessageId id) {
  if (IsLock(id)) return false;
  FamilyOf(id).push_back(id);
  RefreshLockTime();
  return true;
}

void Unlock(MessageId id) { std::erase(FamilyOf(id), id); }
void UnlockAll() { packetLock.clear(); }
void UnlockAllAX() { Forget(packetAXLock); }
void UnlockAllCX() { Forget(packetCXLock); }

void RefreshLockTime() { lockedTime = Time::real; }

bool IsDisorder(float limit) {
  return !(packetLock.empty() && packetAXLock.empty()) && Time::real - lockedTime >= limit;
}

bool IsClubDisorder(float limit) { return !packetCXLock.empty() && Time::real - lockedTime >= limit; }

void LogLockedPacket() {
  for (const auto* family : {&packetLock, &packetAXLock, &packetCXLock}) {
    for (MessageId id : *family) Log::Error(" >> [{0}].{1}", id.value, id.name());
  }
}

}  // namespace Packet
