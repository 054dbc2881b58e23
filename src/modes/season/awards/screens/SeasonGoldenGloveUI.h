#pragma once

#include "ui/screens/UIBase.h"

class GoldenGloveCardInfoUI;
class Label;
class RewardRowUI;
namespace Season {
struct AwardPrize;
}

/// The holders of the golden gloves, which go to the best player of each position, on a picture of the field; and
/// beside it what the user's team earns with its own.
class SeasonGoldenGloveUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Apply(const Season::AwardPrize& prize);

 private:
  Ref<GoldenGloveCardInfoUI> uiPlayerCardInfo;
  Ref<Label> label_Title, label_rewardcount, label_rewardvalue, label_FinalMyAwardPoint;
  Ref<RewardRowUI> uxItemslot;
};
