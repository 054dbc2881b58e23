#include "social/friends/requests/FriendRelationListItem.h"

#include "app/sound/AppSound.h"
#include "engine/layout/Template.h"
#include "engine/scene/FieldList.h"
#include "social/friends/FriendData.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("Friend/FriendRelationListItem", FriendRelationListItem)

void FriendRelationListItem::Describe(Fields& f) {
  FriendRowUI::Describe(f);
  FIELDS(btn_Cancel, btn_Accept, btn_Delete, btn_Request);
  f("OnCancel", this, [this] { Do(actions.onCancel); });
  f("OnAccept", this, [this] { Do(actions.onAccept); });
  f("OnDelete", this, [this] { Do(actions.onDelete); });
  f("OnRequest", this, [this] { Do(actions.onRequest); });
}

void FriendRelationListItem::Apply(Ptr<FriendData> user, FriendType type, const Actions& newActions) {
  actions = newActions;
  ShowUser(std::move(user));
  UIUtil::SetActive(btn_Cancel, type == FriendType::Request);
  UIUtil::SetActive(btn_Accept, type == FriendType::Respond);
  UIUtil::SetActive(btn_Delete, type == FriendType::Respond);
  UIUtil::SetActive(btn_Request, type == FriendType::Recommend);
}

void FriendRelationListItem::Do(const Callback<Ptr<FriendData>>& action) {
  AppSound::PlayUISound(UIEffectSound::Ok);
  action(data);
}
