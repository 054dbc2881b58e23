#pragma once

#include "cards/CardSet.h"

/// Owns the signed-in user's player cards.
class CardManager : public Singleton<CardManager>, public CardSet {
 public:
  /// The cards that may be sold on the market and are in no roster, without user-created players.
  CardList GetUnAuctionPlayers() const { return cards.GetUnAuctionPlayers(Is::IsNonRostetPlayer); }
  CardList GetUnAuctionPlayers_Player() const { return GetUnAuctionPlayers(); }

  CardList GetUsableAutoOptimazerBatters() const { return Both(Is::IsUsableAutoOptimazerBatter); }
  CardList GetUsableAutoOptimazerBatters_player() const { return Normal(Is::IsUsableAutoOptimazerBatter); }
  CardList GetUsableAutoOptimazerBatters_MyPlayer() const { return Created(Is::IsUsableAutoOptimazerBatter); }
  CardList GetUsableAutoOptimazerPitchers() const { return Both(Is::IsUsableAutoOptimazerPitcher); }
  CardList GetUsableAutoOptimazerPitchers_Player() const { return Normal(Is::IsUsableAutoOptimazerPitcher); }
  CardList GetUsableAutoOptimazerPitchers_MyPlayer() const { return Created(Is::IsUsableAutoOptimazerPitcher); }

  // Candidates for the automatic lineup of a roster. Left out are players whose staff card is in it, batters who are
  // already in it as pitchers, and pitchers who are already in it as batters.
  CardList GetUsableAutoOptimazerBatters(int roster) const;
  CardList GetUsableAutoOptimazerBatters_MyPlayer(int roster) const;
  CardList GetUsableAutoOptimazerPitchers(int roster) const;
  CardList GetUsableAutoOptimazerPitchers_MyPlayer(int roster) const;
};
