/*
 * Builds one clickable entry per name and marks the chosen one by its sprite and in the title.
 */
#include "cards/lists/PlayerListMenu.h"

#include "app/sound/AppSound.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/Button.h"
#include "ui/lists/MenuListUI.h"
#include "ui/screens/UIUtil.h"

COMPONENT(PlayerListMenu)

void PlayerListMenu::Describe(Fields& f) { FIELDS(menu, label_Title); }

void PlayerListMenu::SetEntries(std::vector<Text> names) {
  names_ = std::move(names);
  menu->count = Count(names_);
  menu->Apply();
  for (int index = 0; index < menu->count; ++index) {
    UIUtil::SetLabel(menu->Get(index), "label_Text", names_[index]);
    Event& clicked = menu->Get<Button>(index)->onClick;
    // The entry's button may have a handler from an earlier call, which would otherwise run as
    // well.
    clicked.Clear();
    clicked.Add({this, [this, index] { OnClickEntry(index); }});
  }
  // With no names this does nothing, so the title and `selected_` keep their earlier values.
  Select(0);
}

void PlayerListMenu::Select(int index) {
  if (!HasIndex(names_, index)) return;
  selected_ = index;
  UIUtil::SetLabel(label_Title, names_[index]);
  for (int entry = 0; entry < menu->count; ++entry) {
    UIUtil::SetActive(menu->Get(entry)->Find<Sprite>("sprite_Chosen"), entry == index);
  }
}

void PlayerListMenu::OnClickEntry(int index) {
  AppSound::PlayUISound(UIEffectSound::MenuSelect);
  // The menu is closed before the owner hears of the click.
  menu->OnCloseMenu();
  onClick(index);
}
