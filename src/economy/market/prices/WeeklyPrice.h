#pragma once

namespace Auction {

/// The market price of a player's card of one enchant level and rank, on each of the last seven days.
struct WeeklyPrice {
  static constexpr int days = 7;

  struct DayInfo {
    /// The unit of the graph's axis for a price of this size, such as thousands.
    int64_t staticCost() const;

    /// The date as yyyymmdd.
    int date = 0;
    int64_t price = 0;
  };

  /// The date that many days ago, by the device's clock.
  static int DateBefore(int daysAgo);

  void SetToday(int date, int64_t price) { todayInfo = {date, price}; }
  /// Ignores days before the last seven.
  void AddAuctionInfo(const DayInfo& info);
  void Sort();
  const DayInfo* FindByDate(int date) const;
  /// The day with the highest price; null if no day has one.
  const DayInfo* GetHighAuctionInfo() const;
  /// True if the last seven days have a price besides today's.
  bool IsMatchingDate() const;

  int playerID = 0, enchant = 0, rank = 0;
  DayInfo todayInfo;
  std::vector<DayInfo> lst;
};

}  // namespace Auction
