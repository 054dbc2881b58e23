#pragma once

#include "economy/gacha/capsule/CapsuleManager.h"
#include "economy/items/ItemUnit.h"
#include "engine/base/Date.h"
#include "standin/keeping/Kept.h"

namespace StandIn {

class Peers;
class Users;

/// The capsule machine, from which users draw capsules with prizes. All share one, which is stored under its number.
/// After three days, or with its last capsule, a new one comes.
struct CapsuleMachine {
  struct Winner {
    std::string teamName;
    uint8_t nation = 0;
    KEPT(teamName, nation)
  };

  /// One kind of capsule: how many a new machine has, and what each of them holds. The best kind comes first.
  struct Prize {
    int capsules;
    ItemUnit item;
  };
  static const std::array<Prize, Capsule::CAPSULE_MAX>& Prizes();
  static int total();

  /// The number of the current machine; it makes a new one if there is none.
  static int Current(Users& users);
  int left() const { return std::reduce(remain.begin(), remain.end()); }
  /// Takes out any capsule, each as likely as the others, and returns the kind of its prize.
  int Draw(Peers& peers);

  std::array<int, Capsule::CAPSULE_MAX> remain{};
  std::vector<Winner> winners;
  DateTime endsAt = {};
  KEPT(remain, winners, endsAt)
};

}  // namespace StandIn
