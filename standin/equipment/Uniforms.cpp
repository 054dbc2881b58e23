#include "standin/equipment/Uniforms.h"

#include "standin/Seconds.h"
#include "standin/keeping/KeptAsJson.h"

USER_KEEPS(Uniforms)

namespace StandIn {

int Uniforms::Running::secondsLeft() const { return SecondsUntil(end); }

void Uniforms::PutOn(User& user, int uniqueID, int rosterNo) {
  constexpr double kSecondsInADay = 86400;
  TakeOff(user, rosterNo);
  auto [place, isNew] = user.Of<Uniforms>().running.try_emplace(uniqueID);
  Running& uniform = place->second;
  int days = std::exchange(user.items.at(uniqueID).count, 0);
  if (isNew) uniform.end = DateTime::UtcNow().AddSeconds(days * kSecondsInADay);
  uniform.rosters = Bit32Flag::Attach(uniform.rosters, rosterNo);
}

void Uniforms::TakeOff(User& user, int rosterNo) {
  for (auto& [id, uniform] : user.Of<Uniforms>().running)
    uniform.rosters = Bit32Flag::Detach(uniform.rosters, rosterNo);
}

void Uniforms::RemoveLapsed(User& user) {
  std::erase_if(user.Of<Uniforms>().running, [&](const auto& entry) {
    bool isOver = entry.second.secondsLeft() == 0;
    if (isOver) user.items.erase(entry.first);
    return isOver || !user.items.contains(entry.first);
  });
}

int Uniforms::WornBy(const User& user, int rosterNo) {
  for (const auto& [id, uniform] : user.Of<Uniforms>().running) {
    if (Bit32Flag(uniform.rosters).IsActive(rosterNo) && uniform.secondsLeft() > 0 && user.items.contains(id))
      return user.items.at(id).itemID;
  }
  return 0;
}

}  // namespace StandIn
