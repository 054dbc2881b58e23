#pragma once

#include "app/tables/Table.h"
#include "economy/trade/TradeTypes.h"

struct ManageTradeCountData {
  int tradeRegCount, offerCount, tradeCostMoney, tradeCostCash;
  int reOfferCount, reOfferMoney, reOfferCash, offerUpCostMoney, offerUPCostCash;
};

/// The offers and prices of a trade, by the number of cards given.
class ManageTradeCountTBL
    : public KeyedTable<ManageTradeCountTBL, ManageTradeCountData, &ManageTradeCountData::tradeRegCount> {
 public:
  // In gold; 0 without a row of so many offers.
  static int GetOfferCost(int offerCnt);
  static int GetReOfferCost(int offerCnt);
  /// Of so many offers on show, one of which counts as the added one.
  static int GetReOfferCostOfShown(int shown) { return GetReOfferCost(shown > 1 ? shown - 1 : shown); }

 private:
  ManageTradeCountData ReadRow(const Row& row) override;
};

struct ManageTradePlayerPointTBLData {
  int playerKind, PlayerPoint;
};

/// The trade points that a card is worth, by its kind.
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

/// The card kinds that are offered for so many trade points.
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

  /// All, or those above the lowest one.
  std::span<const OverallRange> Ranges(bool overallUp) const;

  int playerKind, averageOverallMin, averageOverallMax;
  /// Only those that have a chance, the lowest first.
  std::vector<OverallRange> lst;
};

/// How good an offered card of each kind is, by the average overall of the cards given.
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

/// The leagues and divisions that the offers can be confined to.
class ManageTradeOptionTBL : public KeyedTable<ManageTradeOptionTBL, TradeOptionData, &TradeOptionData::key> {
 public:
  static const TradeOptionData* GetData(TradeOptionData::Group group, int value);

 private:
  TradeOptionData ReadRow(const Row& row) override;
};
