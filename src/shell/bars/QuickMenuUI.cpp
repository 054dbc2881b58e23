/*
 * Opens and closes a group of shortcut buttons and sends each click to its destination. Most
 * buttons differ only in a link number, so one table binds them all to `OnClickMenuSelect`; the
 * special items open a shop popup instead. Whether the menu is open is not stored but read from
 * the group's active state.
 */
#include "shell/bars/QuickMenuUI.h"

#include "app/sound/AppSound.h"
#include "economy/shop/ShopPopUp.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/Button.h"
#include "engine/ui/Panel.h"
#include "ui/links/AppMove.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("Common/QuickMenuUI", QuickMenuUI)

namespace {

// Pairs the handler name that the layout uses with the main link it opens; a new plain shortcut
// needs only a row here.
constexpr std::pair<const char*, int> kLinks[] = {
    {"OnClick_MainMenu", 100}, {"OnClick_Option", 110},  {"OnClick_Management", 200}, {"OnClick_Recruit", 210},
    {"OnClick_Mission", 300},  {"OnClick_Friend", 400},  {"OnClick_GameMode", 500},   {"OnClick_Legend", 700},
    {"OnClick_Shop", 800},     {"OnClick_Capsule", 900}, {"OnClick_Club", 1000}};

// The captions are not in the layout, because the bar is created before the texts are loaded.
constexpr std::array kCaptions{900905, 900931, 900944, 900930, 900945, 900907, 900940,
                               900903, 900912, 900909, 806001, 806002, 806003};

}  // namespace

void QuickMenuUI::Describe(Fields& f) {
  FIELDS(uiPanel, group_QuickMenu, button_QuickMenu, stringUIs);
  METHOD(OnClickQuickMenu);
  METHOD(OnClick_SpecialItem);
  // The number is copied into each handler, because the loop variable is gone by the time of a
  // click.
  for (const auto& entry : kLinks) f(entry.first, this, [this, link = entry.second] { OnClickMenuSelect(link); });
}

void QuickMenuUI::Apply(int depth) {
  // One above the given depth: 10 puts the menu at 11.
  if (depth != -1) uiPanel->SetDepth(depth + 1);
  CloseQuickMenu();
}

void QuickMenuUI::SetActiveButton(bool bActive) { UIUtil::SetActive(button_QuickMenu, bActive); }

void QuickMenuUI::OpenQuickMenu() {
  // Filled in at each opening, when the texts can be looked up. The order of `kCaptions` must
  // follow that of `stringUIs`, as they are matched by index.
  for (int i = 0; i < Count(kCaptions); ++i) Unit::StringUIs::SetLabel(stringUIs, i, StringId{kCaptions[i]});
  UIUtil::SetActive(group_QuickMenu, true);
}

void QuickMenuUI::CloseQuickMenu() { UIUtil::SetActive(group_QuickMenu, false); }

void QuickMenuUI::OnClickQuickMenu() {
  AppSound::PlayUISound(UIEffectSound::MenuSelect);
  isOpen() ? CloseQuickMenu() : OpenQuickMenu();
}

void QuickMenuUI::OnClickMenuSelect(int mainLink) {
  AppMove::Action(mainLink, 0);
  AppSound::PlayUISound(UIEffectSound::MenuSelect);
  CloseQuickMenu();
}

void QuickMenuUI::OnClick_SpecialItem() {
  ShopPopUp::Open(GoodsCategory::Special, 0);
  AppSound::PlayUISound(UIEffectSound::MenuSelect);
  CloseQuickMenu();
}
