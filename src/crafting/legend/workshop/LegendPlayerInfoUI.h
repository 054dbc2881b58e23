#pragma once

#include "ui/screens/UIBase.h"

class DualCardItem;
class Label;
class ToolTip;
struct LegendPlayerTBLData;
namespace Unit {
class PlayerRecordUI;
}

/// The card that will be made, with the honours and the career of its player.
class LegendPlayerInfoUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  /// Shows the card with that id: a legend card or a top card, whichever type the user is viewing.
  void Apply(int legendUID);

 private:
  void ApplyHonours(const LegendPlayerTBLData& legend);

  Ref<DualCardItem> dualCard;
  Ref<Label> label_HallofFame, label_MVP, label_GoldGlove, label_POM, label_AllStar, label_retiredNumber;
  Ref<ToolTip> toolTip_SpecialFunc;
  Ref<Unit::PlayerRecordUI> recordUI;
};
