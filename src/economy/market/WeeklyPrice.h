#pragma once

namespace Auction {

/// What one version of a card has cost in the market during the last seven days.
struct WeeklyPrice {
  static constexpr int days = 7;

  struct DayInfo {
    /// The unit in which a graph writes prices of this size.
    int64_t staticCost() const;

    /// Written yyyymmdd.
    int date = 0;
    int64_t price = 0;
  };

  /// The date that many days before the device's today.
  static int DateBefore(int daysAgo);

  void SetToday(int date, int64_t price) { todayInfo = {date, price}; }
  /// Ignores a day before the week.
  void AddAuctionInfo(const DayInfo& info);
  void Sort();
  const DayInfo* FindByDate(int date) const;
  /// Null when no day has a price.
  const DayInfo* GetHighAuctionInfo() const;
  /// Whether the week has an entry besides today's.
  bool IsMatchingDate() const;

  int playerID = 0, enchant = 0, rank = 0;
  DayInfo todayInfo;
  std::vector<DayInfo> lst;
};

}  // namespace Auction
