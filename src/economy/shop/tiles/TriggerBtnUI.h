#pragma once

class Label;
class Sprite;

/// What a buy button does and what that costs; during an event also the usual price, struck through.
class TriggerBtnUI : public Component {
 public:
  /// The coin is that of the capsules.
  NESTED_ENUM(MoneyType, int, Gold, Diamond, Coin)

  void Describe(Fields& f) override;
  /// An `originMoney` above the cost means that an event has lowered it.
  void Apply(MoneyType type, const Text& name, int64_t costMoney, int64_t originMoney = 0);
  /// In place of the sum.
  void SetCostText(const Text& cost);

 private:
  Ref<Object> goEvt;
  Ref<Label> txtName, txtOriginMoney, txtCostMoney;
  Ref<Sprite> spMoneyIcon;
};
