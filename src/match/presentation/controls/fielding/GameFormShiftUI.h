#pragma once

#include "engine/ui/Label.h"
#include "engine/ui/Sprite.h"
#include "match/presentation/hosts/PlayScreen.h"

class Button;
class GameFormShiftItem;

/// Shows how the fielders stand. Before a pitch, the user whose team is in the field may open a list and shift them.
class GameFormShiftUI : public PlayScreen {
 public:
  void Describe(Fields& f) override;
  void Init() override;

 private:
  struct MainButton {
    Ref<Button> button_Object;
    Ref<Sprite> sprite_Button, sprite_Icon, sprite_NameBG_A, sprite_NameBG_N;
    Ref<Label> label_GroupName, label_FormName;
    RECORD_FIELDS(button_Object, sprite_Button, sprite_Icon, sprite_NameBG_A, sprite_NameBG_N, label_GroupName,
                  label_FormName)
  };

  bool IsShownIn(StateType state) const override;
  void Apply() override;
  static bool isAuto();
  void ApplyMainButton();
  void ApplyList();
  void ApplyItem(int formID);
  void OnClickButton() { object_List->SetActive(!object_List->activeSelf()); }
  void OnClickItem(int formID);
  void OnCloseList() { object_List->SetActive(false); }

  MainButton mainButton;
  Ref<Object> object_List;
  std::vector<Ref<GameFormShiftItem>> shiftItems;
};
