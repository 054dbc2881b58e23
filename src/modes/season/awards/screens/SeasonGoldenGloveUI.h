#pragma once

#include "ui/screens/UIBase.h"

class GoldenGloveCardInfoUI;
class Label;
class RewardRowUI;
namespace Season {
struct AwardPrize;
}

/// The golden gloves on a field, beside what those of the user's team are worth.
class SeasonGoldenGloveUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Apply(const Season::AwardPrize& prize);

 private:
  Ref<GoldenGloveCardInfoUI> uiPlayerCardInfo;
  Ref<Label> label_Title, label_rewardcount, label_rewardvalue, label_FinalMyAwardPoint;
  Ref<RewardRowUI> uxItemslot;
};
