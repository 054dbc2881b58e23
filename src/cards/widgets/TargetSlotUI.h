#pragma once

class Button;
class DualCardItem;
class ExpGauge;
class Label;
class PlayerBase;

/// The card that the user has chosen in a growth tab, large, with the button that leads to the next step.
class TargetSlotUI : public Component {
 public:
  /// Layouts set `onSelect`, the string ids `emptyText` and `selectText`, and `hasGauge`.
  void Describe(Fields& f) override;
  /// Null empties it and disables the button.
  void SelectTarget(const Ptr<PlayerBase>& player);
  void DeselectTarget() { SelectTarget(nullptr); }

  Event onSelect;
  Ref<DualCardItem> dualCardItem;
  Ref<ExpGauge> gauge;
  Ref<Button> btn_Select;

 private:
  void OnClickSelect() { onSelect.Raise(object()); }

  Ref<Label> label_Name, label_SlotDesc, label_BtnSelect;
  StringId emptyText{925603}, selectText{929162};
  bool hasGauge = true;
};
