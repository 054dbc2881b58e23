#pragma once

#include "team/growth/PlayerUpgradeSceneUI.h"
#include "tests/support/Road.h"

class PlayerBase;

/// A user with the starting collection on his way into the growth hub.
class GrowthRoad : public Road {
 public:
  /// What the client holds of cards, equipment, items and money, one line each.
  static std::vector<std::string> Holdings();

 protected:
  /// For `peers.nextRolls`.
  static constexpr int kLucky = 0, kUnlucky = std::numeric_limits<int>::max();

  GrowthRoad();

  /// Before `OpenHub`: one more card, outside the rosters. Gives its unique id.
  int GiveCard(int playerID, int enchant, int rank = 0);
  /// Before `OpenHub`: the card wears a piece of equipment.
  void Dress(int uniqueID);
  /// Before `OpenHub`: no other card is left outside the rosters.
  void KeepReserves(const std::vector<int>& uniqueIDs);
  /// As the client holds it; null once it is gone.
  static Ptr<PlayerBase> Card(int uniqueID);
  /// Signs in and taps through to the enchant tab.
  void OpenHub();
  Ref<PlayerUpgradeSceneUI> hub() { return driver.Get<PlayerUpgradeSceneUI>("PlayerUpgradeSceneUI"); }

  /// Taps, and waits for the answers and for boxes to open.
  void Tap(const Driver::Target& target);
  /// Scrolls the shown card list to the card and taps it.
  void TapCard(int uniqueID);
  /// `menu` is "menuCategory" or "menuSort".
  void Choose(const std::string& menu, int entry);
  /// Until the potential tab's effect is over and no further step of a repeat follows.
  void Settle();
  /// Whether the toast shows this text; it is then taken away.
  bool Toasted(int stringID);

  /// Starts the client anew and expects that it holds the same.
  void ExpectSameAfterRestart();
};
