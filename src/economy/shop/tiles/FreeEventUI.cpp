#include "economy/shop/tiles/FreeEventUI.h"

#include "app/text/TextUtility.h"
#include "economy/shop/GoodsData.h"
#include "engine/scene/FieldList.h"
#include "ui/screens/UIUtil.h"

COMPONENT(FreeEventUI)

void FreeEventUI::Describe(Fields& f) { FIELDS(go_Free, go_Delay, label_DelayTime); }

void FreeEventUI::Apply(const Ptr<GoodsData>& goods) {
  goodsData = goods;
  ShowState();
}

void FreeEventUI::ShowState() {
  constexpr StringId kNextAdvert{936589};
  if (!goodsData) return;
  TimeSpan wait = goodsData->expireTimer.remainTime();
  bool isFreeEvent = wait.ticks <= 0;
  UIUtil::SetActive(go_Free, isFreeEvent);
  UIUtil::SetActive(go_Delay, !isFreeEvent);
  if (isFreeEvent) return;
  UIUtil::SetLabel(label_DelayTime, Manage::Utility::GetStringFormat(kNextAdvert, TruncToInt(wait.totalHours()),
                                                                     wait.minutes(), wait.seconds()));
}
