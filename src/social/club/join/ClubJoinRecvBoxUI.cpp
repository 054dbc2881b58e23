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
#include "ui/boxes/IfOk.h"
#include "ui/boxes/MessageBoxUI.h"
#include "ui/screens/MainUI.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("Club/BoxUI/ClubJoinRecvBoxUI", ClubJoinRecvBoxUI)

using namespace Manage::Utility;
using Mode = ClubBoxBaseFrameUI::Mode;

namespace {

void Confirm(int userKey) {
  MessageBoxUI::Open({.msgType = MsgType::OkCancel,
                      .msg = StringId{970174},
                      .onMsg = IfOk([userKey] { ClubInterface::OnUserJoinConfirm(userKey); })});
}

void Reject(const std::vector<int>& userKeys) {
  MessageBoxUI::Open({.msgType = MsgType::OkCancel,
                      .msg = StringId{970175},
                      .onMsg = IfOk([userKeys] { ClubInterface::OnUserJoinReject(userKeys); })});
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

void ClubJoinRecvBoxUI::Describe(Fields& f) {
  FIELDS(frame_BoxUI, go_MainGroup, go_DetailGroup, go_None, rows, unit_MemberUI, label_Introduce, label_Page,
         label_Waiting, button_Prev, button_Next, button_PageReject);
  METHOD(OnClose);
  METHOD(OnClickNext);
  METHOD(OnClickPrev);
  METHOD(OnClickPageReject);
  METHOD(OnClickConfirm);
  METHOD(OnClickReject);
  METHOD(OnClickLineup);
}

void ClubJoinRecvBoxUI::Init() {
  frame_BoxUI->SetOKButtonName(StringId{970139});
  frame_BoxUI->SetCancelButtonName(StringId{970138});
  rows->onFill = {this, &ClubJoinRecvBoxUI::Fill};
}

bool ClubJoinRecvBoxUI::Shuts() {
  OnClose();
  return true;
}

int ClubJoinRecvBoxUI::maxPageNO() const {
  constexpr int kOnPage = 10;
  return std::max(1, (ClubManager::Inst().joinRecvCount + kOnPage - 1) / kOnPage);
}

void ClubJoinRecvBoxUI::Apply(int page, bool isLast) {
  pageNO = page;
  isLastPage = isLast;
  int waiting = ClubManager::Inst().joinRecvCount;
  UIUtil::SetLabel(label_Waiting, GetStringFormat(970120, waiting));
  UIUtil::SetLabel(label_Page, Club::Utility::GetPageText(pageNO + 1, maxPageNO()));
  UIUtil::SetButton(button_Prev, pageNO > 0);
  UIUtil::SetButton(button_Next, !isLastPage && pageNO + 1 < maxPageNO());
  UIUtil::SetButton(button_PageReject, waiting > 0);
  UIUtil::SetActive(go_None, Applicants().empty());
  ShowList();
  rows->SetCount(Count(Applicants()));
}

void ClubJoinRecvBoxUI::ShowList() {
  selectedUser = nullptr;
  UIUtil::SetActive(go_MainGroup, true);
  UIUtil::SetActive(go_DetailGroup, false);
  frame_BoxUI->SetTitle(StringId{970119});
  frame_BoxUI->ChangeMode(Mode::NotButton);
}

void ClubJoinRecvBoxUI::OnIntroduce(const Ptr<Club::User>& applicant) {
  selectedUser = applicant;
  UIUtil::SetActive(go_MainGroup, false);
  UIUtil::SetActive(go_DetailGroup, true);
  frame_BoxUI->SetTitle(GetStringFormat(970137, AsTyped(applicant->userName)));
  frame_BoxUI->ChangeMode(Mode::TwoButton);
  unit_MemberUI->Apply(applicant);
  UIUtil::SetLabel(label_Introduce, AsTyped(applicant->introduce));
}

void ClubJoinRecvBoxUI::Fill(Object& row, int /*place*/, int index) {
  auto item = row.Get<ClubJoinRecvListItemUI>();
  item->Apply(At(Applicants(), index));
  item->onConfirm = &Confirm;
  item->onReject = [](int userKey) { Reject({userKey}); };
  item->onIntroduce = {this, &ClubJoinRecvBoxUI::OnIntroduce};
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
  ClubInterface::OnUserLineup(selectedUser->userKey, selectedUser->divisionNo);
}
