#pragma once

#include "economy/market/prices/WeeklyPrice.h"
#include "ui/screens/UIBase.h"

class Label;
class Sprite;

/// A card's market price over the last seven days. The axis runs from half the highest price to the highest.
class AuctionGraphUI : public UIBase {
 public:
  static constexpr int days = Auction::WeeklyPrice::days;

  /// The points of the line, from the oldest day on: 0 at the bottom of the axis, 1 at its top.
  static std::array<float, days> Heights(const Auction::WeeklyPrice& week);

  void Describe(Fields& f) override;
  void Apply(const Auction::WeeklyPrice& graphData);
  /// Shows the dates without any prices.
  void Reset();

 protected:
  void OnCreate() override;
  void OnLateUpdate() override;

 private:
  void UpdateSeries();

  /// The prices on the axis, from the top.
  std::array<Ref<Label>, 3> label_GoldGroup;
  /// The dates, from today back.
  std::array<Ref<Label>, days> label_DateGroup;
  Ref<Label> label_GoldDesc;
  /// A sprite that is as large as the plot; the points and lines are placed relative to its centre.
  Ref<Sprite> series;
  std::array<Ref<Sprite>, days> points;
  std::array<Ref<Sprite>, days - 1> lines;

  std::array<float, days> heights_{};
  /// The size of the plot when the line was drawn.
  Vec2 size_{0};
};
