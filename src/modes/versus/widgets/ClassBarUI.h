#pragma once

#include "ui/screens/UIBase.h"

class Label;
class ProgressBar;
class Sprite;
struct VersusInfo;

/// The user's points within their class, as a bar that also marks the zones of demotion and promotion.
class ClassBarUI : public UIBase {
 public:
  /// Places on the bar, from 0 to 1.
  struct Marks {
    float points;
    std::optional<float> demotion, promotion;
  };

  void Describe(Fields& f) override;
  /// The text names the user's points or, inside a zone, says that the next match is for promotion or against demotion.
  void Apply(const VersusInfo& info, const Marks& marks);

 private:
  Ref<Label> label_RankingPoint;
  Ref<Sprite> sprite_CurrPoint;
  /// The last two only show their thumbs, which mark the zones.
  Ref<ProgressBar> pb_RankingPoint, pb_Degrade, pb_Upgrade;
};
