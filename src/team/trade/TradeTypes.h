#pragma once

#include "cards/PlayerEnums.h"

class StaffBase;

namespace Trade {
/// The tabs of the trade-in, where the user gives up cards and chooses one of those offered for them. The numbers of
/// `Manager` and `Coach` are also those in tables and messages.
GAME_ENUM(StateType, uint8_t, Player, Manager, Coach)
}  // namespace Trade

namespace TeamManage::PlayerTrade {
GAME_ENUM(PositionFilterType, int, PosAll, PosPitcher, PosBatter)
GAME_ENUM(PlayerSortType, int, LowOverall, HighOverall, NewPlayer, OldPlayer)
GAME_ENUM(LeagueOption, uint8_t, All, EL, WL)
GAME_ENUM(DivisionOption, uint8_t, All, East, Central, West)
}  // namespace TeamManage::PlayerTrade

/// The options that the user buys for a trade of players.
struct TradeOptions {
  bool offerUp = false, overallUp = false;
  TeamManage::PlayerTrade::LeagueOption league{};
  TeamManage::PlayerTrade::DivisionOption division{};
};

/// The lowest and the highest overall or grade that a trade can offer; zeros if there are no offers.
struct OfferRange {
  bool operator==(const OfferRange&) const = default;

  int min = 0, max = 0;
};

/// One offered player card.
struct TradeSuggestData {
  /// The offer's number, from 1.
  uint8_t btOfferIndex = 0;
  uint8_t btOfferType = 0;
  int64_t nObtainMoney = 0;
  /// The id of the player.
  int nplayerUID = 0;
  int64_t playerPrice = 0;
  PlayStyle playStyle = PlayStyle::None;
};

/// One offered staff card.
struct TradeStaffSuggestData {
  /// The offer's number, from 1.
  int offerIndex = 0;
  Ptr<StaffBase> staff;
};

/// The cards from which the user can choose one after a trade.
template <class Offer>
struct TradeOffers {
  std::vector<Offer> list;
  Trade::StateType kind = Trade::StateType::Player;
  /// True if the user has already asked for new offers, which they can do once.
  bool isReOffer = false;
};
using PlayerOffers = TradeOffers<TradeSuggestData>;
using StaffOffers = TradeOffers<TradeStaffSuggestData>;
