#include "social/club/house/ClubMainMyInfoUI.h"

#include "engine/layout/Template.h"
#include "engine/scene/FieldList.h"
#include "social/club/buffs/ClubMainBuffInfoUI.h"
#include "social/club/house/ClubMyInfoListUI.h"
#include "social/club/members/ClubMainMemberUI.h"
#include "social/club/war/ClubBattleInfoUI.h"

TEMPLATE("Club/House/MyInfoUI", ClubMainMyInfoUI)

void ClubMainMyInfoUI::Describe(Fields& f) { FIELDS(uiInfoList, uiBuffInfo, uiMembers, uiBattleInfo); }

void ClubMainMyInfoUI::Init() {
  uiInfoList->Init();
  uiInfoList->onClickSetup = {this, [this] { onClickSetup(); }};
  uiBuffInfo->Init();
  uiMembers->Init();
  uiMembers->onMemeberControll = {this,
                                  [this](ClubMemberControllMenuType type, int key) { onMemberControll(type, key); }};
  uiBattleInfo->Init();
}

void ClubMainMyInfoUI::Clear() {
  uiInfoList->Clear();
  uiBuffInfo->Clear();
  uiBattleInfo->Clear();
}

void ClubMainMyInfoUI::Apply() {
  uiInfoList->Apply();
  uiBuffInfo->Apply();
  uiMembers->Refresh();
  uiBattleInfo->Apply();
}

void ClubMainMyInfoUI::RefreshList() { uiInfoList->Apply(); }
void ClubMainMyInfoUI::RefreshBuffInfo() { uiBuffInfo->Apply(); }
void ClubMainMyInfoUI::RefreshBattleInfo() { uiBattleInfo->Apply(); }
