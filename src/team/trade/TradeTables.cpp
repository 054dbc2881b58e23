/*
 * Reads the tables behind the trade of player cards and answers look-ups in them. Trade points
 * lead to the kinds of cards on offer, and each kind, with the average overall, leads to the
 * ranges of overalls; the other tables give points and prices. The column numbers in each ReadRow
 * must match the layout of the data. A look-up without a matching row gives null, zero or an empty
 * result, not an error.
 */
#include "team/trade/TradeTables.h"

TABLE(ManageTradeCountTBL)
TABLE(ManageTradePlayerPointTBL)
TABLE(ManageTradeOfferPlayerKindTBL)
TABLE(ManageTradeOfferOverallTBL)
TABLE(ManageTradeOptionTBL)

ManageTradeCountData ManageTradeCountTBL::ReadRow(const Row& row) {
  return {.tradeRegCount = row.Int(0),
          .offerCount = row.Int(1),
          .tradeCostMoney = row.Int(2),
          .tradeCostCash = row.Int(3),
          .reOfferCount = row.Int(4),
          .reOfferMoney = row.Int(5),
          .reOfferCash = row.Int(6),
          .offerUpCostMoney = row.Int(7),
          .offerUPCostCash = row.Int(8)};
}

int ManageTradeCountTBL::GetOfferCost(int offerCnt) {
  // The table is keyed by the number of cards given, so a look-up by the number of offers has to
  // search the rows.
  const auto* data = FindRow(&ManageTradeCountData::offerCount, offerCnt);
  return data ? data->offerUpCostMoney : 0;
}

int ManageTradeCountTBL::GetReOfferCost(int offerCnt) {
  const auto* data = FindRow(&ManageTradeCountData::offerCount, offerCnt);
  return data ? data->reOfferMoney : 0;
}

ManageTradeOfferPlayerKindTBLData ManageTradeOfferPlayerKindTBL::ReadRow(const Row& row) {
  return {
      .playerPointMin = row.Int(0), .playerPointMax = row.Int(1), .PlayerKind = row.Int(2), .Probability = row.Int(3)};
}

std::vector<const ManageTradeOfferPlayerKindTBLData*> ManageTradeOfferPlayerKindTBL::GetDataList(int totalPoint) {
  return FindRows([&](const auto& data) {
    // Both ends of the band count: with 10 to 19, totals of 10 and 19 match. A kind without a
    // chance is left out even if its band fits.
    return data.playerPointMin <= totalPoint && totalPoint <= data.playerPointMax && data.Probability > 0;
  });
}

std::span<const ManageTradeOfferOverallTBLData::OverallRange> ManageTradeOfferOverallTBLData::Ranges(
    bool overallUp) const {
  // The condition becomes 0 or 1, the number of ranges to skip. The span points into `lst`, so it
  // is valid only as long as the row is.
  return std::span(lst).subspan(overallUp && lst.size() > 1);
}

ManageTradeOfferOverallTBLData ManageTradeOfferOverallTBL::ReadRow(const Row& row) {
  constexpr int kFirstRange = 3, kRanges = 10;
  ManageTradeOfferOverallTBLData data{
      .playerKind = row.Int(0), .averageOverallMin = row.Int(1), .averageOverallMax = row.Int(2)};
  for (int range = 0; range < kRanges; ++range) {
    // Each range takes three columns: the first is in columns 3 to 5, the tenth in 30 to 32.
    auto [lowest, highest, chance] = row.Ints<3>(kFirstRange + 3 * range);
    if (chance != 0) data.lst.push_back({lowest, highest, chance});
  }
  return data;
}

const ManageTradeOfferOverallTBLData* ManageTradeOfferOverallTBL::GetData(int playerKind, int averageOverall) {
  return FindRow([&](const auto& data) {
    return data.playerKind == playerKind && data.averageOverallMin <= averageOverall &&
           averageOverall <= data.averageOverallMax;
  });
}

OfferRange ManageTradeOfferOverallTBL::GetOverallRange(int playerKind, int averageOverall, bool overallUp) {
  const auto* data = GetData(playerKind, averageOverall);
  // std::ranges::min needs at least one element. This check ensures it, as Ranges doesn't leave
  // out an only range.
  if (!data || data->lst.empty()) return {};
  auto lowest =
      std::ranges::min(data->Ranges(overallUp), {}, &ManageTradeOfferOverallTBLData::OverallRange::overallMin);
  // The top comes from the last range, which relies on the lowest being listed first. Ranges of 50
  // to 59, 60 to 69 and 70 to 79 give 50 to 79, or 60 to 79 with overallUp.
  return {lowest.overallMin, data->lst.back().overallMax};
}

TradeOptionData ManageTradeOptionTBL::ReadRow(const Row& row) {
  return {.uid = row.Int(0),
          .optionGroup = row.Enum<TradeOptionData::Group>(1),
          .optionName = row.StringId(2),
          .optionValue = row.Byte(3),
          .optionUseCheck = row.Byte(4) == 1,
          .optionCostMoney = row.Byte(5),
          .optionCostCash = row.Int(6)};
}

// The value alone isn't enough, since leagues and divisions are numbered separately and both use
// 1.
const TradeOptionData* ManageTradeOptionTBL::GetData(TradeOptionData::Group group, int value) {
  return FindRow([&](const auto& data) { return data.optionGroup == group && data.optionValue == value; });
}
