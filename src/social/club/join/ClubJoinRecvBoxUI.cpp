#include "social/club/join/ClubJoinRecvBoxUI.h"

#include "app/sound/AppSound.h"
#include "app/text/TextUtility.h"
#include "engine/layout/Template.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/Button.h"
#include "engine/ui/WrapContent.h"
#include "social/club/ClubManager.h"
#include "social/club/ClubUtility.h"
#include "social/club/join/ClubJoinRecvListItemUI.h"
#include "social/club/scene/ClubInterface.h"
#include "social/club/widgets/ClubBoxBaseFrameUI.h"
#include "social/club/widgets/ClubMemberUI.h"
#include "ui/boxes/MessageBoxUI.h"
#include "ui/screens/MainUI.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("Club/BoxUI/ClubJoinRecvBoxUI", ClubJoinRecvBoxUI)

using namespace Manage::Utility;
using Mode = ClubBoxBaseFrameUI::Mode;

namespace {

void Confirm(int userKey) {
  constexpr StringId kAskToAccept{970174};
  MessageBoxUI::Ask({.msg = kAskToAccept}, [userKey] { ClubInterface::OnUserJoinConfirm(userKey); });
}

void ShowLineup(const Ptr<Club::User>& applicant) {
  ClubInterface::OnUserLineup(applicant->userKey, applicant->divisionNo);
}

void Reject(const std::vector<int>& userKeys) {
  constexpr StringId kAskToRefuse{970175};
  MessageBoxUI::Ask({.msg = kAskToRefuse}, [userKeys] { ClubInterface::OnUserJoinReject(userKeys); });
}

const Club::Users::List& Applicants() { return ClubManager::Inst().waitingUsers.lstUsers; }

}  // namespace

Ref<ClubJoinRecvBoxUI> ClubJoinRecvBoxUI::Open(int pageNO, bool isLastPage) {
  auto box = MainUI::ActiveUI<ClubJoinRecvBoxUI>(UI::ClubJoinRecvBoxUI, "Club/BoxUI/ClubJoinRecvBoxUI");
  if (box) box->Apply(pageNO, isLastPage);
  return box;
}

void ClubJoinRecvBoxUI::Refresh() {
  if (!MainUI::IsActiveUI(UI::ClubJoinRecvBoxUI)) return;
  auto box = MainUI::GetUI<ClubJoinRecvBoxUI>(UI::ClubJoinRecvBoxUI);
  ClubInterface::OnClubJoinRecvList(std::min(box->pageNO, box->maxPageNO() - 1));
}

void ClubJoinRecvBoxUI::OnNews() {
  auto box = MainUI::GetUI<ClubJoinRecvBoxUI>(UI::ClubJoinRecvBoxUI);
  if (box && !box->selectedUser && box->isOpened.empty()) Refresh();
}

void ClubJoinRecvBoxUI::Describe(Fields& f) {
  PopupUI::Describe(f);
  FIELDS(frame_BoxUI, go_MainGroup, go_DetailGroup, go_None, rows, unit_MemberUI, label_Introduce, label_Page,
         label_Waiting, button_Prev, button_Next, button_PageReject);
  METHOD(OnClickNext);
  METHOD(OnClickPrev);
  METHOD(OnClickPageReject);
  METHOD(OnClickConfirm);
  METHOD(OnClickReject);
  METHOD(OnClickLineup);
}

void ClubJoinRecvBoxUI::Init() {
  constexpr StringId kAccept{970139}, kRefuse{970138};
  frame_BoxUI->SetOKButtonName(kAccept);
  frame_BoxUI->SetCancelButtonName(kRefuse);
  rows->onFill = {this, &ClubJoinRecvBoxUI::Fill};
}

int ClubJoinRecvBoxUI::maxPageNO() const {
  constexpr int kOnPage = 10;
  return std::max(1, (ClubManager::Inst().joinRecvCount + kOnPage - 1) / kOnPage);
}

