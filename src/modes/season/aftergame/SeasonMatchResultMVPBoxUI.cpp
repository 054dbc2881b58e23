/*
 * Shows the box for the best player of a game and passes control on when the user confirms it.
 * Open fills the box and stores the callback, and OnOk closes the box before running it.
 */
#include "modes/season/aftergame/SeasonMatchResultMVPBoxUI.h"

#include "app/text/TextUtility.h"
#include "cards/widgets/CardUI.h"
#include "engine/scene/FieldList.h"
#include "ui/screens/MainUI.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("Season/SeasonMatchResultMVPBoxUI", SeasonMatchResultMVPBoxUI)

void SeasonMatchResultMVPBoxUI::Open(const Ptr<PlayerBase>& player, int round, bool isAllStar, Callback<> onClick) {
  constexpr StringId kBrightestStar{911818}, kBestOfDay{911514};
  auto box =
      MainUI::ActiveUI<SeasonMatchResultMVPBoxUI>(UI::SeasonMatchResultMVPBoxUI, "Season/SeasonMatchResultMVPBoxUI");
  box->frontCard->Apply(player);
  UIUtil::SetLabel(box->label_Desc, Manage::Utility::GetStringFormat(isAllStar ? kBrightestStar : kBestOfDay, round));
  box->onClickNext = std::move(onClick);
}

void SeasonMatchResultMVPBoxUI::Describe(Fields& f) {
  PopupUI::Describe(f);
  METHOD(OnOk);
  FIELDS(frontCard, label_Desc);
}

void SeasonMatchResultMVPBoxUI::OnOk() {
  OnClose();
  // The callback is taken out of the member before it runs, so the box no longer holds it while
  // the next step is under way.
  std::exchange(onClickNext, nullptr)();
}
