#include "standin/deeds/MissionNotices.h"

#include "standin/Peers.h"

namespace StandIn {

bool MissionNotices::HasReached(Deed deed, int count, int goal) const {
  auto latest = latest_.find(deed);
  return latest != latest_.end() && count >= goal && count - latest->second < goal;
}

void MissionNotices::SendAll(Peers& peers) {
  for (int userKey : peers.users.edited()) {
    Deeds::Counts latest = std::exchange(peers.users.Edit(userKey).Of<Deeds>().latest, {});
    Session* session = latest.empty() ? nullptr : peers.game.SessionOf(userKey);
    if (!session) continue;
    MissionNotices notices(*session, std::move(latest));
    for (const Kind* kind = Kind::first; kind; kind = kind->next) kind->function(notices);
    if (notices.isAny_) session->Send(PROTOCOL_TYPE::E_MISSION_CHECK_COMPLETE, uint8_t{0});
  }
}

}  // namespace StandIn
