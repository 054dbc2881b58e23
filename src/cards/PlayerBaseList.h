/*
 * Holds a list of shared cards and offers ready-made conditions for filtering it. The static
 * functions match dgIsEqualCard, so they can be passed straight to GetPlayers or
 * GetUnAuctionPlayers.
 */
#pragma once

#include "cards/PlayerBase.h"

/// Player cards in the order in which they arrived.
class PlayerBaseList {
 public:
  using dgIsEqualCard = std::function<bool(const PlayerBase&)>;

  // Reserves room for at least 25 cards; the list can still grow beyond that.
  explicit PlayerBaseList(int capacity = 0) { cards.reserve(std::max(25, capacity)); }

  int cardCount() const { return Count(cards); }
  const Ptr<PlayerBase>& operator[](int index) const { return At(cards, index); }

  // Drops only this list's pointers to the cards.
  void Cleanup() { cards.clear(); }
  bool AddCard(Ptr<PlayerBase> card);
  /// Null, and a line in the log, for an unknown player.
  Ptr<PlayerBase> BuildCard(int uniqueID, int playerID, uint8_t enchant, uint8_t rank);
  Ptr<PlayerBase> RemoveCard(int uniqueID);
  Ptr<PlayerBase> FindCard(int uniqueID) const;
  Ptr<PlayerBase> FindCard2CardID(int playerID) const;

  CardList GetPlayers(const dgIsEqualCard& isEqualCard) const;
  // With isInclude false, this gives the cards that are not in that roster, even if they are in
  // another.
  CardList GetPlayers(const dgIsEqualCard& isEqualCard, int roster, bool isInclude) const;
  /// Cards that may be listed on the market.
  CardList GetUnAuctionPlayers(const dgIsEqualCard& isEqualCard) const;

  static bool IsPlayer(const PlayerBase&) { return true; }
  static bool IsBatter(const PlayerBase& card) { return !card.isPitcher(); }
  static bool IsPitcher(const PlayerBase& card) { return card.isPitcher(); }
  // Usable means that the contract has at least one game left.
  static bool IsUsablePlayer(const PlayerBase& card) { return card.remainRecharter() > 0; }
  static bool IsUsableBatter(const PlayerBase& card) { return IsUsablePlayer(card) && IsBatter(card); }
  static bool IsUsablePitcher(const PlayerBase& card) { return IsUsablePlayer(card) && IsPitcher(card); }
  static bool IsRosterPlayer(const PlayerBase& card) { return card.IsIncludeToRoster(); }
  static bool IsRosterBatter(const PlayerBase& card) { return IsRosterPlayer(card) && IsBatter(card); }
  static bool IsRosterPitcher(const PlayerBase& card) { return IsRosterPlayer(card) && IsPitcher(card); }
  // The card must be in no roster at all, not just outside a certain one.
  static bool IsNonRostetPlayer(const PlayerBase& card) { return !card.IsIncludeToRoster(); }
  static bool IsNonRostetBatter(const PlayerBase& card) { return IsNonRostetPlayer(card) && IsBatter(card); }
  static bool IsNonRostetPitcher(const PlayerBase& card) { return IsNonRostetPlayer(card) && IsPitcher(card); }
  // Looser than IsUsableBatter: a card with 0 games left is refused only if it is a rental, so an
  // owned card with a spent contract still passes.
  static bool IsUsableAutoOptimazerBatter(const PlayerBase& card) { return !IsSpentRental(card) && IsBatter(card); }
  static bool IsUsableAutoOptimazerPitcher(const PlayerBase& card) { return !IsSpentRental(card) && IsPitcher(card); }

  // Entries must not be null. AddCard checks this, but code that writes to the vector directly has
  // to do so itself.
  CardList cards;

 private:
  static bool IsSpentRental(const PlayerBase& card) { return card.isRentalCard() && !IsUsablePlayer(card); }
};
