#pragma once

#include "social/friends/requests/FriendRelationListItem.h"

class ScrollView;
class Toggle;
class WrapContent;

GAME_ENUM(FriendRelationTab, int, Recommend, Receive, Request)

/// The users who may become friends: recommendations, requests received and requests sent, each under a tab.
class FriendRelationSceneUI : public UIBase {
 public:
  using Type = FriendRelationTab;

  void Describe(Fields& f) override;
  void Init() override;

  /// Redraws the list of the current tab.
  void Apply() { SetFriendList(GetType()); }
  Type GetType() const;

  FriendRelationListItem::Actions actions;

 private:
  void SetFriendList(Type type);
  void OnToggle(Type type);
  void Fill(Object& row, int place, int index);

  Ref<ScrollView> scroll;
  Ref<WrapContent> Grid;
  std::vector<Ref<Toggle>> toggle;
  Ref<Label> label_empty;
};
