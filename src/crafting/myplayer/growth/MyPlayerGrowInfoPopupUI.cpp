/*
 * Shows a table of play points, with a row for each kind of record and a column for each level of
 * the chosen game type. Open brings up the popup with the season's table, and the two click
 * handlers call Show to switch between season and versus. Rows are filled by the function set in
 * Init, which reads `gameType` and `records`, so Show sets both before it sets the row count.
 */
#include "crafting/myplayer/growth/MyPlayerGrowInfoPopupUI.h"

#include "app/text/TextUtility.h"
#include "cards/myplayer/MyPlayerBase.h"
#include "crafting/myplayer/tables/MyPlayerPlaypointTBL.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/ScrollView.h"
#include "engine/ui/Toggle.h"
#include "engine/ui/WrapContent.h"
#include "league/tables/SeasonSettingDifficultTBL.h"
#include "league/tables/VersusUserGroupPointTBL.h"
#include "ui/screens/MainUI.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("Legend/MyPlayer/MyPlayerGrowInfoItemUI", MyPlayerGrowInfoItemUI)
TEMPLATE("Legend/MyPlayer/MyPlayerGrowInfoPopupUI", MyPlayerGrowInfoPopupUI)

void MyPlayerGrowInfoItemUI::Describe(Fields& f) { FIELDS(label_Info, sprite_ScoreEvenBg); }

void MyPlayerGrowInfoItemUI::Apply(const std::vector<std::string>& cells, bool isEven) {
  // Goes by the labels, not the cells: with 6 labels and 4 cells, the last 2 labels are hidden.
  // Cells beyond the last label are not shown.
  for (int i = 0; i < Count(label_Info); ++i) {
    UIUtil::SetActive(label_Info[i], HasIndex(cells, i));
    if (HasIndex(cells, i)) UIUtil::SetLabel(label_Info[i], cells[i]);
  }
  UIUtil::SetActive(sprite_ScoreEvenBg, isEven);
}

void MyPlayerGrowInfoPopupUI::Open(const MyPlayerBase& myPlayerBase) {
  auto popup =
      MainUI::ActiveUI<MyPlayerGrowInfoPopupUI>(UI::MyPlayerGrowInfoPopupUI, "Legend/MyPlayer/MyPlayerGrowInfoPopupUI");
  if (!popup) return;
  // The player's points do not depend on the game type, so they are set once here and not in Show.
  UIUtil::SetLabel(popup->label_Point, Manage::Utility::GetMoneyText(myPlayerBase.playPoint));
  popup->Show(GameType::Season);
}

void MyPlayerGrowInfoPopupUI::Describe(Fields& f) {
  PopupUI::Describe(f);
  FIELDS(toggle_Type, label_Point, growInfo_Head, uiScrollView, uiWrapContent);
  METHOD(OnClick_LiveSeason);
  METHOD(OnClick_LiveBattle);
}

void MyPlayerGrowInfoPopupUI::Init() {
  uiWrapContent->onFill = {
      this, [this](Object& row, int, int index) {
        int record = At(records, index), mode = ToInt(gameType);
        std::vector<std::string> cells{Text(MyPlayerPlaypointTBL::GetStringID(mode, record)).str()};
        // Cells are matched to columns by position alone, so these points have to be in the same
        // order as the levels in the head row.
        for (int points : MyPlayerPlaypointTBL::GetRecordTypeInfo(mode, record))
          cells.push_back(std::to_string(points));
        row.Get<MyPlayerGrowInfoItemUI>()->Apply(cells, index % 2 == 0);
      }};
}

std::vector<std::string> MyPlayerGrowInfoPopupUI::HeadCells() const {
  constexpr StringId kRecord{940613};
  std::vector<std::string> cells{Text(kRecord).str()};
  // The names of the levels come from a different table for each game type, and the two return
  // different ID types, hence the two loops.
  std::vector<int> levels = MyPlayerPlaypointTBL::GetLevel(ToInt(gameType));
  if (gameType == GameType::Season) {
    for (int id : SeasonSettingDifficultTBL::GetStringId(levels)) cells.push_back(Text(StringId{id}).str());
  } else {
    for (StringId id : VersusUserGroupPointTBL::GetStringId(levels)) cells.push_back(Text(id).str());
  }
  return cells;
}

void MyPlayerGrowInfoPopupUI::Show(GameType type) {
  gameType = type;
  // Toggles count from 0 but GameType from 1: toggle 0 goes with Season (1), toggle 1 with Versus
  // (2).
  for (int i = 0; i < Count(toggle_Type); ++i) toggle_Type[i]->SetQuietly(i + 1 == ToInt(type));
  growInfo_Head->Apply(HeadCells(), false);
  records = MyPlayerPlaypointTBL::GetRecordTypes(ToInt(type));
  uiWrapContent->SetCount(Count(records));
  uiScrollView->ResetPosition();
}
