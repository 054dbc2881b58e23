#include "social/friends/list/FriendListSceneUI.h"

#include "app/sound/AppSound.h"
#include "engine/layout/Template.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/WrapContent.h"
#include "social/friends/FriendManager.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("Friend/FriendListSceneUI", FriendListSceneUI)

static const FriendList& Friends() { return FriendManager::Inst().GetFriends(FriendType::Accept); }

void FriendListSceneUI::Describe(Fields& f) {
  FIELDS(Grid, label_Empty);
  METHOD(OnSendAll);
  METHOD(OnReceiveAll);
}

void FriendListSceneUI::Init() { Grid->onFill = {this, &FriendListSceneUI::Fill}; }

void FriendListSceneUI::Apply() {
  UIUtil::SetActive(label_Empty, Friends().friendCount() == 0);
  Grid->SetCount(Friends().friendCount());
}

void FriendListSceneUI::Refresh() { Grid->Refill(); }

void FriendListSceneUI::Fill(Object& row, int /*place*/, int index) {
  row.Get<FriendListItem>()->Apply(At(Friends().friends, index), actions);
}

void FriendListSceneUI::OnSendAll() {
  AppSound::PlayUISound(UIEffectSound::Ok);
  onSendAll();
}

void FriendListSceneUI::OnReceiveAll() {
  AppSound::PlayUISound(UIEffectSound::Ok);
  onReceiveAll();
}
