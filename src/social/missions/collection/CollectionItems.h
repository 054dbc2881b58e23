#pragma once

#include "cards/collection/CollectionManager.h"
#include "ui/screens/UIBase.h"

class Label;
class Picture;
class ProgressBar;
class Sprite;

/// A club or a league in the collection book.
class CollectionGroupItem : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Apply(const CollectionGroup& collectionlist, Callback<int> action);
  void Select(int chosenGroup);
  void OnClick();

 private:
  Ref<Label> label_name;
  Ref<Picture> texture_logo;
  Ref<Sprite> sprite_teamcolor;
  Ref<Object> select, notice;
  Callback<int> clickAction;
  int groupNo = 0;
};

/// A theme of the collection book, a list of players whose cards the user collects: how many of them the user has, and
/// the reward.
class CollectionThemaItem : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Apply(const CollectionData& data, Callback<const CollectionData&> action);
  void OnClickItem();

 private:
  Ref<Label> label_title, label_desc, label_curValue, label_maxValue;
  Ref<ProgressBar> slider_value;
  Ref<Picture> texture_player;
  Ref<Object> complete, waiting;
  Ref<Sprite> sprite_Bg;
  Callback<const CollectionData&> clickAction;
  int themeID = 0;
};
