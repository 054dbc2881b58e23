#pragma once

#include "team/growth/PlayerUpgradeSceneUI.h"
#include "tests/support/Road.h"

class PlayerBase;

/// A user with a new team's cards, who opens the scene in which cards grow.
class GrowthRoad : public Road {
 public:
  /// Lists the cards, equipment, items and money that the client knows of, one in each line.
  static std::vector<std::string> Holdings();

 protected:
  /// The lowest and the highest roll of the server's dice, for `peers.nextRolls`. With the lowest, every attempt
  /// succeeds.
  static constexpr int kLucky = 0, kUnlucky = std::numeric_limits<int>::max();

  GrowthRoad();

  /// Adds a card outside the rosters and returns its unique id. Call it before `OpenHub`.
  int GiveCard(int playerID, int enchant, int rank = 0);
  /// Gives the card a piece of equipment to wear. Call it before `OpenHub`.
  void Dress(int uniqueID);
  /// Removes all other cards that are outside the rosters. Call it before `OpenHub`.
  void KeepReserves(const std::vector<int>& uniqueIDs);
  /// Finds the card as the client knows it; null if it is gone.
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
  /// Waits until the game has finished changing or growing a card's potential, which it may repeat by itself.
  void Settle();
  /// Whether the toast shows this text; then removes the toast.
  bool Toasted(int stringID);

  /// Restarts the client and expects that it has the same cards, items and money.
  void ExpectSameAfterRestart();
};
