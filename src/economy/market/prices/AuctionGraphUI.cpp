/*
 * Draws a week of prices as seven points joined by six lines. Apply clears the labels, writes the
 * axis from the top day's price, and stores the heights as fractions of the plot. UpdateSeries
 * turns these into positions, and runs again whenever the plot's size differs from the one last
 * drawn, so a resize needs no new prices.
 */
#include "economy/market/prices/AuctionGraphUI.h"

#include "app/text/TextUtility.h"
#include "engine/base/Date.h"
#include "engine/scene/FieldList.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("Auction/AuctionGraphUI", AuctionGraphUI)

using namespace Manage::Utility;

namespace {

using Auction::WeeklyPrice;

/// The day whose price is the top of the graph's axis.
const WeeklyPrice::DayInfo& TopDay(const WeeklyPrice& week) {
  const WeeklyPrice::DayInfo* high = week.GetHighAuctionInfo();
  return high && week.IsMatchingDate() ? *high : week.todayInfo;
}

}  // namespace

std::array<float, AuctionGraphUI::days> AuctionGraphUI::Heights(const WeeklyPrice& week) {
  auto top = static_cast<double>(TopDay(week).price);
  // A day without a trade keeps the price of the day before.
  int64_t price = week.IsMatchingDate() ? 0 : week.todayInfo.price;
  std::array<float, days> heights{};
  // A top of 0 skips the loop, which avoids the division and leaves the line at the bottom.
  for (int day = 0; day < days && top > 0; ++day) {
    if (auto* entry = week.FindByDate(WeeklyPrice::DateBefore(days - 1 - day))) price = entry->price;
    // With a top of 1000, a price of 750 gives 0.5, and 500 or less gives 0.
    heights[day] = static_cast<float>(std::clamp(2 * static_cast<double>(price) / top - 1, 0.0, 1.0));
  }
  return heights;
}

void AuctionGraphUI::Describe(Fields& f) {
  FIELDS(label_GoldGroup, label_DateGroup, label_GoldDesc, series, points, lines);
}

void AuctionGraphUI::OnCreate() {
  constexpr StringId kPriceByDay{925223};
  UIUtil::SetLabel(object(), "Label_PriceDesc", kPriceByDay);
}

void AuctionGraphUI::Reset() {
  for (const auto& label : label_GoldGroup) UIUtil::SetLabel(label, "--");
  // Label 0 is today, whereas point 0 is the oldest day.
  for (int i = 0; i < days; ++i) UIUtil::SetLabel(label_DateGroup[i], DateTime::Now().AddDays(-i).ToString("MM.dd"));
  UIUtil::SetLabel(label_GoldDesc, "--");
  UIUtil::SetActive(series, false);
}

void AuctionGraphUI::Apply(const WeeklyPrice& graphData) {
  constexpr StringId kInGold{925224};
  Reset();
  const WeeklyPrice::DayInfo& top = TopDay(graphData);
  auto part = [&](float rate) { return static_cast<int64_t>(static_cast<float>(top.price) * rate); };
  // On the scale of Heights these prices stand at about 1, 0.66 and 0.32 of the plot.
  std::array marks{top.price, part(0.83f), part(0.66f)};
  for (int i = 0; i < Count(marks); ++i) {
    UIUtil::SetLabel(label_GoldGroup[i], GetMoneyText(marks[i] / top.staticCost()));
  }
  UIUtil::SetLabel(label_GoldDesc, GetStringFormat(kInGold, GetMoneyText(top.staticCost())));
  heights_ = Heights(graphData);
  UIUtil::SetActive(series, true);
  UpdateSeries();
}

void AuctionGraphUI::OnLateUpdate() {
  // The size of the window may have changed.
  if (size_ != Vec2(series->width(), series->height())) UpdateSeries();
}

void AuctionGraphUI::UpdateSeries() {
  size_ = {series->width(), series->height()};
  for (int day = 0; day < days; ++day) {
    // Subtracting 0.5 moves the origin to the centre: in a plot of 700 by 200, day 0 at height 1
    // lands at (-300, 100).
    Vec3 to((Vec2((day + 0.5f) / days, heights_[day]) - 0.5f) * size_, 0);
    points[day]->object().localPosition = to;
    if (day == 0) continue;
    Vec3 from = points[day - 1]->object().localPosition;
    Sprite& line = *lines[day - 1];
    // The sprite is stretched to the gap between two points, set midway and turned to the slope.
    line.SetWidth(glm::distance(from, to));
    line.object().localPosition = (from + to) / 2.f;
    line.object().SetLocalAngles({0, 0, glm::degrees(std::atan2(to.y - from.y, to.x - from.x))});
  }
}
