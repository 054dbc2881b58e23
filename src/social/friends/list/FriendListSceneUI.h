#pragma once

#include "social/friends/list/FriendListItem.h"

class WrapContent;

/// The friends one below the other, with buttons that exchange gifts with all of them.
class FriendListSceneUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Init() override;

  void Apply();
  /// Fills the rows again after gifts were exchanged. Call `Apply` instead if the number of friends has changed.
  void Refresh();

  FriendListItem::Actions actions;
  Callback<> onSendAll, onReceiveAll;

 private:
  void Fill(Object& row, int place, int index);
  void OnSendAll();
  void OnReceiveAll();

  Ref<WrapContent> Grid;
  Ref<Object> label_Empty;
};
