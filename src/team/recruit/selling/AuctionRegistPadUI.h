#pragma once

#include "ui/screens/UIBase.h"

class Button;

/// The keys for typing a price: ten digits, and one key each for the lowest and the highest price.
class AuctionRegistPadUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Init() override;

  Callback<int> onClickDigit;
  Callback<> onClickLow, onClickHigh;

 private:
  /// The keys of the digits 0 to 9.
  std::array<Ref<Button>, 10> keys;
  Ref<Button> padLow, padHigh;
};
