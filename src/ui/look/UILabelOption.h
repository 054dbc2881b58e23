#pragma once

class Label;

/// Gives a label one of the looks of the label option table.
class UILabelOption : public Component {
 public:
  void Describe(Fields& f) override;
  void Refresh();
  /// Switching the look off does not change the label back.
  void SetIsUsed(bool bUsed);
  void SetOptionID(int uID);
  bool isValid() const { return isUsed; }

  bool isUsed = false;
  int labelOptionID = 0;
  Ref<Label> uiLabel;

 private:
  void OnCreate() override;
};
