#pragma once

#include "crafting/myplayer/MyPlayerBase.h"
#include "crafting/myplayer/view/MyPlayer3DModelUI.h"

class Button;
class Label;
class MyPlayer3DPicture;
class MyPlayerMainSettingUI;
class MyPlayerPreviewUI;
class Sprite;

/// Where a player is designed. Every choice goes to the working card of `MyPlayerManager` and shows on him at once.
class MyPlayerManufactureSceneUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Init() override;
  /// Begins a new design.
  void Apply();
  /// Stops the camera and the player.
  void ResetAll();

  /// Takes the price.
  Callback<int, int> onClick_ManufactureOK;

 private:
  /// A name, a club and a number are what he cannot do without.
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
