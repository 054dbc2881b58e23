#pragma once

#include "cards/widgets/CardItem.h"

class ExpGauge;
class Label;

/// A small card of the growth tabs, with additions such as its price. `ApplyPlayer` hides all additions; each setter
/// shows one.
class GrowthCardItem : public Unit::CardItem {
 public:
  void Describe(Fields& f) override;
  void ApplyPlayer(const Ptr<PlayerBase>& player) override;

  void SetExp(double percent, const Text& caption = {});
  void SetPrice(int64_t price);
  void SetCaption(const Text& caption);
  /// Shows by how much the card raises the chance of an enchant. Only a card of the same player as the one that is to
  /// grow does that.
  void Set_AdditionalRate(bool isEqualPlayer);

  Ref<ExpGauge> gauge;

 private:
  Ref<Object> go_Price, go_AdditionalRate;
  Ref<Label> label_Price, label_Caption, label_AdditionalRateValue;
};