void ClubJoinRecvBoxUI::Apply(int page, bool isLast) {
  constexpr StringId kWaitingCount{970120};
  pageNO = page;
  isLastPage = isLast;
  int waiting = ClubManager::Inst().joinRecvCount;
  UIUtil::SetLabel(label_Waiting, GetStringFormat(kWaitingCount, waiting));
  UIUtil::SetLabel(label_Page, Club::Utility::GetPageText(pageNO + 1, maxPageNO()));
  UIUtil::SetButton(button_Prev, pageNO > 0);
  UIUtil::SetButton(button_Next, !isLastPage && pageNO + 1 < maxPageNO());
  UIUtil::SetButton(button_PageReject, waiting > 0);
  UIUtil::SetActive(go_None, Applicants().empty());
  ShowList();
  isOpened.clear();
  rows->SetCount(Count(Applicants()));
}

void ClubJoinRecvBoxUI::ShowList() {
  constexpr StringId kRequests{970119};
  selectedUser = nullptr;
  UIUtil::SetActive(go_MainGroup, true);
  UIUtil::SetActive(go_DetailGroup, false);
  frame_BoxUI->SetTitle(kRequests);
  frame_BoxUI->ChangeMode(Mode::NotButton);
}

void ClubJoinRecvBoxUI::OnIntroduce(const Ptr<Club::User>& applicant) {
  constexpr StringId kIntroducing{970137};
  selectedUser = applicant;
  UIUtil::SetActive(go_MainGroup, false);
  UIUtil::SetActive(go_DetailGroup, true);
  frame_BoxUI->SetTitle(GetStringFormat(kIntroducing, AsTyped(applicant->userName)));
  frame_BoxUI->ChangeMode(Mode::TwoButton);
  unit_MemberUI->Apply(applicant);
  UIUtil::SetLabel(label_Introduce, AsTyped(applicant->introduce));
}

void ClubJoinRecvBoxUI::Fill(Object& row, int /*place*/, int index) {
  auto item = row.Get<ClubJoinRecvListItemUI>();
  const Ptr<Club::User>& applicant = At(Applicants(), index);
  item->Apply(applicant, isOpened.contains(applicant->userKey));
  item->onConfirm = &Confirm;
  item->onReject = [](int userKey) { Reject({userKey}); };
  item->onIntroduce = {this, &ClubJoinRecvBoxUI::OnIntroduce};
  item->onLineup = &ShowLineup;
  item->onMenu = {this, &ClubJoinRecvBoxUI::OnMenu};
}

void ClubJoinRecvBoxUI::OnMenu(int userKey) {
  if (isOpened.erase(userKey) == 0) isOpened.insert(userKey);
  rows->Refill();
}

void ClubJoinRecvBoxUI::OnClose() { selectedUser ? ShowList() : void(MainUI::InactiveUI(UI::ClubJoinRecvBoxUI)); }

void ClubJoinRecvBoxUI::OnClickNext() {
  AppSound::PlayUISound(UIEffectSound::MenuSelect);
  ClubInterface::OnClubJoinRecvList(pageNO + 1);
}

void ClubJoinRecvBoxUI::OnClickPrev() {
  AppSound::PlayUISound(UIEffectSound::MenuSelect);
  ClubInterface::OnClubJoinRecvList(pageNO - 1);
}

void ClubJoinRecvBoxUI::OnClickPageReject() {
  std::vector<int> userKeys;
  for (const auto& applicant : Applicants()) userKeys.push_back(applicant->userKey);
  Reject(userKeys);
}

void ClubJoinRecvBoxUI::OnClickConfirm() { Confirm(selectedUser->userKey); }
void ClubJoinRecvBoxUI::OnClickReject() { Reject({selectedUser->userKey}); }

void ClubJoinRecvBoxUI::OnClickLineup() {
  AppSound::PlayUISound(UIEffectSound::Ok);
  ShowLineup(selectedUser);
}
