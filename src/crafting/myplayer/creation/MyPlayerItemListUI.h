#pragma once

#include "crafting/myplayer/MyPlayerBase.h"
#include "ui/screens/UIBase.h"

class Label;

/// One option of a list.
class MyPlayerSelectItemUI : public UIBase {
 public:
  static constexpr int kRandom = -1;

  void Describe(Fields& f) override;
  void Apply(int index, StringId name);

  Callback<int> onClickItem;

 private:
  void OnClickItem() { onClickItem(index); }

  Ref<Label> label_Content;
  int index = kRandom;
};

/// The options of one choice. A pick goes to the player in creation at once.
class MyPlayerItemListUI : public UIBase {
 public:
  void Describe(Fields&) override {}
  /// Opens it for that choice, or closes it when it is open.
  void Apply(MyCostumeType type);
  void OnClose() { SetActive(false); }

  /// Takes what the choice now shows; "random" keeps its secret.
  Callback<StringId> onClickItem;

 private:
  void OnClickItem(int index);

  std::vector<Ref<MyPlayerSelectItemUI>> items;
  std::vector<StringId> names;
  MyCostumeType selectType = MyCostumeType::NONE;
};
