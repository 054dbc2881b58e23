#pragma once

#include "ui/screens/UIBase.h"

class Button;
class EquipExchangeData;
class Label;
class ProgressBar;
enum class EquipExchangeType : int;
namespace Unit {
class ItemUnitUI;
}

/// A slot of the equipment exchange, where spare pieces give points towards a reward: it shows the reward, the user's
/// points, and a preview of what the chosen pieces would add.
class EquipExchangeItemUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Apply(const EquipExchangeData& data);
  /// Moves the preview in a few steps to the user's points plus `addPoint`.
  void RefreshAddPoint(int addPoint);
  void SetSelect(bool active);

  Callback<EquipExchangeType, int> onSelect, onExchange;

 protected:
  void OnLateUpdate() override;

 private:
  /// Null if the exchange no longer has the slot, because the event that added it is over.
  EquipExchangeData* data() const;
  void MovePreview(const EquipExchangeData& data);
  void ShowPoints(const EquipExchangeData& data);

  Ref<Unit::ItemUnitUI> itemUIs;
  Ref<Object> go_SelectBG;
  Ref<Label> label_ProgressInfo;
  /// The user's own points, and behind them the longer bar of the preview.
  Ref<ProgressBar> pb_ExchangePoint, slider_AddPoint;
  Ref<Button> button_Exchange;
  EquipExchangeType kind_{};
  int index_ = 0;
  int addPoint = 0;
  float currPoint = 0, targetPoint = 0, sliderVelocity = 0;
  /// True while the preview is on its way to `targetPoint`.
  bool isChange = false;
};
