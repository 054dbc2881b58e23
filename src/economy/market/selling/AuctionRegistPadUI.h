#pragma once

#include "ui/screens/UIBase.h"

class Button;

/// The keys on which the user types a price: ten digits, the lowest and the highest price.
class AuctionRegistPadUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Init() override;

  Callback<int> onClickDigit;
  Callback<> onClickLow, onClickHigh;

 private:
  /// By their digit.
  std::array<Ref<Button>, 10> keys;
  Ref<Button> padLow, padHigh;
};
