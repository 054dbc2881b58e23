#pragma once

#include "ui/screens/UIBase.h"

class Label;
class ProgressBar;
class Sprite;
struct VersusInfo;

/// The user's points within his class as a bar, with a mark at each zone that the class has.
class ClassBarUI : public UIBase {
 public:
  /// Shares of the bar.
  struct Marks {
    float points;
    std::optional<float> demotion, promotion;
  };

  void Describe(Fields& f) override;
  /// Inside a zone it names what the next match is played for in place of the points.
  void Apply(const VersusInfo& info, const Marks& marks);

 private:
  Ref<Label> label_RankingPoint;
  Ref<Sprite> sprite_CurrPoint;
  /// The thumbs of the last two are the marks.
  Ref<ProgressBar> pb_RankingPoint, pb_Degrade, pb_Upgrade;
};
