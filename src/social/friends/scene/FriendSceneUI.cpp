#include "social/friends/scene/FriendSceneUI.h"

#include "app/frame/Config.h"
#include "app/sound/AppSound.h"
#include "app/tables/constants/GameCommonTBL.h"
#include "app/text/TextUtility.h"
#include "cards/utility/ItemUtility.h"
#include "engine/layout/Template.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/TextInput.h"
#include "engine/ui/Toggle.h"
#include "platform/ServiceModule.h"
#include "platform/publisher/VaspManager.h"
#include "social/friends/FriendManager.h"
#include "ui/boxes/MessageUI.h"
#include "ui/screens/RefreshUI.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("Friend/FriendSceneUI", FriendSceneUI)

namespace {

constexpr const char* kFriendMileageRefresh = "Friend_Mileage";
constexpr StringId kMaintenance{990002};

}  // namespace

void FriendSceneUI::Describe(Fields& f) {
  HostSceneUI::Describe(f);
  FIELDS(toggle, label_friend, label_FriendPoint, input_friend, go_vasp, go_Requests);
  f("OnFriendList", this, [this] { OnTab(Tab::List); });
  f("OnFriendRelation", this, [this] { OnTab(Tab::relation); });
  METHOD(OnFriendInvite);
  METHOD(OnItemExchange);
  METHOD(OnSearchFriend);
  METHOD(OnVasp);
}

void FriendSceneUI::Init() {
  bool hasPlatform = Config::isQSL() && GameCommonTBL::GetData(GameCommonData::VASP_FRIEND_ON) == 1;
  UIUtil::SetActive(::At(toggle, Tab::Invite), hasPlatform);
  UIUtil::SetActive(go_vasp, hasPlatform);
  HostSceneUI::Init();
  RefreshUI::Register(kFriendMileageRefresh, RefreshType::Shop_Close, {this, &FriendSceneUI::RefreshFriendPoint});
}

void FriendSceneUI::Clear() {
  RefreshUI::Remove(kFriendMileageRefresh);
  UIManager::Clear();
}

void FriendSceneUI::RefreshFriendCount() {
  constexpr int kFriendCount = 961010;
  UIUtil::SetActive(go_Requests, FriendManager::Inst().GetFriends(FriendType::Respond).friendCount() > 0);
  UIUtil::SetLabel(label_friend, Manage::Utility::GetStringFormat(
                                     kFriendCount, FriendManager::Inst().GetFriends(FriendType::Accept).friendCount(),
                                     GameCommonTBL::GetData(GameCommonData::FriendListMax)));
}

void FriendSceneUI::RefreshFriendPoint() {
  UIUtil::SetLabel(label_FriendPoint,
                   std::to_string(Manage::Utility::GetMyItemCount(ITEM_EFFECT_CATEGORY::FriendPoint)));
}

void FriendSceneUI::CheckVaspEmergencyMode() {
  UIUtil::SetEnable(::At(toggle, Tab::Invite), !VaspManager::isEmergency);
}

void FriendSceneUI::ClearName() { input_friend->Set(""); }

std::string FriendSceneUI::PathOf(Tab type) {
  constexpr std::array kScreens{"FriendListSceneUI", "FriendInviteSceneUI", "FriendRelationSceneUI"};
  return Format("Friend/{0}", ::At(kScreens, type));
}

void FriendSceneUI::Light(Tab type) { ::At(toggle, type)->SetQuietly(true); }

void FriendSceneUI::OnTab(Tab type) {
  AppSound::PlayUISound(UIEffectSound::Ok);
  stateChange(type);
}

void FriendSceneUI::OnFriendInvite() {
  AppSound::PlayUISound(UIEffectSound::Ok);
  if (VaspManager::isEmergency) return MessageUI::Active(kMaintenance);
  stateChange(Tab::Invite);
}

void FriendSceneUI::OnItemExchange() {
  AppSound::PlayUISound(UIEffectSound::Ok);
  onItemExchange();
}

void FriendSceneUI::OnSearchFriend() { onSearchFriend(input_friend->value()); }

void FriendSceneUI::OnVasp() {
  if (VaspManager::isEmergency) return MessageUI::Active(kMaintenance);
  VaspManager::account_vid.empty() ? ServiceModule::VaspLogin() : ServiceModule::ShowVasp();
}
