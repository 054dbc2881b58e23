#pragma once

#include "team/growth/materials/MaterialChoice.h"
#include "ui/screens/UIBase.h"

class Label;
class ScrollView;
class Toggle;

/// The user gives up cards for the growth of another, and the game can pick these cards. This popup asks which clubs
/// and card kinds they may come from, and remembers the answer.
class AutoMaterialPopupUI : public UIBase {
 public:
  NESTED_ENUM(Type, int, Team, Card)

  /// `isInitAutoItems` forgets the last answer and begins with everything chosen.
  static Ref<AutoMaterialPopupUI> Open(Callback<const MaterialFilter&> onClickOk, bool isInitAutoItems);

  void Describe(Fields& f) override;
  void Init() override { InitSelectItems(); }
  bool Shuts() override;

 private:
  std::vector<int>& chosen() { return selectType == Type::Team ? filter_.teams : filter_.kinds; }
  void InitSelectItems();
  void ShowTab(Type type);
  void ApplyScroll();
  void SetAllBtnLabel();

  void OnClickTeam();
  void OnClickCardType();
  void OnClickItem(int index, bool isSelect);
  void OnClickAll();
  void OnClickOK();
  void OnClose() { SetActive(false); }

  std::array<Ref<Toggle>, 2> toggle_Title;
  Ref<Label> label_BtnAll;
  Ref<ScrollView> scroll;
  Ref<Object> go_ItemPrefab;
  std::vector<Ref<Object>> rows_;
  Type selectType = Type::Team;
  MaterialFilter filter_;
  Callback<const MaterialFilter&> onClickOk;
};
