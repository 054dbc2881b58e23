#include "economy/shop/ShopTabUI.h"

#include "app/sound/AppSound.h"
#include "economy/shop/GoodsData.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/Toggle.h"
#include "ui/screens/UIUtil.h"

COMPONENT(ShopTabUI)

void ShopTabUI::Describe(Fields& f) {
  FIELDS(toggle, label_Name, Icon, notice, marks);
  METHOD(OnClick_Tab);
}

void ShopTabUI::SetName(StringId name) { UIUtil::SetLabel(label_Name, name); }

void ShopTabUI::SetIcon(std::string_view icon) { UIUtil::SetSprite(Icon, icon); }

void ShopTabUI::Select(bool isSelected) { toggle->SetQuietly(isSelected); }

void ShopTabUI::ShowNotice(bool isFree) { UIUtil::SetActive(notice, isFree); }

void ShopTabUI::ShowMarks(const GoodsEventInfo* info) {
  for (int i = 0; i < Count(marks); ++i) UIUtil::SetActive(marks[i], info && AtOrEmpty(info->eventList, i) != 0);
}

void ShopTabUI::OnClick_Tab() {
  AppSound::PlayUISound(UIEffectSound::MenuSelect);
  onClickBtn();
}
