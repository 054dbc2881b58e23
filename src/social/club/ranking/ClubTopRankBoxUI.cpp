#include "social/club/ranking/ClubTopRankBoxUI.h"

#include "app/sound/AppSound.h"
#include "engine/layout/Template.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/Button.h"
#include "engine/ui/ScrollView.h"
#include "engine/ui/WrapContent.h"
#include "social/club/ClubManager.h"
#include "social/club/ClubUtility.h"
#include "social/club/ranking/ClubTopRankItemUI.h"
#include "social/club/scene/ClubInterface.h"
#include "social/club/widgets/ClubBaseUI.h"
#include "ui/screens/MainUI.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("Club/BoxUI/ClubTopRankBoxUI", ClubTopRankBoxUI)

namespace {

/// Returns the server's page for a page of the box. The box's first two pages, the podium and a list, show the same
/// clubs.
int ServerPage(int page) { return std::max(1, page - 1); }

Ref<ClubTopRankBoxUI> Shown() {
  bool isShown = MainUI::IsActiveUI(UI::ClubTopRankingBoxUI);
  return isShown ? MainUI::GetUI<ClubTopRankBoxUI>(UI::ClubTopRankingBoxUI) : nullptr;
}

}  // namespace

Ref<ClubTopRankBoxUI> ClubTopRankBoxUI::Open() {
  auto box = MainUI::ActiveUI<ClubTopRankBoxUI>(UI::ClubTopRankingBoxUI, "Club/BoxUI/ClubTopRankBoxUI");
  if (!box) return box;
  box->ranking = {};
  box->pageNO = 1;
  box->Refresh();
  // Don't say that the ranking is empty before the answer has come.
  UIUtil::SetActive(box->go_Empty, false);
  ClubInterface::OnTopClubRank(1);
  return box;
}

void ClubTopRankBoxUI::Close() { MainUI::InactiveUI(UI::ClubTopRankingBoxUI); }

void ClubTopRankBoxUI::RefreshBox(Net::GProtocol::Top100Info info) {
  auto box = Shown();
  if (!box) return;
  box->ranking = std::move(info);
  box->Refresh();
}

const Club::ClubBase* ClubTopRankBoxUI::FindClub(int clubKey) {
  auto box = Shown();
  return box ? FindIf(box->ranking.lstRank, [&](const auto& club) { return club.clubKey == clubKey; }) : nullptr;
}

void ClubTopRankBoxUI::Describe(Fields& f) {
  FIELDS(places, go_Empty, go_Podium, go_List, go_MyRow, go_MyClub, go_NoClub, unit_MyClub, label_MyRank, label_Page,
         button_Prev, button_Next, scroll, rows);
  METHOD(OnNextPage);
  METHOD(OnPrevPage);
  METHOD(OnClose);
}

void ClubTopRankBoxUI::Init() {
  rows->onFill = {
      this, [this](Object& row, int, int index) { row.Get<ClubTopRankItemUI>()->Apply(At(ranking.lstRank, index)); }};
}

bool ClubTopRankBoxUI::Shuts() {
  Close();
  return true;
}

void ClubTopRankBoxUI::TurnTo(int page) {
  AppSound::PlayUISound(UIEffectSound::MenuSelect);
  bool isHere = ServerPage(page) == ServerPage(pageNO);
  pageNO = page;
  isHere ? Refresh() : ClubInterface::OnTopClubRank(ServerPage(page));
}

void ClubTopRankBoxUI::Refresh() {
  const auto& clubs = ranking.lstRank;
  bool isPodium = pageNO == 1;
  UIUtil::SetLabel(label_Page, Club::Utility::GetPageText(pageNO, maxPageNO));
  UIUtil::SetButton(button_Prev, pageNO > 1);
  UIUtil::SetButton(button_Next, pageNO < maxPageNO && !clubs.empty());
  UIUtil::SetActive(go_Empty, clubs.empty());
  UIUtil::SetActive(go_Podium, !clubs.empty() && isPodium);
  UIUtil::SetActive(go_List, !clubs.empty() && !isPodium);
  for (int index = 0; const Ref<ClubTopRankItemUI>& place : places) {
    place->SetActive(index < Count(clubs));
    if (index < Count(clubs)) place->Apply(clubs[index]);
    ++index;
  }
  scroll->ResetPosition();
  rows->SetCount(Count(clubs));
  ShowMyClub();
}

void ClubTopRankBoxUI::ShowMyClub() {
  ClubManager& clubs = ClubManager::Inst();
  UIUtil::SetActive(go_MyRow, pageNO > 1 && !ranking.lstRank.empty());
  UIUtil::SetActive(go_MyClub, clubs.isJoin());
  UIUtil::SetActive(go_NoClub, !clubs.isJoin());
  unit_MyClub->Apply(clubs.clubBase());
  UIUtil::SetLabel(label_MyRank, Club::Utility::GetRankingText(ranking.myClubRanking));
}
