#pragma once

#include "engine/ui/Label.h"
#include "engine/ui/Sprite.h"
#include "ui/screens/UIBase.h"

class Toggle;
struct FormationData;

/// One entry of the list of formations, each of which says where the fielders stand before a pitch.
class GameFormShiftItem : public UIBase {
 public:
  /// The entry that leaves the choice to the computer.
  static constexpr int kAutomatic = 0;

  void Describe(Fields& f) override;
  void SetDefault();
  /// Shows a formation; without one the entry is hidden.
  void SetFormation(const FormationData* formation);
  void SetSelected(bool value);
  void SetAuto(bool isAuto);

  int formID = -1;
  Callback<int> onClickItem;

 private:
  void OnClickItem() { onClickItem(formID); }

  Ref<Toggle> toggle_Object;
  Ref<Sprite> sprite_Icon, sprite_AutoBG;
  Ref<Label> label_FormName;
  /// Marks a formation that the computer may choose.
  Ref<Object> object_Auto;
  Ref<Object> go_Eff_AutoSpriteAnim, go_Eff_AutoBlink;
};
