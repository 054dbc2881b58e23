#include "social/friends/requests/FriendRelationSceneUI.h"

#include "app/sound/AppSound.h"
#include "engine/layout/Template.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/ScrollView.h"
#include "engine/ui/Toggle.h"
#include "engine/ui/WrapContent.h"
#include "social/friends/FriendManager.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("Friend/FriendRelationSceneUI", FriendRelationSceneUI)

namespace {

/// Indexed by tab.
constexpr struct {
  FriendType list;
  StringId emptyText;
} kTabs[] = {{FriendType::Recommend, StringId{961042}},
             {FriendType::Respond, StringId{961043}},
             {FriendType::Request, StringId{961044}}};

}  // namespace

void FriendRelationSceneUI::Describe(Fields& f) {
  FIELDS(scroll, Grid, toggle, label_empty);
  f("OnToggleRecommand", this, [this] { OnToggle(Type::Recommend); });
  f("OnToggleReceive", this, [this] { OnToggle(Type::Receive); });
  f("OnToggleSend", this, [this] { OnToggle(Type::Request); });
}

void FriendRelationSceneUI::Init() { Grid->onFill = {this, &FriendRelationSceneUI::Fill}; }

FriendRelationSceneUI::Type FriendRelationSceneUI::GetType() const {
  for (Type type : {Type::Recommend, Type::Receive, Type::Request}) {
    if (At(toggle, type)->value()) return type;
  }
  return Type::Receive;
}

void FriendRelationSceneUI::SetFriendList(Type type) {
  int count = FriendManager::Inst().GetFriends(At(kTabs, type).list).friendCount();
  UIUtil::SetLabel(label_empty, At(kTabs, type).emptyText);
  UIUtil::SetActive(label_empty, count == 0);
  Grid->SetCount(count);
}

void FriendRelationSceneUI::OnToggle(Type type) {
  AppSound::PlayUISound(UIEffectSound::Ok);
  scroll->ResetPosition();
  SetFriendList(type);
}

void FriendRelationSceneUI::Fill(Object& row, int /*place*/, int index) {
  FriendType list = At(kTabs, GetType()).list;
  row.Get<FriendRelationListItem>()->Apply(At(FriendManager::Inst().GetFriends(list).friends, index), list, actions);
}
