#pragma once

#include "economy/packs/capsule/CapsuleManager.h"
#include "engine/base/Date.h"
#include "standin/keeping/Kept.h"
#include "user/items/ItemUnit.h"

namespace StandIn {

class Peers;
class Users;

/// The capsule machine, from which users draw capsules with prizes. All users share one machine. When it is empty or
/// three days old, a new one with the next number replaces it.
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

  /// The number of the current machine. Starts a new machine if necessary.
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
