/*
 * Shows which cards a scout finds: either one sign for all of them, or a row of icons. Apply
 * chooses between the two and fills the icons, and OnUpdate moves the row along when it is too
 * long.
 */
#include "team/recruit/scouting/send/CardEmblemInfo.h"

#include "engine/scene/FieldList.h"
#include "engine/scene/Time.h"
#include "engine/ui/Grid.h"
#include "engine/ui/ScrollView.h"
#include "team/recruit/scouting/ScoutTables.h"
#include "ui/screens/UIUtil.h"

COMPONENT(CardEmblemInfo)

void CardEmblemInfo::Describe(Fields& f) { FIELDS(go_All, uiScrollView, uiGrid, item_Prefab); }

void CardEmblemInfo::Apply(const ManageScoutSendData& data) {
  const auto& names = data.lstCardEmblemName;
  // Icons are added when needed and never removed, so the list can be longer than the names; the
  // loop below hides the surplus.
  while (emblems.size() < names.size())
    emblems.push_back(UIUtil::GetFromTemplate<Sprite>(uiGrid->object(), item_Prefab, /*force*/ true));
  for (int i = 0; i < Count(emblems); ++i) {
    UIUtil::SetActive(emblems[i], i < Count(names));
    UIUtil::SetSprite(emblems[i], AtOrEmpty(names, i));
  }
  UIUtil::SetActive(go_All, data.btAllEmblem);
  UIUtil::SetActive(uiScrollView, !data.btAllEmblem);
}

void CardEmblemInfo::OnUpdate() {
  constexpr float kUnitsASecond = 20;
  float end = uiScrollView->maxOffset().x, now = uiScrollView->offset().x;
  // Moves 20 units a second, so a frame of 0.05 seconds adds 1 unit. Once the end is reached, the
  // row jumps back to 0. It stands still while the user drags it, or when everything fits.
  if (end > 0 && !uiScrollView->isDragging())
    uiScrollView->SetOffset({now < end ? now + kUnitsASecond * float(Time::realDelta) : 0, 0});
}
