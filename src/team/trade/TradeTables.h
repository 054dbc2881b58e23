#pragma once

#include "app/tables/Table.h"
#include "team/trade/TradeTypes.h"

struct ManageTradeCountData {
  int tradeRegCount, offerCount, tradeCostMoney, tradeCostCash;
  int reOfferCount, reOfferMoney, reOfferCash, offerUpCostMoney, offerUPCostCash;
};

/// In a trade, the user gives up some cards and chooses one of those offered for them. This is the number of offers and
/// what the trade costs, by the number of cards that the user gives.
class ManageTradeCountTBL
    : public KeyedTable<ManageTradeCountTBL, ManageTradeCountData, &ManageTradeCountData::tradeRegCount> {
 public:
  // Prices in gold, by the number of offers; 0 if the table has no such number.
  static int GetOfferCost(int offerCnt);
  static int GetReOfferCost(int offerCnt);
  /// The price of replacing the offers on the screen. If there are several, one of them is not charged for, because it
  /// may be the additional offer that the user has already paid for.
  static int GetReOfferCostOfShown(int shown) { return GetReOfferCost(shown > 1 ? shown - 1 : shown); }

 private:
  ManageTradeCountData ReadRow(const Row& row) override;
};

struct ManageTradePlayerPointTBLData {
  int playerKind, PlayerPoint;
};

/// The trade points that a card is worth, by its kind. The points of all cards given decide which kinds of cards are
/// offered.
class ManageTradePlayerPointTBL : public KeyedTable<ManageTradePlayerPointTBL, ManageTradePlayerPointTBLData,
                                                    &ManageTradePlayerPointTBLData::playerKind> {
 public:
  static int GetPlayerPoint(int playerKind) { return Find(playerKind) ? Find(playerKind)->PlayerPoint : 0; }

 private:
  ManageTradePlayerPointTBLData ReadRow(const Row& row) override { return {row.Int(0), row.Int(1)}; }
};

struct ManageTradeOfferPlayerKindTBLData {
  int playerPointMin, playerPointMax, PlayerKind, Probability;
};

/// The kinds of cards that are offered for a number of trade points.
class ManageTradeOfferPlayerKindTBL
    : public ListTable<ManageTradeOfferPlayerKindTBL, ManageTradeOfferPlayerKindTBLData> {
 public:
  static std::vector<const ManageTradeOfferPlayerKindTBLData*> GetDataList(int totalPoint);

 private:
  ManageTradeOfferPlayerKindTBLData ReadRow(const Row& row) override;
};

struct ManageTradeOfferOverallTBLData {
  struct OverallRange {
    int overallMin, overallMax, probability;
  };

  /// The ranges from which the overall of an offered card is drawn. The option `overallUp` leaves out the lowest one,
  /// unless it is the only one.
  std::span<const OverallRange> Ranges(bool overallUp) const;

  int playerKind, averageOverallMin, averageOverallMax;
  /// The ranges with a chance above 0, the lowest first.
  std::vector<OverallRange> lst;
};

/// The overall of the offered cards, by their kind and the average overall of the cards given.
class ManageTradeOfferOverallTBL : public ListTable<ManageTradeOfferOverallTBL, ManageTradeOfferOverallTBLData> {
 public:
  static const ManageTradeOfferOverallTBLData* GetData(int playerKind, int averageOverall);
  static OfferRange GetOverallRange(int playerKind, int averageOverall, bool overallUp);

 private:
  ManageTradeOfferOverallTBLData ReadRow(const Row& row) override;
};

struct TradeOptionData {
  NESTED_ENUM(Group, uint8_t, None, League, Division)

  int key() const { return optionValue | ToInt(optionGroup) << 8; }

  int uid;
  Group optionGroup;
  StringId optionName;
  uint8_t optionValue;
  bool optionUseCheck;
  uint8_t optionCostMoney;
  int optionCostCash;
};

/// The leagues and divisions to which the user can limit the offers.
class ManageTradeOptionTBL : public KeyedTable<ManageTradeOptionTBL, TradeOptionData, &TradeOptionData::key> {
 public:
  static const TradeOptionData* GetData(TradeOptionData::Group group, int value);

 private:
  TradeOptionData ReadRow(const Row& row) override;
};
