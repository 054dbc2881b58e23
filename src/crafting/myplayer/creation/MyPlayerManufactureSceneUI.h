#pragma once

#include "cards/myplayer/MyPlayerBase.h"
#include "crafting/myplayer/view/MyPlayer3DModelUI.h"

class Button;
class Label;
class MyPlayer3DPicture;
class MyPlayerMainSettingUI;
class MyPlayerPreviewUI;
class Sprite;

/// The screen on which the user designs a player. Every choice changes `MyPlayerManager::myplayer`, and shows at once.
class MyPlayerManufactureSceneUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Init() override;
  /// Begins a new design.
  void Apply();
  /// Hides the player's picture, and makes the design blank.
  void ResetAll();

  /// Called with the kind of money and the price.
  Callback<int, int> onClick_ManufactureOK;

 private:
  /// True if the player has a name, a club and a number, without which he can't be created.
  static bool IsComplete();

  void OnClickItem(MyCostumeType type);
  void OnCheckOpenItemList(MyCostumeType type, bool isOpenList);
  void OnClick_Tab(MyPlayerTabType tab);
  void OnClickPosition();
  void OnClick_Manufacture();
  void SetBlockCollider(bool isBlocked);
  void SetBtnEnable();
  void ApplyStat();

  Ref<MyPlayer3DPicture> texture_3DArea;
  Ref<Object> go_BlockCollider;
  Ref<MyPlayerMainSettingUI> myPlayerMainSettingUI;
  Ref<MyPlayerPreviewUI> uiPreview;
  Ref<Sprite> sprite_Cost;
  Ref<Label> label_Cost;
  Ref<Button> btn_OK;
  int costType = 0, costValue = 0;
};
