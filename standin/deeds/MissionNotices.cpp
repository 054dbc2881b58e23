#include "standin/deeds/MissionNotices.h"

#include "standin/Peers.h"

namespace StandIn {

bool MissionNotices::HasReached(Deed deed, int count, int goal) const {
  auto latest = latest_.find(deed);
  return latest != latest_.end() && count >= goal && count - latest->second < goal;
}

void MissionNotices::SendClosing() {
  constexpr int kSecondsApart = 5;
  int rounds = 1;
  for (auto id : {PROTOCOL_TYPE::E_DAILY_MISSION_CHECK, PROTOCOL_TYPE::E_CLUB_MISSION_CHECK})
    rounds = std::max(rounds, sent_[MessageId(id).value]);
  for (int round = 0; round < rounds; ++round) {
    auto close = [&peers = session_.peers(), key = session_.userKey] {
      if (Session* session = peers.game.SessionOf(key))
        session->Send(PROTOCOL_TYPE::E_MISSION_CHECK_COMPLETE, uint8_t{0});
    };
    round == 0 ? close() : session_.peers().After(TimeSpan::FromSeconds(round * kSecondsApart), close);
  }
}

void MissionNotices::SendAll(Peers& peers) {
  for (int userKey : peers.users.edited()) {
    Deeds::Counts latest = std::exchange(peers.users.Edit(userKey).Of<Deeds>().latest, {});
    Session* session = latest.empty() ? nullptr : peers.game.SessionOf(userKey);
    if (!session) continue;
    MissionNotices notices(*session, std::move(latest));
    for (const Kind* kind = Kind::first; kind; kind = kind->next) kind->function(notices);
    if (!notices.sent_.empty()) notices.SendClosing();
  }
}

}  // namespace StandIn
