#include "team/growth/awakening/EventInfoUI.h"

#include "app/sound/AppSound.h"
#include "cards/tables/PlayerDefineKindTBL.h"
#include "engine/scene/FieldList.h"
#include "ui/screens/UIUtil.h"
#include "user/EVENT_INFO.h"

COMPONENT(EventInfoUI)

void EventInfoUI::Describe(Fields& f) {
  PopupUI::Describe(f);
  FIELDS(grid, cellTemplate);
}

void EventInfoUI::Open() {
  auto kinds = PlayerDefineKindTBL::GetListData();
  std::ranges::sort(kinds, {}, &PlayerDefineKindData::kindID);
  while (Count(grid->children()) < Count(kinds)) UIUtil::GetFromTemplate(grid, cellTemplate);
  for (int place = 0; const PlayerDefineKindData* kind : kinds) {
    Ref<Object> cell = At(grid->children(), place++);
    int rate = Net::EVENT_INFO::GetAwakeningExpRate(kind->kindID);
    UIUtil::SetLabel(cell, "label_Kind", PlayerDefineKindTBL::GetKindNameKor(kind->kindID));
    UIUtil::SetLabel(cell, "label_AddExpRate", rate == 0 ? "-" : Format("{0}%", rate));
  }
  SetActive(true);
}
