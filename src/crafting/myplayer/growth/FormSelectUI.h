#pragma once

#include "cards/myplayer/MyPlayerBase.h"
#include "ui/screens/UIBase.h"

class Button;
class DropBoxListUI;
class Label;
class MyPlayer3DPicture;
class Picture;
class ScrollView;
class Toggle;
class WrapContent;
struct ChargeFormData;

/// A special motion is a delivery or a batting stance that replaces the player's usual one. This row shows one, and
/// says whether it is in use, ready to use or for sale.
class FormSelectItemUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Apply(const ChargeFormData& form, const MyPlayerBase& player, bool isAllTab, bool isSelected);

  Callback<> onClickForm;

 private:
  void OnClickForm() { onClickForm(); }

  Ref<Picture> texture_Icon;
  Ref<Label> label_Name, label_Apply;
  Ref<Object> sprite_NewIcon, sprite_Select;
};

/// The special motions: one tab lists those that the user owns, the other those that are sold. The 3D picture shows the
/// player with the selected one.
class FormSelectUI : public UIBase {
 public:
  NESTED_ENUM(Type, int, None = -1, Have, All, Max)

  void Describe(Fields& f) override;
  void Init() override;
  /// Opens the tab of the owned motions, and selects the one that the player uses.
  void Apply(const Ptr<MyPlayerBase>& player);

  /// Gets the motion that the player is to use.
  Callback<int> onClickChangeForm;

 private:
  std::vector<const ChargeFormData*> GetItemData() const;
  std::vector<StringId> StyleNames() const;

  void OnClickHaveType() { SetTab(Type::Have); }
  void OnClickAllType() { SetTab(Type::All); }
  void OnClickDropBox();
  void SetTab(Type type);
  void ShowList();
  /// Only a motion that is in the list can be bought or used.
  void SetOkEnable();
  void FillCell(Object& cell, int wrapIndex, int index);
  void OnClickForm(const ChargeFormData& form);
  void OnClickOK();
  void WearForm(const ChargeFormData& form);
  void BuyMotion(const ChargeFormData& form);

  Ref<MyPlayer3DPicture> texture_3DArea;
  std::vector<Ref<Toggle>> toggle_Type;
  Ref<Button> btn_FormOk;
  Ref<Label> label_OK, label_SelectType, label_Empty;
  Ref<Object> go_DropList;
  std::vector<Ref<DropBoxListUI>> lstDropList;
  Ref<ScrollView> scroll_Form;
  Ref<WrapContent> uiWrapContent;

  Ptr<MyPlayerBase> myPlayerBase;
  Type selectTabType = Type::Have;
  /// The index of the style whose motions are listed.
  int selectIndex = 0;
  std::vector<const ChargeFormData*> forms;
  const ChargeFormData* selectData = nullptr;
};
