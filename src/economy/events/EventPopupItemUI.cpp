#include "economy/events/EventPopupItemUI.h"

#include "app/sound/AppSound.h"
#include "economy/events/EventPopupData.h"
#include "engine/scene/FieldList.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("MainMenu/EventPopupItem", EventPopupItemUI)

/// Indexed by `EventLink`.
constexpr std::array<std::string_view, 4> kIcons{"", "E_ICON_001", "E_ICON_003", "E_ICON_002"};

void EventPopupItemUI::Describe(Fields& f) {
  FIELDS(label_Title, sprite_kind, selected);
  METHOD(OnClickEvent);
}

void EventPopupItemUI::Adjust(const EventPopupData& data, bool isSelected) {
  std::string_view icon = AtOrEmpty(kIcons, data.eventType);
  UIUtil::SetLabel(label_Title, data.title);
  UIUtil::SetActive(sprite_kind, !icon.empty());
  UIUtil::SetSprite(sprite_kind, icon);
  UIUtil::SetActive(selected, isSelected);
}

void EventPopupItemUI::OnClickEvent() {
  AppSound::PlayUISound(UIEffectSound::MenuSelect);
  clickEvent();
}
