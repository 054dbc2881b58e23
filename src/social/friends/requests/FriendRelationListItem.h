#pragma once

#include "social/friends/widgets/FriendRowUI.h"

enum class FriendType : int;

/// One user who may become a friend, with the buttons that fit the list in which they stand.
class FriendRelationListItem : public FriendRowUI {
 public:
  struct Actions {
    Callback<Ptr<FriendData>> onCancel, onAccept, onDelete, onRequest;
  };

  void Describe(Fields& f) override;
  void Apply(Ptr<FriendData> user, FriendType type, const Actions& newActions);

 private:
  void Do(const Callback<Ptr<FriendData>>& action);

  Ref<Object> btn_Cancel, btn_Accept, btn_Delete, btn_Request;
  Actions actions;
};
