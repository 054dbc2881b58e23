#pragma once

#include "ui/screens/UIBase.h"

class GoldenGloveCardInfoUI;
class Label;
class RewardRowUI;
namespace Season {
struct AwardPrize;
}

/// The golden gloves, one for the best player of each position: shows the winners on a picture of the field, and beside
/// it what the user's team earns by its own winners.
class SeasonGoldenGloveUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Apply(const Season::AwardPrize& prize);

 private:
  Ref<GoldenGloveCardInfoUI> uiPlayerCardInfo;
  Ref<Label> label_Title, label_rewardcount, label_rewardvalue, label_FinalMyAwardPoint;
  Ref<RewardRowUI> uxItemslot;
};
