#pragma once

#include "cards/PlayerEnums.h"

class Label;
class Toggle;

/// One key of a position pad: a toggle for a position or a group of positions.
class PlayerPositionPadKeyUI : public Component {
 public:
  NESTED_ENUM(KeyType, int, All, All_P, All_B, DH, C, FB, SB, TB, SS, LF, CF, RF, SP, RP, CP, Max)
  /// Called with the key and whether it is on now.
  using dgOnClickPadKey = Callback<KeyType, bool>;

  /// `None` for a group.
  static PlayerPosition ConvertBy(KeyType key);

  void Describe(Fields& f) override;
  void Setting(KeyType key, dgOnClickPadKey click);
  bool isSelected() const;
  void OnClickPad();
  void OnValuePad(bool value);

  KeyType keyType = KeyType::All;
  dgOnClickPadKey onClick;

 private:
  void SetPositionName();

  Ref<Toggle> toggle;
  Ref<Label> label_Select, label_toggle;
};
