#include "crafting/monster/MonsterClockUI.h"

#include "app/text/TextUtility.h"
#include "crafting/monster/MonsterManager.h"
#include "ui/boxes/MessageBoxUI.h"
#include "ui/boxes/MessageUI.h"
#include "ui/links/AppMove.h"
#include "ui/screens/MainUI.h"
#include "ui/screens/UIUtil.h"
#include "ui/screens/WaitingUI.h"

COMPONENT(MonsterClockUI)

void MonsterClockUI::Describe(Fields& f) { FIELD(label_Timer); }

/// The user may be paying in one of these screens, or is being shown the card that they have just made. After that, a
/// toast says where the card is. The answer to an open request may bring that card.
static bool IsBusy() {
  constexpr std::array kScreens{UI::ShopPopup, UI::LimitProductUI, UI::MonsterManufacture};
  return std::ranges::any_of(kScreens, &MainUI::IsActiveUI) || (MessageUI::main && MessageUI::main->isActive()) ||
         (WaitingUI::main && WaitingUI::main->isActive());
}

void MonsterClockUI::OnUpdate() {
  constexpr StringId kDaysLeft{942004};
  const ExpireTimer& timer = MonsterManager::Inst().monsterEventInfo.expireTimer;
  if (timer.isExpire()) {
    if (!IsBusy()) Leave();
    return;
  }
  UIUtil::SetLabel(label_Timer, Manage::Utility::GetStringFormat(kDaysLeft, timer.days(), timer.hours(),
                                                                 timer.minutes(), timer.seconds()));
}

void MonsterClockUI::Leave() {
  constexpr StringId kEventIsOver{823710};
  if (std::exchange(hasLeft_, true)) return;
  // Any question that is still open is about the event, which is over.
  MessageBoxUI::CancelQuestion();
  MessageUI::Active(kEventIsOver);
  AppMove::Action(100, 0);
}
