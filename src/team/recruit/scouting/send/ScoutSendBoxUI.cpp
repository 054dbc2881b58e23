/*
 * Shows an item for each row of the scouts' table, and a tooltip with the current discounts. Apply
 * can be called again whenever the manager's data changes: it reuses the items and refreshes them
 * all. A tap on an item is passed on through onClickScout.
 */
#include "team/recruit/scouting/send/ScoutSendBoxUI.h"

#include "app/text/TextUtility.h"
#include "engine/scene/FieldList.h"
#include "team/recruit/scouting/ScoutManager.h"
#include "team/recruit/scouting/send/ScouterListItem.h"
#include "ui/controls/ToolTip.h"
#include "ui/screens/UIUtil.h"

COMPONENT(ScoutSendBoxUI)

using Manage::Utility::GetStringFormat;

void ScoutSendBoxUI::Describe(Fields& f) { FIELDS(tiles, item_Prefab, go_EventGroup, toolTip_Event); }

void ScoutSendBoxUI::Apply(const ScoutManager& scouts) {
  const auto& rows = ManageScoutSendTBL::Rows();
  while (Count(items) < Count(rows)) {
    items.push_back(UIUtil::GetFromTemplate<ScouterListItem>(tiles, item_Prefab, /*force*/ true));
    // Set once, when the item is made. The owner's callback is looked up at the time of the tap,
    // so it can be set later than this.
    items.back()->onClickScout = {this, [this](int kind) { onClickScout(kind); }};
  }
  for (int i = 0; i < Count(items); ++i) {
    items[i]->SetActive(i < Count(rows));
    // The list of items can be longer than the table, so the row is read only after the check.
    if (i < Count(rows)) items[i]->Apply(rows[i], scouts);
  }
  ShowSales(scouts);
}

void ScoutSendBoxUI::ShowSales(const ScoutManager& scouts) {
  constexpr int kDispatchSale = 926018, kOptionSale = 926019;
  // The names are bound in the order in which ScoutEventInfo declares its fields, so reordering
  // them there would swap the values here.
  auto [dispatch, option, adverts] = scouts.scoutEventInfo;
  std::string text = dispatch > 0 ? GetStringFormat(kDispatchSale, dispatch) : "";
  // The line break is added only between two texts. With a discount on options alone, the text is
  // that one line; with neither, it stays empty and the group is hidden.
  if (option > 0) text += (text.empty() ? "" : "\n") + GetStringFormat(kOptionSale, option);
  UIUtil::SetActive(go_EventGroup, !text.empty());
  toolTip_Event->SetString(text);
}
