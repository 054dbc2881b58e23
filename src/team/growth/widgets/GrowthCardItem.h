#pragma once

#include "cards/widgets/CardItem.h"

class ExpGauge;
class Label;

/// A small card with what the growth tabs say about it. `ApplyPlayer` hides all of that; each setter shows its part.
class GrowthCardItem : public Unit::CardItem {
 public:
  void Describe(Fields& f) override;
  void ApplyPlayer(const Ptr<PlayerBase>& player) override;

  void SetExp(double percent, const Text& caption = {});
  void SetPrice(int64_t price);
  void SetCaption(const Text& caption);
  /// Shows what the card adds to the chance of an enchant, if it is of the same player as the card that is to grow.
  void Set_AdditionalRate(bool isEqualPlayer);

  Ref<ExpGauge> gauge;

 private:
  Ref<Object> go_Price, go_AdditionalRate;
  Ref<Label> label_Price, label_Caption, label_AdditionalRateValue;
};
