#pragma once

#include "economy/gacha/capsule/CapsuleManager.h"
#include "economy/items/ItemUnit.h"
#include "engine/base/Date.h"
#include "standin/keeping/Kept.h"

namespace StandIn {

class Peers;
class Users;

/// The machine from which everybody draws, by its number. After three days, or with its last capsule, a new one comes.
struct CapsuleMachine {
  struct Winner {
    std::string teamName;
    uint8_t nation = 0;
    KEPT(teamName, nation)
  };

  /// By kind, the best first: how many capsules there are at first, and what each holds.
  struct Prize {
    int capsules;
    ItemUnit item;
  };
  static const std::array<Prize, Capsule::CAPSULE_MAX>& Prizes();
  static int total();

  /// Its number; it is made when there is none.
  static int Current(Users& users);
  int left() const { return std::reduce(remain.begin(), remain.end()); }
  /// Every capsule is alike; gives the kind of its prize.
  int Draw(Peers& peers);

  std::array<int, Capsule::CAPSULE_MAX> remain{};
  std::vector<Winner> winners;
  DateTime endsAt = {};
  KEPT(remain, winners, endsAt)
};

}  // namespace StandIn
