#include "team/growth/materials/EnchantIntoExpBoxUI.h"

#include "app/text/TextUtility.h"
#include "cards/widgets/CardUI.h"
#include "engine/scene/FieldList.h"
#include "ui/screens/MainUI.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("TeamManage/Upgrade/EnchantIntoExpBoxUI", EnchantIntoExpBoxUI)

namespace {
bool IsMaxExpPlayer(const Ptr<PlayerBase>& card) {
  return card->playerEnchantMaxExp != 0 && card->enchantCurExp >= card->playerEnchantMaxExp;
}
}  // namespace

Ref<EnchantIntoExpBoxUI> EnchantIntoExpBoxUI::Open(const CardList& lstSrcPlayer, Callback<> onClickOk) {
  auto box = MainUI::ActiveUI<EnchantIntoExpBoxUI>(UI::EnchantIntoExpBoxUI, "TeamManage/Upgrade/EnchantIntoExpBoxUI");
  if (!box) return {};
  box->Apply(lstSrcPlayer);
  box->onOk = std::move(onClickOk);
  return box;
}

void EnchantIntoExpBoxUI::Describe(Fields& f) {
  PopupUI::Describe(f);
  FIELDS(go_PlayerInfo, label_Warning, unit_Player, label_PlayerName, label_PlayerDesc);
  METHOD(OnOk);
}

void EnchantIntoExpBoxUI::Apply(const CardList& lstSrcPlayer) {
  constexpr StringId kBestOf{925324};
  go_PlayerInfo->SetActive(!lstSrcPlayer.empty());
  label_Warning->SetActive(std::ranges::any_of(lstSrcPlayer, IsMaxExpPlayer));
  if (lstSrcPlayer.empty()) return;
  // The box shows the most valuable of the picked players, so that nobody gives one up by mistake.
  const Ptr<PlayerBase>& best = *std::ranges::max_element(
      lstSrcPlayer, {}, [](const Ptr<PlayerBase>& card) { return std::pair(card->price, card->overall()); });
  unit_Player->Apply(best);
  UIUtil::SetLabel(label_PlayerName, best->fullName());
  UIUtil::SetLabel(label_PlayerDesc, Manage::Utility::GetStringFormat(kBestOf, Count(lstSrcPlayer)));
  UIUtil::SetActive(label_PlayerDesc, Count(lstSrcPlayer) > 1);
}
