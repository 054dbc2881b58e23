#pragma once

#include "app/helpers/ExpireTimer.h"

class UserBase;

namespace Capsule {

constexpr int CAPSULE_MAX = 7;

/// One kind of prize in the capsule machine. All users take their capsules from the same machine.
struct CapsuleData {
  uint8_t type = 0;
  /// The item and the amount of it in each capsule, and how many of these capsules are left.
  int itemUID = 0, itemQt = 0, remainQt = 0;
};

/// The first three kinds of prizes are special: when a user gets one, the machine shows more light.
constexpr bool IsSpecial(uint8_t type) { return type < 3; }

/// A team that has won the first prize.
struct CapsuleRanking {
  uint8_t type = 0;
  std::string teamName;
  uint8_t country = 0;
};

struct CapsuleTriggerResult {
  uint8_t type = 0;
  int itemUID = 0, itemQt = 0;
};

/// The capsule machine as the server last described it, and the user's coins.
class CapsuleManager : public Singleton<CapsuleManager> {
 public:
  void RegLoad();
  void SetCapsuleSkip(bool isActive);

  void UpdateRemainQts(const std::array<int, CAPSULE_MAX>& remainQts);
  /// Also updates the coins in the inventory.
  void SetRemainCoin(int coin);
  /// Adds the user to the winners of the first prize.
  void AddRanking(const UserBase& user);

  int remainTotalQts() const;
  // The price of one capsule; an event has prices of its own.
  int CostCoin() const;
  int CostCash() const;

  int uid = 0, totalQts = 0, remainCoin = 0;
  /// The event's prices; below 0 without an event.
  int eventCoin = -1, eventCash = -1;
  ExpireTimer timer;
  std::vector<CapsuleData> lstData;
  std::vector<CapsuleRanking> lstRanking;
  /// True if the user has switched the animation off.
  bool capsuleSkip = false;
};

}  // namespace Capsule
