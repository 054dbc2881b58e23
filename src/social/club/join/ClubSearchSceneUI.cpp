#include "social/club/join/ClubSearchSceneUI.h"

#include "app/sound/AppSound.h"
#include "app/text/TextUtility.h"
#include "cards/lists/PlayerListMenu.h"
#include "engine/layout/Template.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/Button.h"
#include "engine/ui/ScrollView.h"
#include "engine/ui/TextInput.h"
#include "engine/ui/Toggle.h"
#include "engine/ui/WrapContent.h"
#include "social/club/ClubManager.h"
#include "social/club/create/ClubCreateBoxUI.h"
#include "social/club/create/ClubDefineTBL.h"
#include "social/club/join/ClubSearchListItemUI.h"
#include "social/club/ranking/ClubTopRankBoxUI.h"
#include "social/club/scene/ClubInterface.h"
#include "social/club/widgets/ClubMessageBoxUI.h"
#include "ui/boxes/IfOk.h"
#include "ui/boxes/MessageUI.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("Club/ClubSearchSceneUI", ClubSearchSceneUI)

using namespace Manage::Utility;
using Club::SearchInfo;
using State = SearchInfo::SearchState;

void ClubSearchSceneUI::Describe(Fields& f) {
  FIELDS(input_Name, menu_Filter, menu_Sort, toggle_JoinSend, toggle_Invite, button_Create, go_Empty, scroll, rows);
  METHOD(OnDetailSearch);
  METHOD(OnDefault);
  METHOD(OnJoinSend);
  METHOD(OnInviteInfo);
  METHOD(OnTop100);
  METHOD(OnClickCreate);
}

void ClubSearchSceneUI::Init() {
  constexpr StringId kAllClubs{970012}, kByApproval{970013}, kOpenToAll{970014}, kBusiest{970021}, kQuietest{970020},
      kMostExperience{970068}, kLeastExperience{970067}, kMostMembers{970017}, kFewestMembers{970016},
      kHighestPower{970019}, kLowestPower{970018}, kRanking{970565};
  menu_Filter->SetEntries({kAllClubs, kByApproval, kOpenToAll});
  menu_Filter->onClick = {this, &ClubSearchSceneUI::OnFilter};
  menu_Sort->SetEntries({kBusiest, kQuietest, kMostExperience, kLeastExperience, kMostMembers, kFewestMembers,
                         kHighestPower, kLowestPower, kRanking});
  menu_Sort->onClick = {this, &ClubSearchSceneUI::OnSort};
  rows->onFill = {this, &ClubSearchSceneUI::Fill};
}

void ClubSearchSceneUI::Apply() {
  constexpr StringId kToClubHouse{970177}, kFoundClub{970176};
  UIUtil::SetButton(button_Create, true, ClubManager::Inst().isJoin() ? kToClubHouse : kFoundClub);
  shown.clear();
  rows->SetCount(0);
  UIUtil::SetActive(go_Empty, false);
  ShowMenus();
}

void ClubSearchSceneUI::Refresh() {
  shown = Club::Search().Shown();
  UIUtil::SetActive(go_Empty, shown.empty());
  if (std::exchange(Club::Search().isRefresh, false)) scroll->ResetPosition();
  // An empty row at the end shows that there are no more clubs.
  constexpr int kFillThePage = 3;
  rows->SetCount(Count(shown) + (Club::Search().isLastPage && Count(shown) > kFillThePage));
  ShowMenus();
}

void ClubSearchSceneUI::ShowMenus() {
  constexpr StringId kRequestsSent{970135}, kInvitations{970136};
  const SearchInfo& search = Club::Search();
  int mostSent = static_cast<int>(ClubDefineTBL::GetData(ClubDefine::MaxSignUp));
  bool isFree = !ClubManager::Inst().isJoin();
  toggle_JoinSend->SetQuietly(search.searchState == State::JoinSend);
  UIUtil::SetToggle(toggle_JoinSend, isFree && search.joinSendCount > 0,
                    GetStringFormat(kRequestsSent, search.joinSendCount, mostSent));
  toggle_Invite->SetQuietly(search.searchState == State::Invite);
  UIUtil::SetToggle(toggle_Invite, isFree && search.inviteCount > 0, GetStringFormat(kInvitations, search.inviteCount));
  menu_Filter->Select(ToInt(search.filterType));
  menu_Sort->Select(ToInt(search.sortType));
}

void ClubSearchSceneUI::OnDetailSearch() {
  constexpr StringId kTooShort{970179};
  AppSound::PlayUISound(UIEffectSound::Ok);
  std::string name = input_Name->value();
  input_Name->SetQuietly("");
  if (Count(ToUtf16(name)) == 1) return MessageUI::Active(kTooShort);
  Club::Search().clubName = name;
  Club::Search().OnSearch();
}

void ClubSearchSceneUI::OnDefault() {
  AppSound::PlayUISound(UIEffectSound::MenuSelect);
  Club::Search().OnDefault();
}

void ClubSearchSceneUI::OnFilter(int index) {
  Club::Search().filterType = static_cast<SearchInfo::FilterType>(index);
  Club::Search().OnSearch();
}

void ClubSearchSceneUI::OnSort(int index) {
  Club::Search().sortType = static_cast<SearchInfo::SortType>(index);
  Club::Search().OnSearch();
}

void ClubSearchSceneUI::OnJoinSend() { OnToggle(toggle_JoinSend, ToInt(State::JoinSend)); }
void ClubSearchSceneUI::OnInviteInfo() { OnToggle(toggle_Invite, ToInt(State::Invite)); }

void ClubSearchSceneUI::OnToggle(const Ref<Toggle>& toggle, int state) {
  AppSound::PlayUISound(UIEffectSound::MenuSelect);
  toggle->value() ? Club::Search().OnShow(State(state)) : Club::Search().OnSearch();
}

void ClubSearchSceneUI::OnTop100() {
  AppSound::PlayUISound(UIEffectSound::Ok);
  ClubTopRankBoxUI::Open();
}

void ClubSearchSceneUI::OnClickCreate() {
  AppSound::PlayUISound(UIEffectSound::Ok);
  if (ClubManager::Inst().isJoin()) return ClubInterface::OnMoveSubScene(ClubSceneState::Main);
  ClubCreateBoxUI::Open({}, ClubCreateBoxUI::State::CreateMain);
}

void ClubSearchSceneUI::Fill(Object& row, int /*place*/, int index) {
  auto item = row.Get<ClubSearchListItemUI>();
  item->Apply(HasIndex(shown, index) ? shown[index] : nullptr);
  item->onEnterCancel = {this, &ClubSearchSceneUI::OnEnterCancel};
  if (index == Count(shown) - 1) Club::Search().OnNextPage();
}

void ClubSearchSceneUI::OnEnterCancel(const Club::ClubBase& club) {
  constexpr StringId kAskToWithdraw{970169};
  ClubMessageBoxUI::Open({.msg = GetStringFormat(kAskToWithdraw, AsTyped(club.clubName)),
                          .onMsg = IfOk([clubKey = club.clubKey] { ClubInterface::OnClubEnterCancel(clubKey); })});
}
