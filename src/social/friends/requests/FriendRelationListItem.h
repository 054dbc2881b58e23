#pragma once

#include "social/friends/widgets/FriendRowUI.h"

enum class FriendType : int;

/// One user who may become a friend. The buttons depend on the list: a request sent, a request received or a
/// recommendation.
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
