#pragma once

class Label;
class Sprite;

/// A button with its price, and during an event also with the usual price, struck through.
class TriggerBtnUI : public Component {
 public:
  /// `Coin` stands for the coins of the capsule machine.
  NESTED_ENUM(MoneyType, int, Gold, Diamond, Coin)

  void Describe(Fields& f) override;
  /// Shows `originMoney` as the usual price, if it is higher than the cost.
  void Apply(MoneyType type, const Text& name, int64_t costMoney, int64_t originMoney = 0);
  /// Shows a text instead of the price.
  void SetCostText(const Text& cost);

 private:
  Ref<Object> goEvt;
  Ref<Label> txtName, txtOriginMoney, txtCostMoney;
  Ref<Sprite> spMoneyIcon;
};
