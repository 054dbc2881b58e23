#pragma once

#include "economy/market/WeeklyPrice.h"
#include "ui/screens/UIBase.h"

class Label;
class Sprite;

/// A card's market price over the last seven days, as a line between half the highest price and the highest.
class AuctionGraphUI : public UIBase {
 public:
  static constexpr int days = Auction::WeeklyPrice::days;

  /// From the oldest day on: 0 at the foot of the axis, 1 at its top.
  static std::array<float, days> Heights(const Auction::WeeklyPrice& week);

  void Describe(Fields& f) override;
  void Init() override { SetStaticUI(); }
  void SetStaticUI();
  void Apply(const Auction::WeeklyPrice& graphData);
  /// Shows the dates and no prices.
  void Reset();

 protected:
  void OnLateUpdate() override;

 private:
  void UpdateSeries();

  /// From the top.
  std::array<Ref<Label>, 3> label_GoldGroup;
  /// From today back.
  std::array<Ref<Label>, days> label_DateGroup;
  Ref<Label> label_GoldDesc;
  /// As large as the plot, with the points and lines at its centre.
  Ref<Sprite> series;
  std::array<Ref<Sprite>, days> points;
  std::array<Ref<Sprite>, days - 1> lines;

  std::array<float, days> heights_{};
  /// Of the plot when the line was drawn.
  Vec2 size_{0};
};
