#pragma once

#include "social/trophies/TrophyFace.h"
#include "ui/screens/UIBase.h"

struct TrophyTBLData;

/// One trophy on the shelves of the room.
class TrophyRoomItem : public UIBase {
 public:
  void Describe(Fields& f) override;
  void ApplyTrophy(const TrophyTBLData& row, Callback<int> onClick);

 private:
  void OnClickItem();

  TrophyFace face;
  Ref<Label> label_Total;
  int UID = -1;
  Callback<int> onClickTrophyItem;
};

/// The shelves of the trophy room, which show one page of the trophies.
class TrophyRoomPageUI : public UIBase {
 public:
  void Describe(Fields& f) override { FIELD(lstTrophyItem); }
  /// Shows the trophies of the table from this index on.
  void Apply(int firstIndex, const Callback<int>& onClick);

 private:
  std::vector<Ref<TrophyRoomItem>> lstTrophyItem;
};
