#pragma once

#include "cards/PlayerEnums.h"

class StaffBase;

namespace Trade {
/// The tabs. For staff the number is also the kind of the trade, in tables and messages.
GAME_ENUM(StateType, uint8_t, Player, Manager, Coach)
}  // namespace Trade

namespace TeamManage::PlayerTrade {
GAME_ENUM(PositionFilterType, int, PosAll, PosPitcher, PosBatter)
GAME_ENUM(PlayerSortType, int, LowOverall, HighOverall, NewPlayer, OldPlayer)
GAME_ENUM(LeagueOption, uint8_t, All, EL, WL)
GAME_ENUM(DivisionOption, uint8_t, All, East, Central, West)
}  // namespace TeamManage::PlayerTrade

/// What the user adds to a trade of players.
struct TradeOptions {
  bool offerUp = false, overallUp = false;
  TeamManage::PlayerTrade::LeagueOption league{};
  TeamManage::PlayerTrade::DivisionOption division{};
};

/// The lowest and the highest overall or grade that a trade may offer; zeros for none.
struct OfferRange {
  bool operator==(const OfferRange&) const = default;

  int min = 0, max = 0;
};

/// One offered player card.
struct TradeSuggestData {
  /// From 1.
  uint8_t btOfferIndex = 0;
  uint8_t btOfferType = 0;
  int64_t nObtainMoney = 0;
  /// The player id.
  int nplayerUID = 0;
  int64_t playerPrice = 0;
  PlayStyle playStyle = PlayStyle::None;
};

/// One offered staff card.
struct TradeStaffSuggestData {
  /// From 1.
  int offerIndex = 0;
  Ptr<StaffBase> staff;
};

/// What a trade has brought to choose from.
template <class Offer>
struct TradeOffers {
  std::vector<Offer> list;
  Trade::StateType kind = Trade::StateType::Player;
  /// The one re-offer of a trade has been used.
  bool isReOffer = false;
};
using PlayerOffers = TradeOffers<TradeSuggestData>;
using StaffOffers = TradeOffers<TradeStaffSuggestData>;
