#pragma once

#include "cards/myplayer/MyPlayerBase.h"
#include "ui/screens/UIBase.h"

class Label;

/// One option in a list.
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

/// Lists the options for one thing about a new player, such as his face or delivery. A tap gives him the option at
/// once.
class MyPlayerItemListUI : public UIBase {
 public:
  void Describe(Fields&) override {}
  /// Opens the list for that choice, or closes it if it is open.
  void Apply(MyCostumeType type);
  void OnClose() { SetActive(false); }

  /// Gets the name of the chosen option; -1 after "random", which doesn't reveal the result.
  Callback<StringId> onClickItem;

 private:
  void OnClickItem(int index);

  std::vector<Ref<MyPlayerSelectItemUI>> items;
  std::vector<StringId> names;
  MyCostumeType selectType = MyCostumeType::NONE;
};
