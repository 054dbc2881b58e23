#include "social/club/house/ClubMainSceneUI.h"

#include "engine/layout/Template.h"
#include "engine/scene/FieldList.h"
#include "social/club/community/ClubMainNoticeUI.h"
#include "social/club/house/ClubMainButtonUI.h"
#include "social/club/house/ClubMainMyInfoUI.h"
#include "ui/screens/RefreshUI.h"

TEMPLATE("Club/ClubMainSceneUI", ClubMainSceneUI)

namespace {

constexpr const char* kNoticeKey = "Club_Notice";

}  // namespace

void ClubMainSceneUI::Describe(Fields& f) { FIELDS(uiButton, uiNotice, uiMyInfo); }

void ClubMainSceneUI::Init() {
  uiButton->Init();
  uiNotice->Init();
  uiMyInfo->Init();
  uiMyInfo->onClickSetup = {this, [this] { onClickSetup(); }};
  uiMyInfo->onMemberControll = {this,
                                [this](ClubMemberControllMenuType type, int key) { onMemberControll(type, key); }};
  RefreshUI::Register(kNoticeKey, RefreshType::Club_Notice, {uiNotice.get(), &ClubMainNoticeUI::Apply});
}

void ClubMainSceneUI::Clear() {
  uiNotice->Clear();
  RefreshUI::Remove(kNoticeKey);
}

void ClubMainSceneUI::Refresh() {
  uiButton->Refresh();
  uiNotice->Apply();
  uiMyInfo->Apply();
}

void ClubMainSceneUI::RefreshInfoList() {
  uiMyInfo->RefreshList();
  uiButton->RefreshClubJoinState();
}

void ClubMainSceneUI::RefreshOnline() { uiMyInfo->RefreshList(); }
void ClubMainSceneUI::RefreshBuffInfo() { uiMyInfo->RefreshBuffInfo(); }
void ClubMainSceneUI::RefreshBattleInfo() {
  uiMyInfo->RefreshBattleInfo();
  uiButton->RefreshClubWarState();
}
