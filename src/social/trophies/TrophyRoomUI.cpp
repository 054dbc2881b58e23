/*
 * Lays the trophy table out in swipeable pages, with a dot for each page and an arrow to either
 * side. Apply rebuilds pages and dots together and returns to the first page. Arrows only ask the
 * view to centre another page; currPage follows in OnCenter, which then redraws dots and arrows.
 */
#include "social/trophies/TrophyRoomUI.h"

#include "app/helpers/GameObjectPool.h"
#include "app/text/TextUtility.h"
#include "engine/layout/Template.h"
#include "engine/ui/CenterOnChild.h"
#include "social/trophies/TrophyRoomPageUI.h"
#include "ui/look/CustomColor.h"
#include "ui/screens/UIUtil.h"
#include "user/trophies/TrophyRoomManager.h"
#include "user/trophies/TrophyTBL.h"

TEMPLATE("Mission/TrophyRoomUI", TrophyRoomUI)

int TrophyRoomUI::GetMaxPage() { return (Count(TrophyTBL::GetDataList()) + kTrophiesPerPage - 1) / kTrophiesPerPage; }

void TrophyRoomUI::Describe(Fields& f) {
  FIELDS(label_Collection, uiPages, go_Dots, go_DotTemplate, go_LeftArrow, go_RightArrow);
  METHOD(OnClickLeftArrow);
  METHOD(OnClickRightArrow);
  METHOD(OnCenter);
}

void TrophyRoomUI::Init() {
  pagePool = GameObjectPool::MakeComponent(object(), LoadTemplate("Mission/TrophyRoomPageUI"), 5, 5);
  dotPool = GameObjectPool::MakeComponent(object(), go_DotTemplate, 5, 5);
}

void TrophyRoomUI::Apply() {
  constexpr StringId kCollected{961055};
  // A redraw while the user is on a later page also brings him back to the first.
  currPage = 1;
  UIUtil::SetLabel(label_Collection,
                   Manage::Utility::GetStringFormat(kCollected, Count(TrophyRoomManager::Inst().lstTrophyRoomData),
                                                    Count(TrophyTBL::GetDataList())));

  pagePool->Remove(uiPages->object());
  dotPool->Remove(go_Dots);
  lstPageUI.clear();
  uiCircleSprite.clear();
  for (int page = 1; page <= GetMaxPage(); ++page) {
    lstPageUI.push_back(pagePool->AddChild(uiPages->object()));
    // Page 3 starts at index 20. The page layout needs kTrophiesPerPage slots, or trophies would
    // be left out or shown twice between pages.
    lstPageUI.back()->Get<TrophyRoomPageUI>()->Apply(GetPageFirstTBLIndex(page), onClickTrophyItem);
    uiCircleSprite.push_back(dotPool->AddChild(go_Dots)->Get<Sprite>());
  }
  if (!lstPageUI.empty()) uiPages->CenterOn(lstPageUI.front(), true);
  ShowDotsAndArrows();
}

void TrophyRoomUI::ApplyPage(int page) {
  // From page 1 the left arrow asks for 0, which the next test ignores; past the end, the last
  // page is meant, and without pages that is 0 too.
  page = std::min(page, Count(lstPageUI));
  if (page >= 1 && page != currPage) uiPages->CenterOn(lstPageUI[page - 1]);
}

// Called after the user has swiped or tapped an arrow.
void TrophyRoomUI::OnCenter() {
  auto centered = std::ranges::find(lstPageUI, uiPages->centeredObject());
  // If the centred object is not one of the pages, the current page stays as it was.
  if (centered != lstPageUI.end()) currPage = centered - lstPageUI.begin() + 1;
  ShowDotsAndArrows();
}

void TrophyRoomUI::ShowDotsAndArrows() {
  for (int page = 1; const Ref<Sprite>& dot : uiCircleSprite)
    UIUtil::SetColor(dot, page++ == currPage ? CustomColor::Color_20 : CustomColor::Color_09);
  UIUtil::SetActive(go_LeftArrow, currPage > 1);
  // Without pages the count is 0, so both arrows are hidden.
  UIUtil::SetActive(go_RightArrow, currPage < Count(lstPageUI));
}
