#pragma once

#include "ui/screens/UIBase.h"
#include "user/items/ItemDatas.h"

class CountUI;
class Label;
class Picture;
class ScrollView;
class WrapContent;

/// A stack of items, and how many of them the user chooses to use. Lessons, which teach a pitch or a position, can only
/// be chosen one at a time.
class MyPlayerGrowAddItemUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  /// `isPoint` is true for items that give play points. Of these, the user can choose any number.
  void Apply(const ItemDatas& choice, bool isPoint, bool isSelected);

  /// Gets the new number.
  Callback<int> onChange;
  Callback<> onClickSelectItem;

 private:
  void OnAskCount(int count);
  void OnClickItem() { onClickSelectItem(); }

  Ref<Picture> texture_Icon;
  Ref<Label> label_Name, label_Owned;
  Ref<Object> select;
  Ref<CountUI> input_Count;
  int owned = 0;
};

/// The user's items that make a created player better.
class MyPlayerGrowAddUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Init() override;
  /// With `isPoint`, lists items that give play points; otherwise lessons for pitchers or for fielders.
  void Apply(bool isPoint, bool isPitcher, const std::vector<Ptr<ItemData>>& items);

  bool hasItems() const { return !choices.empty(); }
  /// The stacks from which the user wants to use items.
  std::vector<ItemDatas> GetChoiceItemDatas() const;

  Callback<> onClickSelect;

 private:
  void FillRow(Object& row, int wrapIndex, int index);
  void Choose(int index, int count);

  Ref<ScrollView> uiScrollView;
  Ref<WrapContent> uiWrapContent;
  Ref<Label> label_Desc, label_EmptyDesc;
  std::vector<ItemDatas> choices;
  bool isPoint = true;
};
