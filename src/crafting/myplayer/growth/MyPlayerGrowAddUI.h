#pragma once

#include "economy/items/ItemDatas.h"
#include "ui/screens/UIBase.h"

class CountUI;
class Label;
class Picture;
class ScrollView;
class WrapContent;

/// A stack of items: how many to use, or the one to learn from.
class MyPlayerGrowAddItemUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  /// `isPoint`: any number of it can be used.
  void Apply(const ItemDatas& choice, bool isPoint, bool isSelected);

  /// Takes the new number.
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

/// The items that a user-created player can grow with.
class MyPlayerGrowAddUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Init() override;
  /// `isPoint`: items that give play points; else the lessons of a pitcher or a fielder.
  void Apply(bool isPoint, bool isPitcher, const std::vector<Ptr<ItemData>>& items);

  bool hasItems() const { return !choices.empty(); }
  /// Those of which some shall be used.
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
